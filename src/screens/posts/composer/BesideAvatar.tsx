import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';

interface Props {
  person: { handle: string; picture: string | null; avatarColourMix: number };
}

export const BesideAvatar = ({ person, children }: PropsWithChildren<Props>) => (
  <View style={styles.row}>
    <Avatar
      size={44}
      imageAvatarProps={{ src: person.picture }}
      letterAvatarProps={{ text: person.handle, avatarColourMix: person.avatarColourMix, fontSize: 18 }}
    />
    <View style={styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, minWidth: 0, gap: 12 },
});

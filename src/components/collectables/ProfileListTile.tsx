import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';

const AVATAR_SIZE = 54;

interface ProfileListTileProps {
  profileId: number;
  handle: string;
  picture: string | null;
  avatarColourMix: number;
  onPress?(): void;
  subtitle?: ReactNode;
  trailing?: ReactNode;
  /** Above the name. */
  top?: ReactNode;
  date?: string;
}

/** A person in a list of collectors. */
export const ProfileListTile = ({
  profileId,
  handle,
  picture,
  avatarColourMix,
  onPress = () => void navigateToProfile({ profileId }),
  subtitle,
  trailing,
  top,
  date,
}: ProfileListTileProps) => (
  <View style={styles.row}>
    <PressableOpacity onPress={onPress} style={styles.person}>
      <Avatar
        size={AVATAR_SIZE}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: handle, avatarColourMix, fontSize: 32 }}
      />
      <View style={styles.texts}>
        {top}
        <View style={styles.name}>
          <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.shrink}>
            {formatHandle(handle)}
          </OBText>
          {!!date && (
            <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={styles.date}>
              {` · ${date}`}
            </OBText>
          )}
        </View>
        {typeof subtitle === 'string' ? (
          <OBText variant="10MonoButton" color={Color.WHITE_80} transform="uppercase" style={styles.subtitle}>
            {subtitle}
          </OBText>
        ) : (
          subtitle
        )}
      </View>
    </PressableOpacity>
    {trailing}
  </View>
);

export const ProfileListTileSkeleton = () => (
  <View style={styles.person}>
    <Skeleton width={AVATAR_SIZE} height={AVATAR_SIZE} radius="round" />
    <View style={styles.skeletonTexts}>
      <Skeleton width={100} height={15} />
      <Skeleton width={100} height={10} />
    </View>
  </View>
);

export const ProfileCollectorsSeparator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  person: { flexShrink: 1, flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center' },
  shrink: { flexShrink: 1 },
  date: { flexShrink: 0 },
  subtitle: { marginTop: 2 },
  skeletonTexts: { gap: 5 },
  separator: { height: 12 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  picture: ReactNode;
  title: string;
  subtitle: string;
  isExplicit?: boolean | null;
}

export const SearchRow = ({ picture, title, subtitle, isExplicit }: Props) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.texts}>
      <WithExplicitIcon isExplicit={isExplicit}>
        <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.title}>
          {title}
        </OBText>
      </WithExplicitIcon>
      <OBText variant="14BoldParagraph" color={Color.WHITE_50} numberOfLines={1}>
        {subtitle}
      </OBText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { flexShrink: 1 },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props extends PropsWithChildren {
  isExplicit?: boolean | null;
}

export function WithExplicitIcon({ isExplicit, children }: Props) {
  const { t } = useLocalization();
  if (!isExplicit) return children;
  return (
    <View style={styles.row}>
      <View role="img" aria-label={t('labels.explicit')} style={styles.mark}>
        <OBText variant="10BoldParagraph" color={Color.BLACK_90_SOLID} allowFontScaling={false}>
          E
        </OBText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  mark: {
    width: 14,
    height: 14,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE_50,
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { ProgressBar } from './ProgressBar';

interface Props {
  title: string;
  onTooltipPress(): void;
  /** In percent. */
  progress: number;
}

export function CardFooter({ title, onTooltipPress, progress, children }: PropsWithChildren<Props>) {
  const { t } = useLocalization();
  return (
    <View style={styles.footer}>
      <View style={styles.title}>
        <OBText role="heading" variant="20BoldParagraph" color={Color.WHITE}>
          {title}
        </OBText>
        <IconButton
          icon="questionMark"
          size={8}
          color={Color.WHITE_80}
          accessibilityLabel={t('earnCredits.cards.explain')}
          hitSlop={{ left: 50, right: 50, top: 14, bottom: 14 }}
          onPress={onTooltipPress}
          style={styles.tooltip}
        />
      </View>
      {children}
      <ProgressBar progress={progress} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, gap: 4, padding: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tooltip: { ...disc(16), backgroundColor: Color.WHITE_20 },
});

import { StyleSheet } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  title: string;
  remainingCharactersCount?: number;
  leftButtonType?: 'cancel' | 'back';
}

export function AddMusicFeedPostHeader({
  title,
  remainingCharactersCount,
  leftButtonType = 'cancel',
}: Props) {
  const { t } = useLocalization();
  return (
    <FormSheetHeader title={title} cancelText={t(`common.${leftButtonType}`)}>
      <OBText color={Color.WHITE_80} align="right" numberOfLines={1} style={styles.count}>
        {remainingCharactersCount}
      </OBText>
    </FormSheetHeader>
  );
}

const styles = StyleSheet.create({ count: { fontVariant: ['tabular-nums'] } });

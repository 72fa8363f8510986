import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';

export interface MoreOption {
  name: string;
  icon: IconName;
  /** The sheet stays open; the option itself decides whether to close it. */
  onPress(): void;
}

export function useMoreOptionsSheet() {
  const { t } = useLocalization();
  const { openBottomSheet, closeBottomSheet, expandBottomSheet } = useBottomSheet();
  return {
    openMoreOptionsSheet: ({ options }: { options: readonly MoreOption[] }) =>
      openBottomSheet(<MoreOptionsSheet options={options} />, {
        label: t('labels.moreOptions'),
        rounded: false,
        showHandle: false,
      }),
    closeMoreOptionsSheet: closeBottomSheet,
    expandMoreOptionsSheet: expandBottomSheet,
  };
}

const MoreOptionsSheet = ({ options }: { options: readonly MoreOption[] }) => (
  <View style={[styles.sheet, { paddingBottom: useFormSheetBottomPadding(8) }]}>
    {options.map(({ name, icon, onPress }) => (
      <PressableHighlight key={name} onPress={onPress} style={styles.option}>
        <Icon name={icon} size={20} />
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {name}
        </OBText>
      </PressableHighlight>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sheet: { paddingTop: 9, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  option: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});

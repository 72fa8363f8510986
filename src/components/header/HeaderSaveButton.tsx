import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { CrossFadeText } from '#/components/text/CrossFadeText';
import { useLocalization } from '#/hooks/localization/useLocalization';

interface Props {
  save(): unknown;
  saving: boolean;
}

/** Saves what a screen under the ordinary header has changed. */
export function HeaderSaveButton({ save, saving }: Props) {
  const { t } = useLocalization();
  return (
    <PressableOpacity
      accessibilityLabel={t('common.saveAccessibilityLabel')}
      accessibilityHint={t('common.saveAccessibilityHint')}
      aria-busy={saving}
      hitSlop={14}
      disabled={saving}
      disabledVisual
      onPress={() => void save()}
    >
      <CrossFadeText
        variant="14BoldParagraph"
        align="right"
        numberOfLines={1}
        label={t(saving ? 'common.saving' : 'common.save')}
      />
    </PressableOpacity>
  );
}

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { ANIMATED_BUTTON_HEIGHT, ANIMATED_BUTTON_WIDTH } from './formLayout';

interface Props {
  /** Takes the button away, rather than showing one that does nothing. */
  disabled: boolean;
  isLoading: boolean;
  submit(): unknown;
}

export function AuthFormSubmitButton({ disabled, isLoading, submit }: Props) {
  const { t } = useLocalization();
  if (disabled) return null;
  return (
    <Appearing>
      <ObluneMonoButton
        label={t('common.continue')}
        isLoading={isLoading}
        onPress={submit}
        style={{ height: ANIMATED_BUTTON_HEIGHT, minWidth: ANIMATED_BUTTON_WIDTH }}
      />
    </Appearing>
  );
}

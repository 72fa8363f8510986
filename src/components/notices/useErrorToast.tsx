import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useToast } from '#/hooks/toast/useToast';

type Variant = 'sorry' | 'tryAgain';

export const CommonErrorsToast = {
  Title: function ErrorToastTitle({ variant = 'sorry' }: { variant?: Variant }) {
    const { t } = useLocalization();
    return <OBText variant="12RegularParagraph">{t(`common.errors.${variant}`)}</OBText>;
  },
  Leading: () => <Icon name="warning" size={20} />,
};

/** The card that says that something went wrong; shown once however often it is asked for. */
export function useErrorToast() {
  const { showToast } = useToast();
  return (variant?: Variant) =>
    showToast({
      key: 'something-went-wrong-error',
      autodismiss: true,
      leading: () => <CommonErrorsToast.Leading />,
      title: () => <CommonErrorsToast.Title variant={variant} />,
    });
}

import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';

const TEXTS = {
  INSUFFICIENT_BALANCE: 'accountProducts.errors.insufficientBalance',
  USER_NOT_VERIFIED: 'common.errors.unverified',
} as const;

const hasText = (code: string): code is keyof typeof TEXTS => Object.hasOwn(TEXTS, code);

/** Says why a Blast or a Vuviv was refused. */
export function useAccountProductActivateErrorToast() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  return {
    showAccountProductActivateErrorToast: ({ message }: Error) =>
      showToast({ title: t(hasText(message) ? TEXTS[message] : 'common.errors.tryAgain') }),
  };
}

import { isCurrentSession } from '#/core/session/currentSession';
import { useSession } from '#/hooks/auth/useSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast } from '#/services/toast/systemToasts';

const TEXTS = {
  INSUFFICIENT_BALANCE: 'accountProducts.errors.insufficientBalance',
  USER_NOT_VERIFIED: 'common.errors.unverified',
} as const;

const hasText = (code: string): code is keyof typeof TEXTS => Object.hasOwn(TEXTS, code);

export function useAccountProductActivateErrorToast() {
  const { t } = useLocalization();
  const session = useSession();
  return {
    showAccountProductActivateErrorToast({ message }: Error) {
      if (isCurrentSession(session))
        showErrorToast(t(hasText(message) ? TEXTS[message] : 'common.errors.tryAgain'));
    },
  };
}

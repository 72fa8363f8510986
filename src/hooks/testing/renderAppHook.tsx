import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import { Provider } from 'jotai';
import type { PropsWithChildren } from 'react';

import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AuthContext, type AuthOperations } from '#/hooks/auth/useAuth';
import { BlurToastContext } from '#/hooks/toast/useBlurToast';

interface AppHookOptions<Props> {
  initialProps?: Props;
  auth?: Partial<AuthOperations>;
  showToast?(): void;
}

const NO_OPERATIONS: AuthOperations = {
  clearAuthUser: async () => {},
  setAuthUser: async () => {},
  refreshAuthUser: async () => undefined,
  refreshAccessToken: async () => {},
};

/** Runs a hook as a screen does: with the query cache, the atoms, the session and the toasts around it. */
export function renderAppHook<Result, Props>(
  hook: (props: Props) => Result,
  { initialProps, auth, showToast = () => {} }: AppHookOptions<Props> = {},
) {
  const operations = { ...NO_OPERATIONS, ...auth };
  const toasts = { showToast };
  return renderHook(hook, {
    initialProps,
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={queryClient}>
        <Provider store={AppAtomStore}>
          <AuthContext value={operations}>
            <BlurToastContext value={toasts}>{children}</BlurToastContext>
          </AuthContext>
        </Provider>
      </QueryClientProvider>
    ),
  });
}

import { createContext, useCallback, useContext } from 'react';

import {
  translateWith,
  type TranslationKey,
  type TranslationOptions,
  type TranslationTokens,
  type Translator,
} from '#/localization/translator';

const emptyTranslator: Translator = { locale: 'en', translate: (key) => key };

export const LocalizationContext = createContext<{ i18n: Translator; locale: string }>({
  i18n: emptyTranslator,
  locale: emptyTranslator.locale,
});

export function useLocalization() {
  const { i18n } = useContext(LocalizationContext);
  // Screens list `t` among the dependencies of their effects, so it has to keep its identity.
  const t = useCallback(
    (key: TranslationKey, tokens?: TranslationTokens, options?: TranslationOptions) =>
      translateWith(i18n, key, tokens, options),
    [i18n],
  );
  return { t };
}

import type { PropsWithChildren } from 'react';

import { LocalizationContext } from '#/hooks/localization/useLocalization';
import { translator } from '#/localization/translator';

const value = { i18n: translator, locale: translator.locale };

export function LocalizationProvider({ children }: PropsWithChildren) {
  return <LocalizationContext value={value}>{children}</LocalizationContext>;
}

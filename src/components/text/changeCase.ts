import { Children, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { translator } from '#/localization/translator';

const hasOtherI = ['tr', 'az'].includes(translator.locale);

/** Android follows the phone's language, and a Turkish one would write "CONTİNUE" and "ı know": there this comes first. */
export function changeCase(text: ReactNode, transform: TextStyle['textTransform']) {
  if (!hasOtherI || (transform !== 'uppercase' && transform !== 'lowercase')) return text;
  return Children.map(text, (part) => {
    if (typeof part !== 'string') return part;
    return transform === 'uppercase' ? part.toUpperCase() : part.toLowerCase();
  });
}

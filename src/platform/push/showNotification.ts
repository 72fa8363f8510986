import { appState } from '#/platform/app-state';
import { Color } from '#/theme/Color';
import { FontStyles, type TextVariant } from '#/theme/FontStyles';
import type { PushMessage } from './types';

function line(text: string, variant: TextVariant, color: string) {
  const { fontFamily, fontSize, lineHeight } = FontStyles[variant];
  const element = document.createElement('div');
  element.textContent = text;
  element.style.font = `${fontSize}px/${lineHeight}px ${fontFamily}, sans-serif`;
  element.style.color = color;
  return element;
}

/** Shown as a phone's system does: above the app, until it is pressed or the app comes back to the front. */
export function showNotification({ title, body }: PushMessage, onPress: () => void) {
  const card = document.createElement('button');
  card.type = 'button';
  Object.assign(card.style, {
    position: 'fixed',
    top: '52px',
    left: '8px',
    right: '8px',
    padding: '12px 16px',
    border: 'none',
    borderRadius: '20px',
    background: Color.BLACK_81_SOLID,
    textAlign: 'left',
    cursor: 'pointer',
    zIndex: '10000',
  });
  card.append(
    line('Oblune', '12BoldParagraph', Color.WHITE_50),
    ...(title ? [line(title, '14BoldParagraph', Color.WHITE_95_SOLID)] : []),
    ...(body ? [line(body, '14RegularParagraph', Color.WHITE_80)] : []),
  );
  const stop = appState.subscribe((status) => {
    if (status !== 'active') return;
    stop();
    card.remove();
  });
  card.addEventListener('click', onPress);
  document.body.append(card);
}

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { findFreePlace } from './findFreePlace';
import type { SystemToastOptions } from './types';

const VISIBLE_MS = { short: 2000, long: 3500 };
const FADE_MS = 200;
const LOOK_AGAIN_MS = 250;

/**
 * Looks like Android's own toast, and keeps off the buttons that somebody may need next. Returns what withdraws it.
 */
export function showSystemToast(text: string, { duration }: SystemToastOptions) {
  const { fontFamily, fontSize, lineHeight } = FontStyles['14RegularParagraph'];
  const toast = document.createElement('div');
  toast.setAttribute('role', 'status');
  toast.textContent = text;
  Object.assign(toast.style, {
    position: 'fixed',
    left: '50%',
    transform: 'translateX(-50%)',
    boxSizing: 'border-box',
    width: 'max-content',
    maxWidth: 'calc(100% - 64px)',
    padding: '12px 20px',
    borderRadius: '24px',
    background: Color.BLACK_81_SOLID,
    // Sheets have the same ground.
    boxShadow: `0 4px 24px ${Color.BLACK_60}`,
    color: Color.WHITE_95_SOLID,
    font: `${fontSize}px/${lineHeight}px ${fontFamily}, sans-serif`,
    textAlign: 'center',
    textWrap: 'balance',
    pointerEvents: 'none',
    transition: `bottom ${FADE_MS}ms`,
    zIndex: '10000',
  });
  document.body.append(toast);
  const settle = () => (toast.style.bottom = `${findFreePlace(toast)}px`);
  settle();
  toast.animate([{ opacity: 0 }, { opacity: 1 }], FADE_MS);

  const moving = setInterval(settle, LOOK_AGAIN_MS);
  const hide = () => {
    clearInterval(moving);
    clearTimeout(leaving);
    const fade = toast.animate({ opacity: 0 }, { duration: FADE_MS, fill: 'forwards' });
    fade.onfinish = () => toast.remove();
  };
  const leaving = setTimeout(hide, VISIBLE_MS[duration]);
  return hide;
}

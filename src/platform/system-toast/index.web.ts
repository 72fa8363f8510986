import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { wait } from '#/utils/wait';
import type { SystemToastOptions } from './types';

const VISIBLE_MS = { short: 2000, long: 3500 };
const FADE_MS = 200;

const ABOVE_TAB_BAR = 84;
const ROOM = '--system-toast-room';

/** Keeps clear of what floats there. The toast that is shown moves, too. */
export const raiseSystemToasts = (room: number) =>
  document.documentElement.style.setProperty(ROOM, `${room}px`);

let lastToast: Promise<unknown> = Promise.resolve();

async function show(text: string, { duration }: SystemToastOptions) {
  const { fontFamily, fontSize, lineHeight } = FontStyles['14RegularParagraph'];
  const toast = document.createElement('div');
  toast.setAttribute('role', 'status');
  toast.textContent = text;
  Object.assign(toast.style, {
    position: 'fixed',
    bottom: `calc(${ABOVE_TAB_BAR}px + var(${ROOM}, 0px))`,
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
    pointerEvents: 'none',
    zIndex: '10000',
  });
  document.body.append(toast);
  toast.animate([{ opacity: 0 }, { opacity: 1 }], FADE_MS);
  await wait(VISIBLE_MS[duration]);
  toast.animate([{ opacity: 1 }, { opacity: 0 }], { duration: FADE_MS, fill: 'forwards' });
  await wait(FADE_MS);
  toast.remove();
}

/** Looks like Android's own toast and, like it, waits until the previous one has gone. */
export function showSystemToast(text: string, options: SystemToastOptions) {
  lastToast = lastToast.then(() => show(text, options));
}

import { rememberPlace } from './rememberPlace';

/**
 * The second tap of a double tap is meant for the screen on which the first one fell. Once that has led elsewhere, the
 * second would press whatever slides in below the finger.
 */
export function dropStrayTaps() {
  const controller = new AbortController();
  let isSameScreen = () => true;

  const listen = (event: MouseEvent) => {
    if (event.detail < 2) isSameScreen = rememberPlace();
    else if (!isSameScreen()) {
      event.stopPropagation();
      event.preventDefault();
    }
  };
  globalThis.addEventListener('click', listen, { capture: true, signal: controller.signal });
  return () => controller.abort();
}

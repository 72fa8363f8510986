import { createSubject } from '#/platform/observable';

export interface ShownSheet<Data> {
  /** Stays the same while the sheet is open, whatever it is presented with. */
  id: number;
  data: Data;
  isClosing: boolean;
}

let lastId = 0;

/** What one sheet shows, from the request to open it until it has left the screen. */
export function createSheetSession<Data>() {
  const { current, set: show, subscribe } = createSubject<ShownSheet<Data> | null>(null);
  let following: { data: Data } | null = null;
  let afterClosing: (() => void)[] = [];

  /** Opens the sheet, or gives the open one other data. While it closes, it opens again afterwards. */
  const present = (data: Data) => {
    const shown = current();
    if (shown?.isClosing) following = { data };
    else show({ id: shown?.id ?? ++lastId, data, isClosing: false });
  };

  /** Closes the sheet; `then` runs once it has left the screen, at once when it is closed. */
  const close = (then?: () => void) => {
    // Used as a press handler, it is called with the event.
    const callback = typeof then === 'function' ? then : undefined;
    following = null;
    const shown = current();
    if (!shown) return callback?.();
    if (callback) afterClosing.push(callback);
    if (!shown.isClosing) show({ ...shown, isClosing: true });
  };

  /** Closes the sheet by a press in it: once it closes, it takes no other. */
  const choose = (then?: () => void) => {
    if (current()?.isClosing === false) close(then);
  };

  /** To be called when the sheet has left the screen, by whatever way. */
  const settle = () => {
    if (!current()) return;
    const [callbacks, next] = [afterClosing, following];
    [afterClosing, following] = [[], null];
    show(null);
    callbacks.forEach((callback) => callback());
    if (next) present(next.data);
  };

  return { present, close, choose, settle, current, subscribe };
}

interface Notice {
  /** It is about the screen on which it was told, and leaves with it. What went well may be read on the next one. */
  isFailure: boolean;
  withdraw(): void;
}

/** Whatever closes a screen tells why just before. */
const SAID_IN_LEAVING_MS = 500;

let told: (Notice & { at: number }) | null = null;
let movedAt = -Infinity;

/** Takes a notice away that no longer concerns anybody. */
export function withdrawNotice() {
  const last = told;
  told = null;
  last?.withdraw();
}

/** One notice is read at a time: a newer one takes the place of the last. */
export function announceNotice(notice: Notice) {
  if (told?.withdraw !== notice.withdraw) withdrawNotice();
  told = { ...notice, at: Date.now() };
}

/** For whatever closes a screen or a sheet, or opens another one. */
export function leaveNoticeBehind() {
  movedAt = Date.now();
  if (told?.isFailure && Date.now() - told.at > SAID_IN_LEAVING_MS) withdrawNotice();
}

/** Whether the person has been doing something else for a while, and not only since the screen closed by itself. */
export const isElsewhere = (screen?: { isFocused(): boolean }) =>
  !!screen && !screen.isFocused() && Date.now() - movedAt > SAID_IN_LEAVING_MS;

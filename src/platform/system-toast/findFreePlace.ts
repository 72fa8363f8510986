const ABOVE_TAB_BAR = 84;
const BELOW = 24;
const STEP = 12;
const CONTROLS =
  'a, input, textarea, [role=button], [role=link], [role=option], [role=tab], [role=switch], [role=status]';

const isLow = ({ clientHeight }: Element) => clientHeight < innerHeight / 2;

/** What lies in a list can be scrolled out from under a notice, unless the list is hardly higher. */
function canScrollAway(element: Element | null): boolean {
  if (!element) return false;
  const { overflowY } = getComputedStyle(element);
  const scrolls = element.scrollHeight > element.clientHeight + 1 && /auto|scroll/.test(overflowY);
  return (scrolls && !isLow(element)) || canScrollAway(element.parentElement);
}

function isControl(x: number, y: number) {
  const control = document.elementFromPoint(x, y)?.closest(CONTROLS);
  // The ground behind a sheet can be pressed as well.
  return !!control && isLow(control) && !canScrollAway(control);
}

/** How far above the lower edge a notice covers no button: its usual place, else below it, else as low as possible. */
export function findFreePlace({ offsetWidth: width, offsetHeight: height }: HTMLElement) {
  const parts = [0, 0.25, 0.5, 0.75, 1];
  const isFree = (bottom: number) =>
    !parts.some((across) =>
      parts.some((up) =>
        isControl((innerWidth - width) / 2 + across * width, innerHeight - bottom - up * height),
      ),
    );
  const above = Array.from(
    { length: Math.floor(innerHeight / 2 / STEP) },
    (_, step) => ABOVE_TAB_BAR + (step + 1) * STEP,
  );
  return [ABOVE_TAB_BAR, BELOW, ...above].find(isFree) ?? ABOVE_TAB_BAR;
}

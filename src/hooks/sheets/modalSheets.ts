import { leaveNoticeBehind } from '#/services/toast/notices';

let open = 0;

/** Counts a sheet that puts the screen behind it out of reach, until the returned function is called. */
export function addModalSheet() {
  open += 1;
  return () => {
    open -= 1;
    leaveNoticeBehind();
  };
}

export const hasModalSheet = () => open > 0;

/**
 * Some of them resolve as soon as they are open. The script is paused while they are, and this delay with it.
 */
const AFTERWARDS_MS = 1000;

let open = 0;

/**
 * Runs a task that opens one of the system's own screens or dialogs, for which the app leaves the foreground.
 */
export async function withSystemScreen<Result>(show: () => Promise<Result>): Promise<Result> {
  open++;
  try {
    return await show();
  } finally {
    setTimeout(() => open--, AFTERWARDS_MS);
  }
}

export const isSystemScreenOpen = () => open > 0;

/** Some of them answer as soon as they are up. The script rests while they are, and with it this time. */
const AFTERWARDS_MS = 1000;

let open = 0;

/** Runs what shows one of the system's own screens or questions, for which the app leaves the foreground. */
export async function withSystemScreen<Result>(show: () => Promise<Result>): Promise<Result> {
  open++;
  try {
    return await show();
  } finally {
    setTimeout(() => open--, AFTERWARDS_MS);
  }
}

export const isSystemScreenOpen = () => open > 0;

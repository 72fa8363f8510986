let underWay = 0;

/** Whether a push or a link opens something, and not the person who is in the app. */
export const isOpenedFromOutside = () => underWay > 0;

export async function openFromOutside<Result>(open: () => Result): Promise<Awaited<Result>> {
  underWay++;
  try {
    return await open();
  } finally {
    underWay--;
  }
}

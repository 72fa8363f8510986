let underWay = 0;

/** Whether a push, a link or a post that has just been made opens something, and no press. */
export const isOpenedFromOutside = () => underWay > 0;

export async function openFromOutside<Result>(open: () => Result): Promise<Awaited<Result>> {
  underWay++;
  try {
    return await open();
  } finally {
    underWay--;
  }
}

/** Asks again as long as that is worthwhile. `pause` resolves to true when it was cut short. */
export async function askUntilAnswered<Answer>(
  ask: () => Promise<Answer>,
  isWorthwhile: (error: unknown) => boolean,
  pause: (triedBefore: number) => Promise<true | undefined>,
) {
  for (let triedBefore = 0; ;) {
    try {
      return await ask();
    } catch (error) {
      if (!isWorthwhile(error)) throw error;
      // What failed without a connection says nothing of the new one.
      triedBefore = (await pause(triedBefore)) ? 0 : triedBefore + 1;
    }
  }
}

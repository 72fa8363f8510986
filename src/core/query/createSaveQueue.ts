/**
 * Saves of a whole list, one after another, each built on the last accepted one. A second change that arrives
 * while a save runs is applied to what that save has left, so neither undoes the other.
 */
export function createSaveQueue<Value>(save: (value: Value) => Promise<Value | void>) {
  let accepted: Value | undefined;
  let last: Promise<unknown> = Promise.resolve();

  return {
    /** Tells the queue what the backend holds now, for example after a fetch. */
    accept(value: Value) {
      accepted = value;
    },
    enqueue(change: (value: Value) => Value): Promise<Value> {
      const run = async () => {
        if (accepted === undefined) throw new Error('Nothing has been loaded yet that could be changed');
        const next = change(accepted);
        accepted = (await save(next)) ?? next;
        return accepted;
      };
      const result = last.then(run, run);
      last = result.catch(() => undefined);
      return result;
    },
  };
}

/** Wraps a listener, so that an error in it is reported and doesn't keep the others from being called. */
export const shield =
  <Event>(listener: (event: Event) => void) =>
  (event: Event) => {
    try {
      listener(event);
    } catch (error) {
      setTimeout(() => {
        throw error;
      });
    }
  };

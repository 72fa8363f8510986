/**
 * The animation library draws what leaves by a copy until it has faded out, and marks the copy with this property. From
 * then on presses and keys go to what lies beneath.
 */
export const freeLeavingViews = () =>
  Object.defineProperty(HTMLElement.prototype, 'isDummy', {
    set(this: HTMLElement, value: boolean) {
      this.inert = value;
      Object.defineProperty(this, 'isDummy', { value });
    },
  });

/** A phone takes a drag for no press. */
export function swallowNextClick() {
  'worklet';
}

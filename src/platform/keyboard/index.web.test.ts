import { onEnter } from './index.web';

test.each([
  ['Enter', true, {}],
  ['Enter with Shift', false, { shiftKey: true }],
  ['the end of a Japanese word', false, { isComposing: true }],
  ['the end of a Japanese word in Safari', false, { keyCode: 229 }],
])('%s submits: %s', (_name, isSubmitted, keys) => {
  const submit = jest.fn();
  const nativeEvent = { key: 'Enter', ...keys };
  onEnter(submit)({ nativeEvent, preventDefault: () => {} } as never);
  expect(submit).toHaveBeenCalledTimes(Number(isSubmitted));
});

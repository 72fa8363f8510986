import { buildToggleVariables } from './streamVisibility';

test('plays are hidden and shown in one request', () => {
  const toggles = new Map([
    [7, true],
    [3, false],
    [5, true],
  ]);
  expect(buildToggleVariables(toggles)).toEqual({
    hideInput: { streamIds: [5, 7] },
    unhideInput: { streamIds: [3] },
  });
});

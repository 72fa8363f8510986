import { Color } from '#/theme/Color';
import { calculateSupportTier, chooseScreenType, type CollectedItem } from './collectedItem';

const DAY = 86_400_000;
const collected = ({ age = 100, number = 4, isTop = false, isCollaborator = false }) =>
  ({
    item: { releaseDate: new Date(Date.now() - age * DAY) },
    support: { supporterNumber: number },
    isBiggestSupporter: isTop,
    isCollaborator,
  }) as CollectedItem;

test.each([
  [{ isCollaborator: true, age: 6.9, isTop: true }, 'COLLABORATOR_NEW_RELEASE'],
  [{ isCollaborator: true, age: 7.1 }, 'COLLABORATOR_RELEASE'],
  [{ isCollaborator: true, age: -7 }, 'COLLABORATOR_NEW_RELEASE'],
  [{ isTop: true, number: 1 }, 'TOP_COLLECTOR'],
  [{ number: 1 }, 'FIRST_COLLECTOR'],
  [{ number: 2 }, 'COLLECTOR'],
])('%j is shown as %s', (item, type) => expect(chooseScreenType(collected(item))).toBe(type));

test('the ground follows the tier', () => {
  expect([null, 1, 2, 3, 0].map((tier) => calculateSupportTier(tier).ground)).toEqual([
    Color.WHITE_5_SOLID,
    Color.WHITE_5_SOLID,
    Color.BLACK,
    Color.BLUE,
    Color.BLUE,
  ]);
});

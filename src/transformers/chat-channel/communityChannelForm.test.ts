import { ChatroomJoinConditionType, LogicalCombinator } from '#/api/oblune/graphql/generated';
import {
  addConditionItem,
  DEFAULT_COMMUNITY_CHAT_CHANNEL_FORM as EMPTY,
  loadChannelIntoForm,
  mapConditionsForMutation,
  removeConditionItem,
  removeRelatedArtist,
  setPrimaryArtist,
  toggleConditionsCombinator,
  toggleRelatedArtist,
  type CommunityChatChannelFormValues,
} from './communityChannelForm';
import type { CommunityChatChannel } from './communityChatChannel';

const { LOCATION, FOLLOW_ARTIST } = ChatroomJoinConditionType;
const { AND, OR } = LogicalCombinator;
const FRANCE = { id: 'FR', label: '🇫🇷 France' };
const JAPAN = { id: 'JP', label: '🇯🇵 Japan' };
const MIRA = { id: 1, name: 'Mira', picture: null };
const THEO = { id: 2, name: 'Theo', picture: null };

type Change = (form: CommunityChatChannelFormValues) => CommunityChatChannelFormValues;
const after = (...changes: Change[]) => changes.reduce((form, change) => change(form), EMPTY);

describe('the conditions of a community channel', () => {
  it.each<[string, Change[], unknown]>([
    ['none', [toggleConditionsCombinator], undefined],
    [
      'one group, whatever the combinator says',
      [toggleConditionsCombinator, addConditionItem(LOCATION, FRANCE), addConditionItem(LOCATION, JAPAN)],
      [{ type: LOCATION, conditions: ['FR', 'JP'] }],
    ],
    [
      'the same country twice',
      [addConditionItem(LOCATION, FRANCE), addConditionItem(LOCATION, { ...FRANCE, label: 'France' })],
      [{ type: LOCATION, conditions: ['FR'] }],
    ],
    [
      'two groups that share the combinator',
      [
        addConditionItem(LOCATION, FRANCE),
        addConditionItem(FOLLOW_ARTIST, { id: '1', label: 'Mira' }),
        toggleConditionsCombinator,
      ],
      [
        { type: LOCATION, conditions: ['FR'], combinator: OR },
        { type: FOLLOW_ARTIST, conditions: ['1'], combinator: OR },
      ],
    ],
    [
      'a group that lost its last item',
      [
        addConditionItem(LOCATION, FRANCE),
        addConditionItem(FOLLOW_ARTIST, { id: '1', label: 'Mira' }),
        removeConditionItem(LOCATION, 'FR'),
      ],
      [{ type: FOLLOW_ARTIST, conditions: ['1'] }],
    ],
  ])('sends %s', (_, changes, expected) => {
    expect(mapConditionsForMutation(after(...changes))).toEqual(expected);
  });
});

it('keeps the primary artist first and in place', () => {
  const form = after(
    toggleRelatedArtist(THEO),
    setPrimaryArtist(MIRA),
    toggleRelatedArtist(MIRA),
    removeRelatedArtist(MIRA.id, MIRA.id),
  );
  expect(form.artists).toEqual([MIRA, THEO]);
  expect(toggleRelatedArtist(THEO)(form).artists).toEqual([MIRA]);
  expect(setPrimaryArtist({ ...MIRA })(form)).toBe(form);
});

it('takes the combinator of a channel from the first group that has one', () => {
  const group = { id: 'a', type: LOCATION, items: [], satisfied: false };
  const load = (...combinators: (LogicalCombinator | null)[]) =>
    loadChannelIntoForm({
      name: 'Room',
      description: null,
      picture: null,
      artistProfiles: [],
      conditions: { satisfied: false, groups: combinators.map((combinator) => ({ ...group, combinator })) },
    } as Partial<CommunityChatChannel> as CommunityChatChannel)(EMPTY).conditionsCombinator;
  expect([load(null, OR), load(null, null)]).toEqual([OR, AND]);
});

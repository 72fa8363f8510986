import { parse, validate } from 'graphql';

import { loadSchema } from '../../../../backend/schema/loadSchema';
import * as mainSet from './generated';
import * as publicSet from './generatedPublic';

jest.mock('../oblune-client/obluneFetch', () => ({}));
jest.mock('../oblune-client/publicFetch', () => ({}));

it('lays a document out as its operation, then each fragment once', () => {
  expect(`${mainSet.GetUserDspConnectionsDocument}`).toBe(`
    query GetUserDspConnections {
  userDspConnections {
    ...DspConnections
  }
}
    fragment DspConnection on DspConnection {
  provider
  status
  explain
}
fragment DspConnections on DspConnections {
  connections {
    ...DspConnection
  }
}`);
});

const profile = { profileId: 1 };

it.each<[string, readonly unknown[], readonly unknown[]]>([
  ['a required variable', mainSet.useGetGridQuery.getKey(profile), ['GetGrid', profile]],
  ['an optional variable, given', mainSet.usePromptsQuery.getKey({ cursor: 0 }), ['Prompts', { cursor: 0 }]],
  ['an optional variable, left out', mainSet.usePromptsQuery.getKey(), ['Prompts']],
  [
    'a name in lower case',
    mainSet.useIsFollowingProfileQuery.getKey({ ...profile, followeeId: 2 }),
    ['isFollowingProfile', { ...profile, followeeId: 2 }],
  ],
  [
    'a name with an underscore',
    mainSet.useCached_SearchItemsQuery.getKey({ query: 'a' }),
    ['Cached_SearchItems', { query: 'a' }],
  ],
  [
    'a mutation with an abbreviation',
    mainSet.useSendStatusDmRequestMutation.getKey(),
    ['SendStatusDMRequest'],
  ],
])('keys %s by the name that the backend knows', (_, key, expected) => {
  expect(key).toEqual(expected);
});

it('holds only documents that the backend accepts', () => {
  const schema = loadSchema();
  const documents = [...Object.entries(mainSet), ...Object.entries(publicSet)].filter(([name]) =>
    name.endsWith('Document'),
  );

  const faults = documents.flatMap(([name, text]) =>
    validate(schema, parse(`${text}`)).map(({ message }) => `${name}: ${message}`),
  );

  expect(documents.length).toBeGreaterThan(0);
  expect(faults).toEqual([]);
});

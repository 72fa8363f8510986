import { InfiniteQueryObserver, onlineManager } from '@tanstack/react-query';

import { BlockProfileDocument, UnblockProfileDocument } from '#/api/oblune/graphql/generated';
import { asUnmade, GraphqlRequestError, ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient, type GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { patchQueries, readConfirmed } from '#/core/query/showChange';
import { runResets } from '#/core/resets/sessionResets';
import { GivenUpError, PerhapsMadeError, SessionEndedError } from '#/core/session/currentSession';
import { appInfo } from '#/platform/app-info';
import { signIn } from '#/states/testing/signIn';
import { areChangesMade, change, operation, type Change } from './change';
import { confirmAgain } from './confirmAgain';
import { draftOf } from './draftOf';
import { drop, keptOf } from './kept';
import { beginTry, findUnanswered } from './tries';
import { sendAgainNow } from './waitToSendAgain';

jest.mock('#/services/toast/systemToasts');
jest.mock('./confirmAgain', () => ({ confirmAgain: jest.fn() }));
jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `id ${++count}` };
});

signIn(1);

const WALL = ['Wall'];
const read = () => queryClient.getQueryData<string[]>(WALL)?.join('');
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const refused = new ObluneHttpError({ message: 'No' });

function start() {
  queryClient.clear();
  for (const earlier of keptOf('unanswered-change')) drop(earlier);
  queryClient.setQueryData(WALL, ['-']);
  const sent: [string, string | undefined][] = [];
  const answers: Record<string, (error?: Error) => void> = {};
  const refresh = jest.fn();
  const add = (letter: string, options: object = {}) =>
    change({
      of: 'wall',
      input: { letter },
      show: [{ key: WALL, update: (wall: string[]) => (wall.includes(letter) ? wall : [...wall, letter]) }],
      send: ({ requestId }) => {
        sent.push([letter, requestId]);
        return new Promise((resolve, reject) => {
          answers[letter] = (error) => (error ? reject(error) : resolve());
        });
      },
      refresh,
      ...options,
    } as Change<void>);
  return { add, answers, sent, refresh, letters: () => sent.map(([letter]) => letter).join('') };
}

test('shows at once, sends in order, takes only the refused one back, refreshes once', async () => {
  const { add, answers, letters, refresh } = start();
  const first = add('a').catch(String);
  const second = add('b');
  await settle();
  expect([read(), letters()]).toEqual(['-ab', 'a']);
  answers.a!(refused);
  await first;
  await settle();
  expect([read(), letters(), refresh.mock.calls.length]).toEqual(['-b', 'ab', 0]);
  answers.b!();
  await second;
  expect([read(), refresh.mock.calls.length]).toEqual(['-b', 1]);
});

test('an older answer doesn’t undo a pending change', async () => {
  const { add, answers } = start();
  const pending = add('a');
  await settle();
  await queryClient.fetchQuery({ queryKey: WALL, queryFn: async () => ['-', 'x'] });
  expect(read()).toBe('-xa');
  answers.a!(refused);
  await pending.catch(() => {});
  expect(read()).toBe('-x');
});

const lost = new Error('Network Error');
const note = draftOf('note');
const passSixMinutes = () => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
const backendError = new GraphqlRequestError({
  message: 'Something went wrong',
  extensions: { code: 'INTERNAL_SERVER_ERROR', originalError: { statusCode: 500 } },
});

test.each<[string, number, (make: (letter: string, end?: Error) => Promise<unknown>) => Promise<unknown>]>([
  ['a lost answer', 1, (make) => make('a', lost)],
  [
    'an error that says nothing of the change',
    1,
    (make) => make('a', lost).then(() => make('a', backendError)),
  ],
  ['a lost answer, and another one of the same thing', 1, (make) => make('a', lost).then(() => make('b'))],
  ['a success', 2, (make) => make('a')],
  [
    'a success while another text stands in the form',
    2,
    (make) => {
      note.put('b');
      return make('a');
    },
  ],
  ['a refusal', 2, (make) => make('a', lost).then(() => make('a', refused))],
  [
    'a lost answer that nobody followed up',
    2,
    async (make) => {
      await make('a', lost);
      passSixMinutes();
    },
  ],
  [
    'a lost answer to a text that still stands in its form',
    1,
    async (make) => {
      note.put('a');
      await make('a', lost);
      passSixMinutes();
    },
  ],
])('after %s, the same goes out as change number %i', async (_case, count, before) => {
  const { add, answers, sent } = start();
  const make = async (letter: string, end?: Error) => {
    const made = add(letter, { onlyByPress: true, draft: 'note' }).catch(String);
    await settle();
    answers[letter]!(end);
    await made;
  };
  await before(make);
  await make('a');
  jest.restoreAllMocks();
  note.put('');
  const ids = sent.filter(([letter]) => letter === 'a').map(([, id]) => id);
  expect(new Set(ids).size).toBe(count);
});

test.each([
  ['what is the same when done twice', { isRepeatable: true }],
  ['what makes something new', {}],
])(
  '%s goes on under one id after lost answers, and under a new one by the next press',
  async (_case, way) => {
    const { add, answers, sent } = start();
    for (const press of [1, 2]) {
      const made = add('a', way);
      for (const end of [lost, lost, undefined]) {
        await settle();
        sendAgainNow();
        await settle();
        answers.a!(end);
      }
      await made;
      expect(sent).toHaveLength(3 * press);
    }
    expect(new Set(sent.map(([, id]) => id)).size).toBe(2);
  },
);

test.each([
  ['a refusal is the last word', refused, 'a', false],
  ['after lost answers nobody knows', lost, 'aa', true],
])('%s', async (_case, end, tries, isUncertain) => {
  const { add, answers, letters, refresh } = start();
  const made = add('a').catch(String);
  await settle();
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 10_000);
  for (let sent = 0; sent < tries.length; sent++) {
    answers.a!(end);
    await settle();
  }
  jest.restoreAllMocks();
  expect([letters(), refresh.mock.calls]).toEqual([tries, [[isUncertain]]]);
  await made;
});

describe('where the backend doesn’t know a change that comes again,', () => {
  beforeEach(() => void jest.replaceProperty(appInfo.extra, 'repeatsChanges', false));
  afterEach(() => {
    jest.restoreAllMocks();
    onlineManager.setOnline(true);
  });

  const ad = { kind: 'watched-ad', id: '1', body: {} } as never;
  test.each([
    ['what makes something new is sent once', {}, 'a'],
    ['what is the same when done twice goes on', { isRepeatable: true }, 'aaa'],
    ['so does what was earned', { keep: ad }, 'aaa'],
  ])('%s', async (_case, way, tries) => {
    const { add, answers, letters } = start();
    const made = add('a', way).catch(String);
    for (const end of [lost, lost, undefined]) {
      await settle();
      answers.a!(end);
      await settle();
      sendAgainNow();
    }
    await made;
    expect([letters(), keptOf('watched-ad')]).toEqual([tries, []]);
  });

  const unsent = asUnmade(new Error('No token'));
  const banned = new ObluneHttpError({
    message: 'Banned',
    extensions: { obluneError: 'E', obluneCode: 'BANNED' },
  });
  test.each([
    ['tells nothing, since the first may have been made', [lost], refused, PerhapsMadeError, '-a', true],
    [
      'tells nothing, since the second may have been made',
      [unsent, lost],
      refused,
      PerhapsMadeError,
      '-a',
      true,
    ],
    ['is told with its reason', [lost], banned, ObluneHttpError, '-', false],
    ['is told if the first never left the phone', [unsent], refused, ObluneHttpError, '-', false],
  ])('a repeat that is refused %s', async (_case, before, end, told, shown, isUncertain) => {
    const { add, answers, refresh } = start();
    const made = add('a', { isRepeatable: true }).catch((error) => error);
    for (const answer of [...before, end]) {
      await settle();
      sendAgainNow();
      await settle();
      answers.a!(answer);
    }
    expect(await made).toBeInstanceOf(told);
    expect([read(), refresh.mock.calls]).toEqual([shown, [[isUncertain]]]);
  });
});

describe.each([true, false])('whether the backend knows a change that comes again: %s,', (repeats) => {
  beforeEach(() => void jest.replaceProperty(appInfo.extra, 'repeatsChanges', repeats));
  afterEach(() => {
    jest.restoreAllMocks();
    onlineManager.setOnline(true);
  });

  const busy = Object.assign(new Error('Too many requests'), { status: 429 });
  test.each<[string, (Error | 'offline')[], boolean]>([
    ['with a lost answer is in doubt', [lost], true],
    ['without a connection isn’t', ['offline'], false],
    ['to a backend that broke down is in doubt', [backendError], true],
    ['with a lost answer, and then turned away, is in doubt', [lost, busy], true],
    ['with a lost answer, and then without a connection, is in doubt', [lost, 'offline'], true],
  ])('what was sent %s', async (_case, ends, isUnclear) => {
    const { add, answers } = start();
    for (const end of ends) {
      onlineManager.setOnline(end !== 'offline');
      const made = add('a', { onlyByPress: true }).catch(String);
      await settle();
      answers.a!(end === 'offline' ? new Error('No connection') : end);
      await made;
    }
    expect(findUnanswered({ of: 'wall', input: { letter: 'a' } }) !== undefined).toBe(isUnclear);
  });
});

describe('what was on its way when the app was closed', () => {
  afterEach(() => jest.restoreAllMocks());

  const pays = { onlyByPress: true, paysFor: 'fame' };
  const finding = (...found: (string | undefined)[]) => ({ findOut: async () => found.shift() });
  type Row = [name: string, letter: string, way: object, then: object];
  test.each<Row>([
    ['asked for again, it is sent after a yes', 'a', {}, { asked: 1, sent: 'a' }],
    ['and not after a no', 'a', {}, { asked: 1, sent: '', isWanted: false }],
    ['it has been made', 'a', finding('made'), { asked: 0, sent: '' }],
    ['it is made while the question is open', 'a', finding(undefined, 'made'), { asked: 1, sent: '' }],
    ['it isn’t there a minute later', 'a', finding(undefined), { asked: 0, sent: 'a', secondsLater: 61 }],
    ['the same text, which was free before', 'a', pays, { asked: 1, sent: 'a', wasFree: true }],
    ['the same money for another text', 'b', pays, { asked: 1, sent: 'b' }],
    [
      'the same money a day later, though the text still stands there',
      'b',
      { ...pays, draft: 'note' },
      { asked: 0, sent: 'b', secondsLater: 86_400 },
    ],
    ['whoever asks again has gone on', 'a', { isStillThere: () => false }, { asked: 0, sent: '', left: 1 }],
    ['another text that costs nothing', 'b', {}, { asked: 0, sent: 'b' }],
    ['nobody minds whether it is made twice', 'a', { onlyByPress: true }, { asked: 0, sent: 'a' }],
    ['the backend makes it once', 'a', pays, { asked: 0, sent: 'a', repeats: true }],
    ['the backend takes it for another one', 'b', pays, { asked: 1, sent: 'b', repeats: true }],
  ])('%s', async (_case, letter, way, then) => {
    const {
      asked,
      sent,
      isWanted = true,
      secondsLater = 1,
      repeats = false,
      wasFree = false,
      left = isWanted && (letter === 'a' || 'paysFor' in way) ? 0 : 1,
    } = then as Record<string, never>;
    jest.replaceProperty(appInfo.extra, 'repeatsChanges', repeats);
    const { add, answers, letters } = start();
    note.put('a');
    beginTry({ of: 'wall', input: { letter: 'a' }, ...(!wasFree && way) });
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + secondsLater * 1000);
    let answerQuestion = (_isWanted: boolean) => {};
    const question = () => new Promise<boolean>((resolve) => (answerQuestion = resolve));
    jest.mocked(confirmAgain).mockClear().mockImplementation(question);

    const again = add(letter, way).catch((error) => error);
    await settle();
    // Nothing else waits for the answer.
    const other = add('x', { isRepeatable: true });
    await settle();
    answers.x?.();
    if (asked) await other;
    answerQuestion(isWanted);
    await settle();
    note.put('');
    answers[letter]?.();
    expect((await again) instanceof GivenUpError).toBe(!isWanted);
    await settle();
    answers.x!();
    expect([jest.mocked(confirmAgain).mock.calls.length, letters().replace('x', '')]).toEqual([asked, sent]);
    expect(keptOf('unanswered-change').length).toBe(left);
  });

  test('a refusal of the next try says nothing of it', async () => {
    jest.replaceProperty(appInfo.extra, 'repeatsChanges', false);
    jest.mocked(confirmAgain).mockResolvedValue(true);
    const { add, answers } = start();
    beginTry({ of: 'wall', input: { letter: 'a' }, ...pays });
    const again = add('a', pays).catch(String);
    await settle();
    answers.a!(refused);
    await again;
    expect(findUnanswered({ of: 'wall', input: { letter: 'a' } })).toBeDefined();
  });
});

test('a text’s change keeps its id until the text has left its form, and the next one has another', async () => {
  const { add, answers, sent } = start();
  const form = draftOf('form');
  const send = () =>
    form.send('a', async () => {
      const made = add('a', { draft: 'form' });
      await settle();
      answers.a!();
      await made;
      // As if the app had been closed by now.
      expect(findUnanswered({ of: 'wall', input: { letter: 'a' } })).toBeDefined();
    });
  await send();
  await send();
  expect(new Set(sent.map(([, id]) => id)).size).toBe(2);
});

test('nobody is asked about a payment that succeeds while the next one waits', async () => {
  jest.mocked(confirmAgain).mockClear();
  const { add, answers } = start();
  const form = draftOf('form');
  const pay = (letter: string) =>
    form.send('Hi', () => add(letter, { onlyByPress: true, paysFor: 'fame', draft: 'form' }), 'stays');
  const made = [pay('a'), pay('b')];
  for (const letter of ['a', 'b']) {
    await settle();
    answers[letter]!();
  }
  await Promise.all(made);
  expect(confirmAgain).not.toHaveBeenCalled();
});

test('a lost change is not taken for the one that undoes it', async () => {
  const ids = new Set<string | undefined>();
  const lose = async (document: GraphqlDocument) => {
    const input = { profileId: 1, blockedProfileId: 2 };
    const send: Change<never>['send'] = ({ requestId }) => {
      ids.add(requestId);
      return Promise.reject(new Error('Network Error'));
    };
    const way = { ...operation(document, { input }), onlyByPress: true } as const;
    await change({ of: 'standing', ...way, send }).catch(() => {});
  };
  await lose(BlockProfileDocument);
  await lose(UnblockProfileDocument);
  expect(ids.size).toBe(2);
});

test('what was made last wins, whatever is accepted last', async () => {
  const { answers, add } = start();
  const rename = (name: string) =>
    add(name, { of: `name ${name}`, show: [{ key: WALL, update: () => [name] }] });
  const made = [rename('a'), rename('b')];
  await settle();
  answers.b!();
  await made[1];
  answers.a!();
  await made[0];
  expect(read()).toBe('b');
});

test('neither a query that can’t show a change nor a refresh that throws keeps it from being made', async () => {
  const { add, answers, refresh } = start();
  refresh.mockImplementation(() => {
    throw new Error('Broken');
  });
  const broken = { key: WALL, update: (data: { pages: string[] }) => data.pages.map(String) };
  const made = add('a', { show: [broken, { key: WALL, update: (wall: string[]) => [...wall, 'a'] }] });
  await settle();
  answers.a!();
  await expect(made).resolves.toBeUndefined();
  expect(read()).toBe('-a');
});

test('an earlier change is read again although a later one of the same thing needs that not', async () => {
  const { add, answers, refresh } = start();
  const made = [add('a'), add('b', { refresh: undefined })];
  for (const letter of ['a', 'b']) {
    await settle();
    answers[letter]!();
  }
  await Promise.all(made);
  expect(refresh).toHaveBeenCalledTimes(1);
});

test('whoever leaves hears of what shows as done but isn’t, unless it waits for them on the phone', async () => {
  const { add, answers } = start();
  const made = [add('a', { of: 'a', waiting: { kind: 'post', id: '1' } })];
  expect(await areChangesMade(5)).toBe(true);
  made.push(add('b'));
  expect(await areChangesMade(5)).toBe(false);
  answers.a!();
  answers.b!();
  await Promise.all(made);
  expect(await areChangesMade(5)).toBe(true);
});

test('what others write meanwhile outlives a refusal, and what is confirmed can be told apart', async () => {
  const { add, answers } = start();
  const first = add('a');
  await settle();
  answers.a!();
  await first;
  const pending = add('b');
  await settle();
  patchQueries([{ key: WALL, update: (wall: string[]) => ['x', ...wall.filter((one) => one !== 'x')] }]);
  expect([read(), readConfirmed<string[]>(WALL)?.join('')]).toEqual(['x-ab', 'x-a']);
  answers.b!(refused);
  await pending.catch(() => {});
  expect(read()).toBe('x-a');
});

test.each([
  ['is cancelled', () => queryClient.cancelQueries({ queryKey: WALL })],
  ['is removed', async () => queryClient.removeQueries({ queryKey: WALL })],
])('an accepted change is over when the fetch that it outlived %s', async (_case, stop) => {
  const { add, answers } = start();
  const fetching = queryClient.fetchQuery({ queryKey: WALL, queryFn: () => new Promise<string[]>(() => {}) });
  fetching.catch(() => {});
  const made = add('a');
  await settle();
  answers.a!();
  await made;
  await stop();
  await settle();
  queryClient.setQueryData(WALL, ['-']);
  expect(read()).toBe('-');
});

test('what waits when its session ends is never sent in the next one', async () => {
  const { add, answers, letters } = start();
  const waiting = ['a', 'b'].map((letter) => add(letter, { onlyByPress: true }).catch((error) => error));
  await settle();
  await runResets('sign-out');
  await ObluneClient.clearTokens();
  queryClient.setQueryData(WALL, ['next']);
  answers.a!(lost);
  const ended = new SessionEndedError();
  expect(await Promise.all(waiting)).toEqual([ended, ended]);
  expect([read(), letters()]).toEqual(['next', 'a']);
});

async function startPages() {
  queryClient.clear();
  let answer = () => {};
  const pages = new InfiniteQueryObserver(queryClient, {
    queryKey: ['pages'],
    queryFn: ({ pageParam }) =>
      new Promise<number[]>((resolve) => (answer = () => resolve([pageParam * 10]))),
    initialPageParam: 1,
    getNextPageParam: (_last, all) => all.length + 1,
  });
  const stop = pages.subscribe(() => {});
  const values = () => pages.getCurrentResult().data?.pages.flat();
  answer();
  await settle();
  type Pages = { pages: number[][] };
  const patch = { key: ['pages'], update: (data: Pages) => ({ ...data, pages: data.pages.with(0, [11]) }) };
  return {
    values,
    stop,
    changeFirst: (send: () => Promise<void>) => change({ of: 'row', input: {}, show: [patch], send }),
    async askForNext() {
      void pages.fetchNextPage();
      await settle();
    },
    async answer() {
      answer();
      await settle();
    },
  };
}

test('a page that was under way still arrives, and undoes nothing', async () => {
  const { values, changeFirst, askForNext, answer, stop } = await startPages();
  await askForNext();
  await changeFirst(async () => {});
  expect(values()).toEqual([11]);
  await answer();
  expect(values()).toEqual([11, 20]);
  stop();
});

test('a refused change is taken back although another page came meanwhile', async () => {
  const { values, changeFirst, askForNext, answer, stop } = await startPages();
  let refuse = () => {};
  const refusedChange = changeFirst(
    () => new Promise((_resolve, reject) => (refuse = () => reject(refused))),
  );
  await askForNext();
  await answer();
  expect(values()).toEqual([11, 20]);
  refuse();
  await refusedChange.catch(() => {});
  expect(values()).toEqual([10, 20]);
  stop();
});

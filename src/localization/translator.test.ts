import { getTranslation, translateReplaceTokens } from './translator';

test.each([
  ['a plain text', getTranslation('common.retry'), 'Retry'],
  [
    'a token',
    getTranslation('permissions.alert.message', { type: 'camera' }),
    'You need to grant access to your camera in order to proceed.',
  ],
  [
    'a missing token',
    getTranslation('permissions.alert.message', {}),
    'You need to grant access to your {type} in order to proceed.',
  ],
  [
    'one',
    getTranslation('musicQuiz.game.quiz.questionsLeft', { questionsLeft: 1 }, { count: 1 }),
    '1 song left',
  ],
  [
    'none',
    getTranslation('musicQuiz.game.quiz.questionsLeft', { questionsLeft: 0 }, { count: 0 }),
    '0 songs left',
  ],
  ['a count that the text names', getTranslation('labels.like', { count: 1 }), 'Like, 1 like'],
])('%s', (_case, text, expected) => expect(text).toBe(expected));

test.each([
  ['{ name } and {name}', { name: 'Ada' }, 'Ada and Ada'],
  ['{a}', { a: '{b}$&', b: 'x' }, '{b}$&'],
  ['{} {{a}} {toString}', { a: 'x' }, '{} {{a}} {toString}'],
])('fills %s verbatim and once', (text, tokens, expected) =>
  expect(translateReplaceTokens(text, tokens as unknown as Record<string, string>)).toBe(expected),
);

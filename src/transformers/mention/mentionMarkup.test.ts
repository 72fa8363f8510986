import {
  buildMarkupText,
  extractMentionsFromText,
  getRenderedLength,
  parseMentionMarkup,
  truncateSegments,
} from './mentionMarkup';

const text = (content: string) => ({ type: 'text', content });
const mention = (profileId: number, handle: string) => ({ type: 'mention', profileId, handle });

it.each([
  ['hi =[42:bob]!', [text('hi '), mention(42, 'bob'), text('!')]],
  ['=[42:a:b]', [mention(42, 'a:b')]],
  ['=[x:bob] =[42:] =[42:bob', [text('=[x:bob] =[42:] =[42:bob')]],
  ['', []],
])('splits "%s"', (markup, segments) => expect(parseMentionMarkup(markup)).toEqual(segments));

it('shows the current handle of a profile', () => {
  expect(parseMentionMarkup('=[42:bob]', [{ profileId: 42, handle: 'bobby' }])).toEqual([
    mention(42, 'bobby'),
  ]);
});

it.each([
  [8, [text('hi '), mention(42, 'bob'), text('!')], false],
  [7, [text('hi '), mention(42, 'bob')], true],
  [4, [text('hi ')], true],
  [2, [text('hi')], true],
  [0, [], true],
])('cuts a text to %d', (length, segments, isTruncated) => {
  const whole = parseMentionMarkup('hi =[42:bob]!');
  expect(getRenderedLength(whole)).toBe(8);
  expect(truncateSegments(whole, length)).toEqual({ segments, isTruncated });
});

it('leaves no half of an emoji where it cuts', () => {
  const cut = (length: number) => truncateSegments(parseMentionMarkup('a👩‍🎤b'), length).segments;
  expect([2, 3, 4, 5, 6].map(cut)).toEqual(['a', 'a👩', 'a👩', 'a👩', 'a👩‍🎤'].map((part) => [text(part)]));
});

it('lists each mentioned profile once', () => {
  expect(extractMentionsFromText('=[42:bob] =[7:ann] =[42:bobby]')).toEqual([
    { profileId: 42, handle: 'bob' },
    { profileId: 7, handle: 'ann' },
  ]);
});

it('writes the markup of mentions in any order', () => {
  const ann = { profileId: 7, handle: 'ann', startIndex: 12, endIndex: 16 };
  const bob = { profileId: 42, handle: 'bob', startIndex: 3, endIndex: 7 };
  expect(buildMarkupText('hi =bob and =ann!', [ann, bob])).toBe('hi =[42:bob] and =[7:ann]!');
  expect(buildMarkupText('hi', [])).toBe('hi');
});

it.each(['=[7:ann]', 'hi =[7:ann] and =bob', '=[7:=bob'])('typed markup mentions nobody: %s', (typed) => {
  const startIndex = typed.indexOf('=bob');
  const bob = { profileId: 42, handle: 'bob', startIndex, endIndex: startIndex + 4 };
  const stored = buildMarkupText(typed, startIndex < 0 ? [] : [bob]);
  expect(extractMentionsFromText(stored).map(({ handle }) => handle)).toEqual(startIndex < 0 ? [] : ['bob']);
});

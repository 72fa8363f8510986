import { isSafeLink } from './isSafeLink';

test.each([
  ['https://listen.oblune.test/1', true],
  ['spotify:track:1', true],
  ['mailto:support@oblune.test', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>1</script>', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///data/data/app.oblune/files/mmkv', false],
  ['no link', false],
])('%j', (url, isSafe) => {
  expect(isSafeLink(url)).toBe(isSafe);
});

import { GLYPHS } from '#/assets/icons/glyphs';
import { scaleOutline } from './scaleOutline';

test('lengths change, and neither an arc’s angle nor its flags', () => {
  expect(scaleOutline('M20,10a8,8,0,1,1-11.84,10.76h.5Z', 0.5)).toBe('M10 5a4 4 0 1 1 -5.92 5.38h0.25Z');
});

test('no icon’s arcs are written so tightly that their values would be misread', () => {
  const misread = Object.entries(GLYPHS).filter(([, outline]) =>
    [...scaleOutline(outline, 1).matchAll(/a([^a-z]*)/gi)].some(
      ([, values]) => values!.split(' ').length % 7 !== 0,
    ),
  );
  expect(misread.map(([name]) => name)).toEqual([]);
});

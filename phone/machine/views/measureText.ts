import { widthOf } from './letters';
import { isRawText, type Props, type View } from './nodes';

const LINE_HEIGHT = 1.2;

/** The words of a text with the style that each has. */
function* wordsOf(view: View, style: Props): Generator<{ word: string; style: Props; startsLine: boolean }> {
  for (const child of view.children) {
    if (!isRawText(child)) {
      yield* wordsOf(child, { ...style, ...child.props });
      continue;
    }
    for (const [index, line] of String(child.props.text ?? '')
      .split('\n')
      .entries()) {
      for (const [place, word] of line.split(/(?<= )/).entries()) {
        yield { word, style, startsLine: index > 0 && place === 0 };
      }
    }
  }
}

/** Lines as Android breaks them: between words, and within one that is too long. */
export function measureText(view: View, room: number) {
  const { fontSize = 14, lineHeight = fontSize * LINE_HEIGHT, numberOfLines } = view.props;
  let lines = 1;
  let filled = 0;
  let widest = 0;
  for (const { word, style, startsLine } of wordsOf(view, view.props)) {
    const width = widthOf(word, style);
    const isBlank = !word.trim();
    if (startsLine || (filled > 0 && filled + width > room && !isBlank)) {
      lines++;
      filled = 0;
    }
    filled += width;
    if (width > room) lines += Math.ceil(width / room) - 1;
    if (!isBlank) widest = Math.max(widest, Math.min(filled, room));
  }
  return {
    width: Math.ceil(widest * 100) / 100,
    height: Math.min(lines, numberOfLines || Infinity) * lineHeight,
  };
}

import { OBText, type OBTextProps } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { parseMentionMarkup, type MarkupSegment, type Mention } from '#/transformers/mention/mentionMarkup';

interface Props extends Omit<OBTextProps, 'children'> {
  text?: string;
  /** Already split, as after shortening. */
  segments?: MarkupSegment[];
  /** The current handles. */
  mentions?: Mention[];
  onMentionPress?(profileId: number): void;
}

const wordsOf = (segment: MarkupSegment) =>
  segment.type === 'text' ? segment.content : `=${segment.handle}`;

/** A text in which people are mentioned. */
export function MentionText({ text, segments, mentions, onMentionPress, ...props }: Props) {
  const parts = segments ?? (text ? parseMentionMarkup(text, mentions) : []);
  if (!parts.some(({ type }) => type === 'mention'))
    return <OBText {...props}>{text ?? parts.map(wordsOf).join('')}</OBText>;
  return (
    <OBText {...props}>
      {parts.map((segment, place) =>
        segment.type === 'text' ? (
          segment.content
        ) : (
          <OBText
            key={place}
            variant="14BoldParagraph"
            color={Color.WHITE_95}
            onPress={onMentionPress && (() => onMentionPress(segment.profileId))}
          >
            {wordsOf(segment)}
          </OBText>
        ),
      )}
    </OBText>
  );
}

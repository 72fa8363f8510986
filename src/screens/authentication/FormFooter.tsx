import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  question: string;
  link: string;
  onPress(): void;
}

/** Leads people who came to the wrong form to the other one. */
export const FormFooter = ({ question, link, onPress }: Props) => (
  <PressableOpacity role="link" hitSlop={16} onPress={onPress}>
    <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
      {question} <OBText variant="12BoldParagraph">{link}</OBText>
    </OBText>
  </PressableOpacity>
);

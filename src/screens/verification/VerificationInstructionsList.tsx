import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SwiftList } from './SwiftList';

const INSTRUCTIONS = [1, 2, 3, 4] as const;

export function VerificationInstructionsList() {
  const { t } = useLocalization();
  return (
    <SwiftList>
      {INSTRUCTIONS.map((number) => (
        <SwiftList.Item key={number} isLast={number === INSTRUCTIONS.length}>
          <Icon name="tickFilled" size={20} />
          <OBText variant="14BoldParagraph">{t(`verification.getStarted.instructions.${number}`)}</OBText>
        </SwiftList.Item>
      ))}
    </SwiftList>
  );
}

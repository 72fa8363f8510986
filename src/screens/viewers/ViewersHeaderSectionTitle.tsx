import { OBText } from '#/components/text/OBText';

export const ViewersHeaderSectionTitle = ({ title }: { title: string }) => (
  <OBText role="heading" variant="16BoldParagraph">
    {title}
  </OBText>
);

import { SectionHeader } from './SectionHeader';

interface Props {
  title: string;
  count?: number | null;
  onPressShowAll?: () => void;
}

export const SectionTitle = ({ title, count, onPressShowAll }: Props) => (
  <SectionHeader
    title={title}
    superscript={typeof count === 'number' ? String(count) : undefined}
    onShowAllPress={onPressShowAll}
  />
);

import { Placeholder } from './Placeholder';

interface DefaultEmptyPlaceholderProps {
  title?: string;
  subtitle?: string;
}

export const DefaultEmptyPlaceholder = ({
  title = 'Add music',
  subtitle = 'Collect your favorites so you can listen whenever you want',
}: DefaultEmptyPlaceholderProps) => <Placeholder glyph="discs" title={title} subtitle={subtitle} />;

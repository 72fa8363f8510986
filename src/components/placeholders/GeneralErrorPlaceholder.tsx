import { Placeholder } from './Placeholder';

interface GeneralErrorPlaceholderProps {
  title: string;
  onRetry?(): unknown;
}

export const GeneralErrorPlaceholder = (props: GeneralErrorPlaceholderProps) => (
  <Placeholder role="alert" {...props} />
);

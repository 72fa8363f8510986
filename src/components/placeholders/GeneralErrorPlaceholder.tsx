import { Placeholder, type PlaceholderProps } from './Placeholder';

export const GeneralErrorPlaceholder = (
  props: Pick<PlaceholderProps, 'title' | 'subtitle' | 'onRetry' | 'size'>,
) => <Placeholder role="alert" isFailed {...props} />;

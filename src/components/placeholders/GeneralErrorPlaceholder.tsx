import { Placeholder, type PlaceholderProps } from './Placeholder';

/** For what didn't load. */
export const GeneralErrorPlaceholder = (
  props: Pick<PlaceholderProps, 'title' | 'subtitle' | 'onRetry' | 'size'>,
) => <Placeholder role="alert" isFailed {...props} />;

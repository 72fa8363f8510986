import { View, type ViewProps } from 'react-native';

/**
 * Screen readers read out what appears or changes in it. Android tells them neither of a text that is new by itself, nor
 * of anything in a view that it leaves out, as it does with those that only lay out others.
 */
export const ReadOut = ({ role, ...props }: ViewProps) => (
  <View
    role={role}
    aria-live={role && (role === 'alert' ? 'assertive' : 'polite')}
    collapsable={false}
    {...props}
  />
);

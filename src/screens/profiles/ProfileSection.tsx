import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { useReadState, type Read } from '#/hooks/query/useReadState';

export const ProfileSection = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>{children}</View>
);

interface LoadedSectionProps<Data> {
  of: Read<Data>;
  title: string;
  /** What else its header shows, once that is known. */
  getHeader?(data: Data): Omit<ComponentProps<typeof SectionHeader>, 'title'>;
  /** The shape of what is waited for. */
  waiting: ReactElement;
  isEmpty?(data: Data): boolean;
  children(data: Data): ReactElement;
}

/** A part that is read by itself. It is left out when there is nothing in it, and says so when it can't be loaded. */
export function LoadedSection<Data>({
  of: read,
  title,
  getHeader,
  waiting,
  isEmpty,
  children,
}: LoadedSectionProps<Data>) {
  const state = useReadState(read, isEmpty);
  if (state === 'empty') return null;
  return (
    <ProfileSection>
      <SectionHeader title={title} {...(state === 'there' && getHeader?.(read.data!))} />
      {state === 'waiting' && waiting}
      {state === 'failed' && <ErrorPlaceholder size="section" onRetry={() => read.refetch()} />}
      {state === 'there' && children(read.data!)}
    </ProfileSection>
  );
}

/** A horizontal row that runs off the screen at both edges. */
export const SectionRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.rowContent}
  >
    {children}
  </ScrollView>
);

const EDGE = 16;

const styles = StyleSheet.create({
  section: { paddingHorizontal: EDGE },
  // In browsers a swipe past its end would turn the page around it.
  row: { marginHorizontal: -EDGE, overscrollBehaviorX: 'contain' } as ViewStyle,
  rowContent: { gap: 12, paddingHorizontal: EDGE },
});

import { StyleSheet } from 'react-native';

import { SectionHeader } from './SectionHeader';

interface Props {
  title: string;
  count?: number | null;
  onPressShowAll?: () => void;
}

/** Heads a list of rows, which bring some room of their own. */
export const SectionTitle = ({ title, count, onPressShowAll }: Props) => (
  <SectionHeader
    title={title}
    superscript={count ? String(count) : undefined}
    onShowAllPress={onPressShowAll}
    style={styles.title}
  />
);

const styles = StyleSheet.create({ title: { marginBottom: 14 } });

import { FlashList } from '@shopify/flash-list';
import { useState, type ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { Artwork } from '#/components/images/Artwork';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { loadFonts } from '#/platform/fonts';
import { GestureRoot } from '#/platform/gestures/GestureRoot';
import { QueryProvider } from '#/providers/api/QueryProvider';
import { Color } from '#/theme/Color';
import { transformPaginatedInvestorFeedPost } from '#/transformers/feed/transformMusicFeedPost';

const PORTRAITS = ['01-ravi', '02-ines', '03-amara', '04-lou', '05-theo', '06-jonas', '07-sofia', '08-kofi'];
const COVERS = ['01-harbour-lights', '02-arches', '03-daisy', '05-low-tides', '07-echo', '08-tangram'];

const file = (path: string) => `${globalThis.location?.origin}/files/${path}.svg`;
const rows = Array.from({ length: 500 }, (_, index) => ({
  id: index,
  name: `Person number ${index}`,
  status: 'Listening to something that you would like',
  picture: file(`portraits/${PORTRAITS[index % PORTRAITS.length]}`),
  cover: file(`covers/${COVERS[index % COVERS.length]}`),
}));
type Row = (typeof rows)[number];

/** The same row without the design system, as the measure of what it costs. */
const BareRow = ({ item }: { item: Row }) => (
  <View style={styles.row}>
    <View style={styles.circle} />
    <View style={styles.texts}>
      <Text style={styles.text}>{item.name}</Text>
      <Text style={styles.text}>{item.status}</Text>
    </View>
    <View style={styles.square} />
  </View>
);

const DesignedRow = ({ item }: { item: Row }) => (
  <PressableListItem onPress={() => {}}>
    <PressableListItem.Row>
      <AvatarWithDetails
        topText={item.name}
        bottomText={item.status}
        picture={item.picture}
        isOnline={item.id % 3 === 0}
      />
      <Artwork uri={item.cover} imageSize={40} />
    </PressableListItem.Row>
  </PressableListItem>
);

const List = ({ isBare }: { isBare?: boolean }) => (
  <FlashList
    data={rows}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (isBare ? <BareRow item={item} /> : <DesignedRow item={item} />)}
  />
);

/** A page of bare rows that a press brings up, as the measure of what opening a screen costs. */
function BarePage() {
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen) return <Text onPress={() => setIsOpen(true)}>Open</Text>;
  return rows.slice(0, 12).map((item) => <BareRow key={item.id} item={item} />);
}

const PAGES: Partial<Record<string, ComponentType>> = {
  '?bare': () => <List isBare />,
  '?tap': BarePage,
};
const Page = PAGES[globalThis.location?.search] ?? List;

loadFonts();
Object.assign(globalThis, { transformPage: transformPaginatedInvestorFeedPost });

export const AppContainer = () => (
  <GestureRoot>
    <QueryProvider>
      <SafeAreaProvider style={styles.page}>
        <Page />
      </SafeAreaProvider>
    </QueryProvider>
  </GestureRoot>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: Color.GRAY },
  square: { width: 40, height: 40, backgroundColor: Color.GRAY },
  texts: { flex: 1 },
  text: { color: Color.WHITE },
});

/*
 * Draws one of several test pages, picked by the query string of the address, so that the cost of
 * the app's own components can be compared with plain React Native ones. Without a known query it
 * shows the list built from the design system; the bare pages use local styles and simple views
 * instead. The pages share 500 generated rows, made once when the module loads, and run inside the
 * same providers.
 */
import { FlashList } from '@shopify/flash-list';
import { useState, type ComponentType } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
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

/**
 * Pictures come from the server that delivered the page. The ?. keeps this from throwing where
 * there is no location.
 */
const file = (path: string) => `${globalThis.location?.origin}/files/${path}.svg`;
/**
 * The two picture lists differ in length, so portraits and covers pair up differently from row to
 * row. Row 9 gets portrait 9 % 8 = 1, '02-ines', and cover 9 % 6 = 3, '05-low-tides'; the pairs
 * repeat after 24 rows.
 */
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

/**
 * Unlike the bare row, which draws grey shapes, this one is given two pictures, so a comparison
 * includes their cost. Each third row, from id 0 on, is marked as online.
 */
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

/**
 * Rendered without props, as the fallback page is, this shows the designed rows.
 */
const List = ({ isBare }: { isBare?: boolean }) => (
  <FlashList
    data={rows}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (isBare ? <BareRow item={item} /> : <DesignedRow item={item} />)}
  />
);

/** A page of bare rows that a press brings up, as the measure of what opening a screen costs. */
function BarePage() {
  // The twelve rows mount together on the press, outside of any list, so nothing spreads the work
  // over time.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen) return <Text onPress={() => setIsOpen(true)}>Open</Text>;
  return rows.slice(0, 12).map((item) => <BareRow key={item.id} item={item} />);
}

/** Rows that turn green and back, as the measure of what an answer of the quiz costs. */
function BareAnswers() {
  // Holds the id of the one green row. It is null for none, because 0 is the id of the first row.
  // Pressing row 2 sets 2, and pressing it again sets null.
  const [chosen, setChosen] = useState<number | null>(null);
  // The state lives above the rows, so a press renders all four again and not just the one that
  // changes colour.
  return rows.slice(0, 4).map((item) => (
    <Pressable
      key={item.id}
      role="button"
      onPress={() => setChosen(chosen === item.id ? null : item.id)}
      style={chosen === item.id && styles.chosen}
    >
      <BareRow item={item} />
    </Pressable>
  ));
}

/** Pages with nothing but a picture, as the measure of what the player's carousel costs. */
const BareCarousel = () => (
  <FlatList
    horizontal
    pagingEnabled
    data={rows.slice(0, 11)}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <View style={styles.slide}>
        <Image source={{ uri: item.cover }} style={styles.cover} />
      </View>
    )}
  />
);

/**
 * Only rows with an even id show a photo, yet all five get used: ids 0, 2, 4, 6 and 8 take the
 * places 0, 2, 4, 1 and 3.
 */
const PHOTOS = ['01-front-row', '10-wristbands', '08-good-dog', '07-after-the-club', '06-dance-floor'];
/**
 * Asks the /media route of the same server for a picture, with the wanted width in w.
 */
const optimised = (path: string, width: number) => {
  // The picture's full address travels as a parameter, so its own special characters have to be
  // encoded.
  const url = encodeURIComponent(file(path));
  return `${globalThis.location?.origin}/media?url=${url}&w=${width}`;
};

/** A feed's pictures with a text each, as the measure of what they cost alone. */
const BarePosts = () => (
  <FlashList
    data={rows}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => (
      <View style={styles.post}>
        <Image
          source={{ uri: optimised(`portraits/${PORTRAITS[item.id % PORTRAITS.length]}`, 132) }}
          style={styles.circle}
        />
        <View style={styles.texts}>
          <Text style={styles.text}>{item.name}</Text>
          {item.id % 2 === 0 && (
            <Image
              source={{ uri: optimised(`photos/${PHOTOS[item.id % PHOTOS.length]}`, 768) }}
              style={styles.photo}
            />
          )}
        </View>
      </View>
    )}
  />
);

/**
 * One full turn takes 16 seconds, and the linear timing avoids a slowdown where one turn passes
 * into the next. These are animation keys of React Native for Web that ViewStyle does not know,
 * hence the cast.
 */
const turn = {
  animationKeyframes: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: '16s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as unknown as ViewStyle;

/** Cards with a picture, and others that circle it, as the measure of what the home deck costs. */
function BareDeck() {
  // The index of the top card. Two cards are taken and reversed, since later siblings are drawn
  // over earlier ones: at 3, row 4 is drawn first and row 3 on top of it. The key is the row's id,
  // so after a skip the lower card is kept and moves up, and one new card mounts. The circling
  // covers come from the card's own row and the three after it, which exist up to id 496.
  const [current, setCurrent] = useState(0);
  return (
    <>
      {rows
        .slice(current, current + 2)
        .toReversed()
        .map((item) => (
          <View
            key={item.id}
            style={[styles.deckCard, { backgroundColor: item.id % 2 ? Color.PURPLE : Color.GRAY }]}
          >
            <Text style={styles.deckName}>{item.name}</Text>
            <View style={[styles.deckOrbit, turn]}>
              {[0, 1, 2, 3].map((place) => (
                <Image
                  key={place}
                  source={{ uri: rows[item.id + place]!.cover }}
                  style={[styles.circle, { margin: place * 12 }]}
                />
              ))}
            </View>
            <Image source={{ uri: item.picture }} style={styles.deckPicture} />
          </View>
        ))}
      <Text style={styles.deckSkip} onPress={() => setCurrent(current + 1)}>
        Skip
      </Text>
    </>
  );
}

/** A picture that follows the pointer, as the measure of what dragging a track over the wall costs. */
function BareMovingView() {
  // Each pointer move sets new state and renders again, and the picture is placed by left and top,
  // not by a transform. The coordinates are those of the window, so they fit as long as the view
  // starts at its top left corner.
  const [place, setPlace] = useState({ left: 0, top: 0 });
  return (
    <View
      style={StyleSheet.absoluteFill}
      onPointerMove={({ nativeEvent: { clientX, clientY } }) => setPlace({ left: clientX, top: clientY })}
    >
      <Image source={{ uri: rows[0]!.cover }} style={[styles.moving, place]} />
    </View>
  );
}

/**
 * The keys include the question mark because location.search does, and the whole text has to
 * match: '?bare&x=1' finds no entry. The first entry needs a wrapper to pass its prop.
 */
const PAGES: Partial<Record<string, ComponentType>> = {
  '?bare': () => <List isBare />,
  '?tap': BarePage,
  '?answers': BareAnswers,
  '?posts': BarePosts,
  '?carousel': BareCarousel,
  '?deck': BareDeck,
  '?moving': BareMovingView,
};
/**
 * Chosen once while the module loads, so another page needs a reload. A missing location, an empty
 * query and an unknown one all lead to List.
 */
const Page = PAGES[globalThis.location?.search] ?? List;

// Called as the module loads, ahead of the first render; nothing here waits for its result.
loadFonts();
// Makes the feed transformer callable as a global named transformPage, so code outside this module
// can run it without an import.
Object.assign(globalThis, { transformPage: transformPaginatedInvestorFeedPost });

/**
 * Bare pages get the same wrappers as the designed list, so the cost of the providers is part of
 * each measurement and does not explain a difference.
 */
export const AppContainer = () => (
  <GestureRoot>
    <QueryProvider>
      <SafeAreaProvider style={styles.page}>
        <Page />
      </SafeAreaProvider>
    </QueryProvider>
  </GestureRoot>
);

/**
 * The components above may use these styles because they read them on rendering, after the module
 * has run. Sizes are fixed and partly depend on each other: a 273 wide cover centred in a 390 wide
 * slide leaves 58.5 on each side, and the deck's picture and orbit have nearly the same centre,
 * about 183 against 180 from the left. The moving picture ignores pointer events, so the view
 * behind it remains their target.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  post: { minHeight: 200, flexDirection: 'row', gap: 8, padding: 12 },
  photo: { width: 218, height: 244, borderRadius: 16 },
  chosen: { backgroundColor: Color.GREEN },
  circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: Color.GRAY },
  square: { width: 40, height: 40, backgroundColor: Color.GRAY },
  moving: { position: 'absolute', width: 60, height: 60, pointerEvents: 'none' },
  texts: { flex: 1 },
  slide: { width: 390, alignItems: 'center', paddingTop: 86 },
  cover: { width: 273, height: 273, borderRadius: 12 },
  text: { color: Color.WHITE },
  deckCard: { position: 'absolute', top: 86, left: 12, right: 12, height: 694, borderRadius: 20 },
  deckName: { padding: 16, paddingTop: 36, fontSize: 24, color: Color.WHITE },
  deckOrbit: { position: 'absolute', top: 200, left: 50, width: 260, height: 260 },
  deckPicture: { position: 'absolute', top: 240, left: 92, width: 183, height: 183, borderRadius: 92 },
  deckSkip: { position: 'absolute', top: 700, left: 200, width: 170, height: 72, color: Color.WHITE },
});

import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import type { useGetFriends } from '#/hooks/friends/useGetFriends';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState } from '#/hooks/query/useReadState';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import {
  TOP_FRIEND_CARD_HEIGHT,
  TOP_FRIEND_CARD_WIDTH,
  TopFriendCard,
  TopFriendCardSkeleton,
} from './TopFriendCard';

const SHOWN = 10;
/** With this many, there may be more than the strip shows. */
const MANY = 9;

interface Props {
  friends: ReturnType<typeof useGetFriends>;
  hideListTitle: boolean;
}

/** The newest friends side by side, above the title of what follows. */
export function FriendsCarousel({ friends, hideListTitle }: Props) {
  const { t } = useLocalization();
  const isEmpty = useReadState(friends) === 'empty';
  const waiting = (
    <Strip>
      {Array.from({ length: SHOWN }, (_, place) => (
        <TopFriendCardSkeleton key={place} />
      ))}
    </Strip>
  );
  return (
    <View style={styles.header}>
      {!isEmpty && <Title text={t('friends.carouselTitle')} />}
      <Loaded of={friends} waiting={waiting} empty={null} size="section">
        {(data) => (
          <Strip>
            {data.slice(0, SHOWN).map((friend) => (
              <TopFriendCard key={friend.profileId} friend={friend} />
            ))}
            {data.length >= MANY && (
              <PressableOpacity
                haptic="selection"
                onPress={() => openInTab('FriendsList')}
                style={styles.seeAll}
              >
                <OBText variant="14BoldParagraph" color={Color.WHITE_80}>
                  {t('friends.carousel.seeAll')}
                </OBText>
              </PressableOpacity>
            )}
          </Strip>
        )}
      </Loaded>
      {!hideListTitle && (
        <View style={styles.second}>
          <Title text={t('friends.listTitle')} />
        </View>
      )}
    </View>
  );
}

const Strip = ({ children }: PropsWithChildren) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.cards}
  >
    {children}
  </ScrollView>
);

const Title = ({ text }: { text: string }) => (
  <OBText role="heading" variant="16BoldParagraph">
    {text}
  </OBText>
);

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  second: { paddingTop: 12 },
  strip: { marginHorizontal: -16 },
  cards: { gap: 8, paddingHorizontal: 16 },
  seeAll: {
    width: TOP_FRIEND_CARD_WIDTH,
    height: TOP_FRIEND_CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

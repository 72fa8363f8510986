import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { PillButton } from '#/components/buttons/PillButton';
import { Icon } from '#/components/icons/Icon';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { Coverable } from '#/components/sheets/Coverable';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { SpokenText } from '#/components/text/SpokenText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { Color } from '#/theme/Color';
import { CardStack } from './CardStack';
import { DeckButtons } from './DeckButtons';
import { useHomeCardContext } from './HomeCardContext';
import {
  HOME_CARD_BORDER_RADIUS,
  HOME_CARD_BUTTON_HEIGHT,
  HOME_CARD_LIST_HORIZONTAL_PADDING,
  HOME_CARD_PADDING_VERTICAL,
} from './homeCardLayout';
import { useHomeScreen } from './useHomeScreen';

export function MusicMeetCards() {
  const { deck, openFilterBottomSheet } = useHomeCardContext();
  const { cards, activeCard, currentIndex, homeCardHeight: height, renderCard, add, skip } = useHomeScreen();
  const isVerified = useAtomValue(IsVerifiedProfileAtom);
  useFloatingButton(HOME_CARD_BUTTON_HEIGHT + HOME_CARD_PADDING_VERTICAL);

  // Past the last card, whoever comes next is waited for.
  const isMissing = !activeCard && !deck.data?.isOver;
  return (
    <View style={styles.area}>
      <View style={{ height }}>
        <Loaded
          of={{ ...deck, data: isMissing ? undefined : deck.data }}
          waiting={<Skeleton height={height} radius={HOME_CARD_BORDER_RADIUS} />}
          isEmpty={() => !activeCard}
          empty={<HomeListEmpty openFilterSheet={openFilterBottomSheet} />}
        >
          {() => (
            <>
              <Coverable isCovered={!isVerified}>
                <CardStack
                  cards={cards}
                  currentIndex={currentIndex}
                  height={height}
                  renderCard={renderCard}
                />
                <DeckButtons onAdd={add} onSkip={skip} />
                <SpokenText>{activeCard?.name}</SpokenText>
              </Coverable>
              {!isVerified && <VerifyYourAccountCard height={height} />}
            </>
          )}
        </Loaded>
      </View>
    </View>
  );
}

/** Two equal round corners on top of each other let the colour of the lower one through. */
const OVERLAP = 1;

/** Covers the deck until the user has proved who they are. */
function VerifyYourAccountCard({ height }: { height: number }) {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  return (
    <View style={[styles.cover, { height: height + 2 * OVERLAP }]}>
      {profile && (
        <View>
          <Avatar
            size={120}
            imageAvatarProps={{ src: profile.picture }}
            letterAvatarProps={{ text: profile.name, avatarColourMix: profile.avatarColourMix }}
          />
          <Icon name="verified" size={40} style={styles.seal} />
        </View>
      )}
      <OBText role="heading" variant="24BoldTitle" align="center">
        {t('home.cards.verifyYourAccount.title')}
      </OBText>
      <PillButton
        colorVariant="blue"
        accessibilityLabel={t('home.cards.verifyYourAccount.button')}
        onPress={() => navigateToVerification({ screen: 'GetStarted', action: 'navigate' })}
      >
        <OBText variant="14MonoButton" transform="uppercase">
          {t('home.cards.verifyYourAccount.button')}
        </OBText>
      </PillButton>
    </View>
  );
}

function HomeListEmpty({ openFilterSheet }: { openFilterSheet(): void }) {
  const { t } = useLocalization();
  return (
    <Placeholder
      emoji="❤️‍🩹"
      title={t('home.empty.title')}
      subtitle={t('home.empty.subtitle')}
      action={{ label: t('home.empty.changeFilters'), onPress: openFilterSheet }}
    />
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingHorizontal: HOME_CARD_LIST_HORIZONTAL_PADDING },
  cover: {
    position: 'absolute',
    top: -OVERLAP,
    left: -OVERLAP,
    right: -OVERLAP,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    borderRadius: HOME_CARD_BORDER_RADIUS + OVERLAP,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  seal: { position: 'absolute', right: 0, bottom: 0 },
});

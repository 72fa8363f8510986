import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useNavigatePrivateChatChannelOrRequestSafe } from '#/components/chats/useNavigatePrivateChatChannelOrRequestSafe';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { PressableList } from '#/components/lists/PressableList';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useNavigateDailyRewardsScreen } from '#/hooks/credits/useNavigateDailyRewardsScreen';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { navigateToProfile } from '#/navigation/navigateTo';
import { useFrame } from '#/platform/frame';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import type { SecretAdmirerRequest, SecretAdmirersList } from '#/transformers/viewers/secretAdmirers';
import type { TopViewer } from '#/transformers/viewers/viewer';
import { AvatarWithTags } from './AvatarWithTags';
import { TopViewerCard, TopViewerCardSkeleton } from './TopViewerCard';
import { useSecretAdmirersList } from './useSecretAdmirersList';

const GAP = 12;
const SIDE = 16;
/** A card's height by its width. */
const CARD_SHAPE = 240 / 174.5;

/** How many people have shown interest today, and who. */
export function SecretAdmirersScreen() {
  const admirers = useSecretAdmirersList();
  return (
    <View style={MainStyles.fill}>
      <SecretAdmirersHeader />
      <Loaded
        of={admirers}
        waiting={<SecretAdmirersSkeleton />}
        isEmpty={(list) => !list?.items.length}
        empty={<NoSecretAdmirers type={admirers.data?.type} />}
      >
        {(list) =>
          list && (
            <SecretAdmirersLayout {...list}>
              {list.type === 'Viewer' ? (
                <SecretAdmirersViewers items={list.items} />
              ) : (
                <SecretAdmirersRequests items={list.items} />
              )}
            </SecretAdmirersLayout>
          )
        }
      </Loaded>
    </View>
  );
}

function NoSecretAdmirers({ type = 'Viewer' }: { type?: SecretAdmirersList['type'] }) {
  const { t } = useLocalization();
  return (
    <View style={styles.middle}>
      <Placeholder
        emoji="👀"
        title={t(type === 'Viewer' ? 'secretAdmirers.viewers.empty' : 'secretAdmirers.requests.empty')}
        subtitle={t('viewers.empty.subtitle')}
      />
    </View>
  );
}

function SecretAdmirersHeader() {
  const { t } = useLocalization();
  const goBack = useGoBack();
  const { navigateToDailyRewardsScreen } = useNavigateDailyRewardsScreen();
  return (
    <View style={styles.header}>
      <IconFontButton
        icon="backArrowDown"
        size={56}
        accessibilityLabel={t('common.close')}
        onPress={() => {
          goBack();
          navigateToDailyRewardsScreen();
        }}
      />
    </View>
  );
}

function SecretAdmirersLayout({
  type,
  count,
  children,
}: PropsWithChildren<Pick<SecretAdmirersList, 'type' | 'count'>>) {
  const { t } = useLocalization();
  const texts = type === 'Viewer' ? 'secretAdmirers.viewers' : 'secretAdmirers.requests';
  return (
    <View style={MainStyles.fill}>
      <View style={styles.titles}>
        <OBText role="heading" variant="24BoldTitle" align="center">
          {t(`${texts}.titleFirstLine`, { count })}
          {'\n'}
          {t(count === 1 ? `${texts}.titleSecondLineSingular` : `${texts}.titleSecondLinePlural`)}
        </OBText>
        <OBText variant="16RegularParagraph" align="center">
          {t(`${texts}.subtitle`)}
        </OBText>
      </View>
      {children}
    </View>
  );
}

function useCardSize() {
  const width = (useFrame().width - 2 * SIDE - GAP) / 2;
  return { width, height: width * CARD_SHAPE };
}

function SecretAdmirersSkeleton() {
  const { t } = useLocalization();
  const size = useCardSize();
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={styles.waiting}>
      <View style={styles.titles}>
        <Skeleton width={210} height={22} />
        <Skeleton width={200} height={22} />
        <Skeleton width={250} height={14} />
        <Skeleton width={230} height={14} />
      </View>
      <View style={styles.cards}>
        {Array.from({ length: 6 }, (_, place) => (
          <TopViewerCardSkeleton key={place} {...size} />
        ))}
      </View>
    </View>
  );
}

function SecretAdmirersViewers({ items }: { items: TopViewer[] }) {
  const { bottom } = useVerticalInsets();
  const goBack = useGoBack();
  const size = useCardSize();

  // A profile opens in its tab, which closes whatever lies over it.
  const open = ({ profileId }: TopViewer) => (profileId ? navigateToProfile({ profileId }) : goBack());

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.cards, { paddingBottom: bottom }]}
    >
      {items.map((viewer, place) => (
        <TopViewerCard
          key={place}
          picture={viewer.picture}
          viewedCount={viewer.viewCount}
          viewedAgo={viewer.formattedViewedAt}
          {...size}
          onPress={() => open(viewer)}
        />
      ))}
    </ScrollView>
  );
}

function SecretAdmirersRequests({ items }: { items: SecretAdmirerRequest[] }) {
  const goBack = useGoBack();
  const openChat = useNavigatePrivateChatChannelOrRequestSafe();

  const open = ({ profileId, picture, displayName }: SecretAdmirerRequest) => {
    goBack();
    if (profileId === undefined) return;
    void openChat({
      receiverProfileId: profileId,
      action: 'push',
      requestScreenParams: { name: displayName, picture: picture ?? null, avatarColourMix: 1 },
    });
  };

  return (
    <PressableList
      data={items}
      keyExtractor={({ profileId }, place) => `${profileId}-${place}`}
      onPressItem={open}
      getItemLabel={({ displayName }) => displayName}
      renderItem={({ unlockedPicture, displayName, tags, chatChannel }) => (
        <AvatarWithTags
          picture={unlockedPicture}
          bottomContent={displayName}
          tags={tags}
          chatChannelTag={chatChannel}
          avatarSize={64}
          avatarColourMix={chatChannel?.avatarColourMix}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  // As much below as the header takes above.
  middle: { flex: 1, paddingBottom: HEADER_HEIGHT },
  waiting: { flex: 1, overflow: 'hidden' },
  header: { height: HEADER_HEIGHT, alignItems: 'flex-start' },
  titles: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: SIDE },
});

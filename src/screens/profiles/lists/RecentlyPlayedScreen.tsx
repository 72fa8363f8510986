import { useLayoutEffect, useRef, useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import {
  GetPublicProfileItemStreamsDocument,
  type GetPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { PlayableCollectableListItemSkeleton } from '#/components/collectables/PlayableCollectableListItem';
import { HeaderSaveButton } from '#/components/header/HeaderSaveButton';
import { IconButton } from '#/components/icons/IconButton';
import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import {
  useInvalidateGetPublicProfileItemStreams,
  useInvalidatePublicProfile,
} from '#/hooks/invalidation/useInvalidations';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { confirm } from '#/services/dialogs/confirm';
import { transformItemStream, type StreamedTrack } from '#/transformers/item/itemStream';
import { transformPaginatedData } from '#/transformers/paging/paging';
import { RecentlyPlayedItem } from '../sections/RecentlyPlayedItem';
import { usePlayStreams } from '../sections/usePlayStreams';
import { PaddedRow } from './PaddedRow';
import { useToggleItemStreams, type StreamPages, type StreamToggles } from './streamVisibility';

const TAKE = 15;

/** What the profile's page already shows, until the list itself is there. */
function readFromProfilePage(profileId: number): StreamPages | undefined {
  const page = queryClient.getQueryData<GetPublicProfilePageQuery>(
    operationKey('GetPublicProfilePage', { profileId }),
  );
  const streamed = page?.publicProfilePage?.streamed;
  return streamed
    ? { pages: [transformPaginatedData(streamed, transformItemStream)], pageParams: [0] }
    : undefined;
}

function useGetPublicProfileItemStreams(profileId: number) {
  const queryKey = [InvalidateQueryKeys.GetPublicProfileItemStreams, { profileId }];
  const query = usePagedList({
    queryKey,
    async fetchPage(skip) {
      const variables = { profileId, skip, take: TAKE };
      const answer = await obluneFetch(GetPublicProfileItemStreamsDocument, variables)();
      return transformPaginatedData(answer.publicProfileItemStreams, transformItemStream);
    },
    getNextSkip(last, pages) {
      const loaded = pages.reduce((count, { data }) => count + data.length, 0);
      return last.data.length < TAKE || loaded >= last.total ? undefined : loaded;
    },
    complaint: 'Error fetching recently played tracks',
    placeholderData: () => readFromProfilePage(profileId),
  });
  return { ...query, queryKey };
}

interface ChosenStream {
  streamId: number;
  isHidden: boolean;
}

/** All that somebody has heard lately. Its owner decides here what others see of it. */
export function RecentlyPlayedScreen({ route, navigation }: ScreenProps<'RecentlyPlayed'>) {
  const { t } = useLocalization();
  const { profileId } = route.params;
  const isPrivateProfile = useIsPrivateProfile(profileId);
  useOwnerTitle(profileId);
  const list = useGetPublicProfileItemStreams(profileId);
  const streams = list.data?.pages.flatMap(({ data }) => data) ?? [];
  const invalidateProfile = useInvalidatePublicProfile();
  const invalidateStreams = useInvalidateGetPublicProfileItemStreams();
  const play = usePlayStreams(streams, () => {
    invalidateProfile(profileId);
    invalidateStreams(profileId);
  });

  const sheet = useRef<ActionSheetHandle<ChosenStream | undefined>>(null);
  const [hideMode, setHideMode] = useState(false);
  const [toggles, setToggles] = useState<StreamToggles>(new Map());
  const [toggleStreams, isSaving] = useToggleItemStreams(list.queryKey, profileId);
  const getIsHidden = ({ streamId, hidden }: StreamedTrack) => toggles.get(streamId) ?? hidden;

  const leaveHideMode = () => {
    setToggles(new Map());
    setHideMode(false);
  };
  const save = () => {
    if (isSaving) return;
    if (toggles.size === 0) leaveHideMode();
    // After a refusal everything stays as it was, for another try.
    else toggleStreams(toggles).then(leaveHideMode, () => {});
  };
  const changeOne = async ({ streamId, isHidden }: ChosenStream) => {
    const isSure =
      isHidden ||
      (await confirm({
        title: t('recentlyPlayed.hideConfirm.title'),
        message: t('recentlyPlayed.hideConfirm.message'),
        action: t('recentlyPlayed.hideConfirm.confirm'),
      }));
    if (isSure) void toggleStreams(new Map([[streamId, !isHidden]]));
  };

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight:
        isPrivateProfile && streams.length > 0
          ? menuOr(hideMode && { save, saving: isSaving }, () => sheet.current?.present())
          : undefined,
    });
  });

  return (
    <>
      <PressableList
        data={streams}
        extraData={[hideMode, toggles, isSaving]}
        keyExtractor={({ streamId }) => `stream-${streamId}`}
        headerProps={{ title: t('recentlyPlayed.title') }}
        renderItem={(stream, index) => (
          <PaddedRow>
            <RecentlyPlayedItem
              item={stream}
              index={index}
              onPress={play}
              hideMode={hideMode}
              hidden={getIsHidden(stream)}
              onToggleHidden={(streamId, hidden) => {
                if (!isSaving) setToggles((known) => new Map(known).set(streamId, hidden));
              }}
              onLongPress={
                isPrivateProfile
                  ? (streamId, isHidden) => sheet.current?.present({ streamId, isHidden })
                  : undefined
              }
            />
          </PaddedRow>
        )}
        of={list}
        LoadingItem={LoadingRow}
        numberOfLoaders={TAKE}
        EmptyListComponent={<Placeholder glyph="music" title={t('recentlyPlayed.empty')} />}
      />
      {isPrivateProfile && (
        <ActionSheet<ChosenStream | undefined> bottomSheetRef={sheet} label={t('recentlyPlayed.title')}>
          {({ data }) => (
            <ActionSheet.Container>
              <ActionSheet.Card>
                <ActionSheet.Item
                  label={t(
                    data?.isHidden ? 'recentlyPlayed.actions.showTrack' : 'recentlyPlayed.actions.hideTrack',
                  )}
                  disabled={isSaving}
                  onPress={() => (data ? void changeOne(data) : setHideMode(true))}
                />
              </ActionSheet.Card>
            </ActionSheet.Container>
          )}
        </ActionSheet>
      )}
    </>
  );
}

/** What the header offers the owner. */
const menuOr = (saving: false | ComponentProps<typeof HeaderSaveButton>, openMenu: () => void) => () =>
  saving ? <HeaderSaveButton {...saving} /> : <MenuButton onPress={openMenu} />;

function MenuButton({ onPress }: { onPress(): void }) {
  const { t } = useLocalization();
  return (
    <IconButton
      icon="profile3Dots"
      size={17}
      accessibilityLabel={t('recentlyPlayed.actions.openMenuAccessibilityLabel')}
      onPress={onPress}
    />
  );
}

const LoadingRow = () => (
  <PaddedRow style={styles.loading}>
    <PlayableCollectableListItemSkeleton />
    <Skeleton width={36} height={14} />
  </PaddedRow>
);

const styles = StyleSheet.create({
  loading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

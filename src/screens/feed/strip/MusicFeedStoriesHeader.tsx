import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { FlatList, type ViewToken } from 'react-native';

import { DspConnectionStatus } from '#/api/oblune/graphql/generated';
import { useGetMusicFeedStories } from '#/hooks/feed/useGetMusicFeedStories';
import { useStoriesAnalytics } from '#/hooks/feed/useStoriesAnalytics';
import { useDspProvidersEnabledFF } from '#/hooks/music-services/useDspProvidersEnabledFF';
import { useUserDspConnections } from '#/hooks/music-services/useUserDspConnections';
import { useSteady } from '#/hooks/state/useSteady';
import { openOverTabs } from '#/navigation/openOverTabs';
import { DspProvidersEnabledAtom } from '#/states/MusicServices/musicServicesAtoms';
import {
  getFirstUnseenStoryIndex,
  hasSeenAllStories,
  type StoryAuthor,
} from '#/transformers/feed/transformMusicFeedStories';
import { MusicFeedFriendSuggestionsHeader } from './MusicFeedFriendSuggestionsHeader';
import { MusicFeedStoryCard } from './MusicFeedStoryCard';
import { storyCard, StoryCardSkeletons } from './storyCard';

/** Friends who have played something lately; without any, people to befriend. */
export function MusicFeedStoriesHeader() {
  const { isDspProvidersEnabled } = useDspProvidersEnabledFF();
  const isFlagKnown = useAtomValue(DspProvidersEnabledAtom) !== null;
  const { stories, isLoading } = useGetMusicFeedStories();
  const { data: connections } = useUserDspConnections();
  // The posts below would jump if the strip took its place only once the flag is known.
  if (!isFlagKnown) return <StoryCardSkeletons />;
  if (!isDspProvidersEnabled) return null;

  const isLocked = connections?.every(({ status }) => status !== DspConnectionStatus.CONNECTED) ?? false;
  if (stories.length > 0) return <StoryCards stories={stories} isLocked={isLocked} />;
  if (isLoading) return <StoryCardSkeletons />;
  return isLocked ? null : <MusicFeedFriendSuggestionsHeader />;
}

const HALF_SEEN = { itemVisiblePercentThreshold: 50 };

function StoryCards({ stories, isLocked }: { stories: StoryAuthor[]; isLocked: boolean }) {
  const { trackStoryCardSeen, trackStoryOpened } = useStoriesAnalytics();
  const reported = useRef(new Set<number>());
  // The list takes its listener once.
  const onViewableItemsChanged = useSteady(
    ({ viewableItems }: { viewableItems: ViewToken<StoryAuthor>[] }) => {
      for (const { item: author, index } of viewableItems) {
        if (reported.current.has(author.id)) continue;
        reported.current.add(author.id);
        trackStoryCardSeen({
          author_id: author.id,
          carousel_index: index,
          story_count: author.tracks.length,
          all_seen: hasSeenAllStories(author),
          is_locked: isLocked,
        });
      }
    },
  );

  const open = (author: StoryAuthor, index: number) => {
    if (isLocked) return openOverTabs('ConnectMusicSheet');
    trackStoryOpened({
      author_id: author.id,
      carousel_index: index,
      story_count: author.tracks.length,
      first_unseen_index: getFirstUnseenStoryIndex(author),
      all_seen: hasSeenAllStories(author),
    });
    openOverTabs('MusicFeedStories', { startIndex: index });
  };

  return (
    <FlatList
      horizontal
      data={stories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <MusicFeedStoryCard author={item} isLocked={isLocked} onPress={() => open(item, index)} />
      )}
      viewabilityConfig={HALF_SEEN}
      onViewableItemsChanged={onViewableItemsChanged}
      showsHorizontalScrollIndicator={false}
      style={storyCard.strip}
      contentContainerStyle={storyCard.content}
    />
  );
}

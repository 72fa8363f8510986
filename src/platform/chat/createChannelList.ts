import type { Network } from '#/platform/network/types';
import { createSubject } from '#/platform/observable';
import { ArrayUtils } from '#/utils/ArrayUtils';
import type { ChannelsPage, ChatChannel, ChatClient, ChatEvent, Filters, Sort, Subscription } from './types';

/**
 * Where a channel goes after an event: to the very top; to the top of its section, below pinned ones unless
 * it is pinned itself; to its place in the order; or out of the list. Null leaves the list as it is.
 */
export type Place = 'first' | 'up' | 'sorted' | 'out' | null;

/** A list's own rule. Called once the channel has been loaded. */
export type PlaceChannel = (channel: ChatChannel, event: ChatEvent, isListed: boolean) => Place;

export interface ChannelListQuery {
  filters: Filters;
  sort?: Sort;
  options: ChannelsPage;
  place: PlaceChannel;
}

interface ChannelListState {
  channels: readonly ChatChannel[];
  isLoading: boolean;
  error: unknown;
  hasNextPage: boolean;
  isLoadingNextPage: boolean;
}

const isPinned = ({ state }: ChatChannel) => Boolean(state.membership?.pinned_at);

const byPinAndMessage = (one: ChatChannel, other: ChatChannel) =>
  Number(isPinned(other)) - Number(isPinned(one)) ||
  (other.state.last_message_at ?? '').localeCompare(one.state.last_message_at ?? '');

function arrange(channels: readonly ChatChannel[], channel: ChatChannel, place: Place) {
  const others = channels.filter(({ cid }) => cid !== channel.cid);
  switch (place) {
    case 'out':
      return others;
    case 'first':
      return [channel, ...others];
    case 'up': {
      const above = isPinned(channel) ? [] : others.filter(isPinned);
      return [...above, channel, ...others.filter((other) => !above.includes(other))];
    }
    case 'sorted':
      return [...others, channel].sort(byPinAndMessage);
    case null:
      return channels;
  }
}

const IN_CHANNEL =
  /^(message\.new|member\.updated|notification\.(message_new|added_to_channel)|channel\.visible)$/;
const GONE = /^channel\.(deleted|hidden)$/;

/**
 * A query that stays in order while others write, as long as somebody listens to it. Another filter makes
 * another list, so that no late answer gets mixed in.
 */
export function createChannelList(
  client: ChatClient,
  { filters, sort, options, place }: ChannelListQuery,
  /** Resolves once the client can take requests. */
  waitUntilReady: () => Promise<void> = async () => {},
  network?: Pick<Network, 'subscribe'>,
) {
  const pageSize = options.limit ?? 15;
  let subscription: Subscription | null = null;
  let leaveNetwork: (() => void) | undefined;
  let listenerCount = 0;
  const state = createSubject<ChannelListState>({
    channels: [],
    isLoading: true,
    error: null,
    hasNextPage: false,
    isLoadingNextPage: false,
  });
  const set = (change: Partial<ChannelListState>) => state.set({ ...state.current(), ...change });
  /** Whether a page that is under way may begin too far down, or lack what has just come to stand in it. */
  let isPageOutdated = false;
  const put = (channel: ChatChannel, to: Place) => {
    const { channels, hasNextPage } = state.current();
    const arranged = arrange(channels, channel, to);
    // One that would come last may belong further down. The next page brings it.
    const isLeftToPage = to === 'sorted' && hasNextPage && !isPinned(channel);
    const isFurtherDown = isLeftToPage && arranged.at(-1) === channel;
    const next = isFurtherDown ? arranged.slice(0, -1) : arranged;
    isPageOutdated ||= isFurtherDown || next.length < channels.length;
    if (!ArrayUtils.isEqual(next, channels)) set({ channels: next });
  };

  /** Whether a channel belongs here that couldn't be loaded: nothing tells of its event again. */
  let isIncomplete = false;
  const reloadAfterFailure = () => (isIncomplete || state.current().error) && void reloadList();

  async function follow(event: ChatEvent) {
    if (event.type === 'connection.recovered' && event.has_gap) return reloadList();
    if (event.type === 'connection.changed' && event.online) return reloadAfterFailure();
    if (!event.cid || !event.channel_type || !event.channel_id) return;
    const channel = client.getChannelById(event.channel_type, event.channel_id);
    if (GONE.test(event.type)) return put(channel, 'out');
    if (!IN_CHANNEL.test(event.type)) return;

    const load = () => channel.watch({ messages: { limit: options.message_limit ?? 1 } });
    if (!channel.initialized) await askTwice(load);
    put(channel, place(channel, event, state.current().channels.includes(channel)));
  }

  /** When no answer came in time, a second try mostly succeeds; a refusal by the service is final. */
  const askTwice = <Answer>(ask: () => Promise<Answer>) =>
    ask().catch((error: { status?: number }) => (error.status ? Promise.reject(error) : ask()));
  const query = () => client.queryChannels(filters, sort, options);

  async function reloadList() {
    isIncomplete = false;
    if (state.current().error) set({ error: null, isLoading: true });
    try {
      await waitUntilReady();
      const channels = await askTwice(query);
      isPageOutdated = true;
      set({ channels, error: null, isLoading: false, hasNextPage: channels.received >= pageSize });
    } catch (error) {
      set({ error, isLoading: false });
    }
  }

  /** Begins anew when it may have missed something. */
  async function queryNextPage(): Promise<{ offset: number; page: Awaited<ReturnType<typeof query>> }> {
    isPageOutdated = false;
    const offset = state.current().channels.length;
    const page = await client.queryChannels(filters, sort, { ...options, offset });
    return isPageOutdated ? queryNextPage() : { offset, page };
  }

  async function loadNextPage() {
    const { hasNextPage, isLoadingNextPage } = state.current();
    if (!hasNextPage || isLoadingNextPage) return;
    set({ isLoadingNextPage: true });
    try {
      const { offset, page } = await queryNextPage();
      const { channels: above } = state.current();
      const channels = [...above, ...page.filter((channel) => !above.includes(channel))];
      // If the list hasn't grown, the next page would be the same.
      set({ channels, hasNextPage: channels.length > offset && page.received >= pageSize });
    } catch {
      // The end of the list asks again.
    }
    set({ isLoadingNextPage: false });
  }

  function start() {
    subscription = client.on((event) => void follow(event).catch(() => (isIncomplete = true)));
    // The client's connection may outlive a short loss of the network, and then reports no change.
    leaveNetwork = network?.subscribe(({ isConnected }) => {
      if (isConnected) reloadAfterFailure();
    });
    void reloadList();
  }
  function stop() {
    subscription?.unsubscribe();
    subscription = null;
    leaveNetwork?.();
  }

  return {
    current: state.current,
    subscribe(listener: () => void) {
      const unsubscribe = state.subscribe(listener);
      if (listenerCount++ === 0) start();
      return () => {
        unsubscribe();
        if (--listenerCount === 0) stop();
      };
    },
    reloadList,
    loadNextPage,
  };
}

/** What a message says, and where it leads. */
export interface News {
  /** `{name}` is the username of whoever did it. */
  text: string;
  type: string;
  icon?: string;
  screen?: string;
  data?: Record<string, unknown>;
  /** The address of a picture of what it is about. */
  about?: string;
}

/** Here, pictures are named by their path below the served files. */
export interface MessageSeed extends News {
  by: string;
  daysAgo: number;
}

export const SEEDS: MessageSeed[] = [
  {
    by: 'theo.b',
    text: '{name} replied to your post: “The bridge is the whole song.”',
    type: 'FEED_POST_COMMENTED',
    icon: 'messageBubble',
    screen: 'Feed_Post',
    data: { feedPostId: 1 },
    about: 'covers/01-harbour-lights.svg',
    daysAgo: 0.03,
  },
  {
    by: 'ines',
    text: '{name} followed you',
    type: 'PROFILE_FOLLOW',
    icon: 'addFriend',
    screen: 'Profile_Landing',
    daysAgo: 0.2,
  },
  {
    by: 'amara',
    text: '{name} liked your post',
    type: 'FEED_POST_LIKED',
    icon: 'heartFilled',
    screen: 'Feed_Post',
    data: { feedPostId: 1 },
    about: 'covers/01-harbour-lights.svg',
    daysAgo: 0.4,
  },
  {
    by: 'lou',
    text: '{name} mentioned you in a post',
    type: 'FEED_POST_MENTIONED',
    icon: 'edit',
    screen: 'Feed_Post',
    data: { feedPostId: 2 },
    daysAgo: 2,
  },
  {
    by: 'jonas',
    text: '{name} reposted you',
    type: 'FEED_POST_REPOSTED',
    icon: 'repost',
    screen: 'Feed_Post',
    data: { feedPostId: 1 },
    about: 'covers/01-harbour-lights.svg',
    daysAgo: 4,
  },
  {
    by: 'mirasol',
    text: '{name} has a new release on your wall',
    type: 'FOLLOWED_PROFILE_ITEM_ADDED_TO_GRID',
    icon: 'discs',
    screen: 'Profile_Releases',
    about: 'covers/04-watcher.svg',
    daysAgo: 12,
  },
  {
    by: 'ines',
    text: '{name} looked at your profile twice in a row',
    type: 'PROFILE_FOLLOW',
    icon: 'eyeOpen',
    screen: 'Profile_Viewers',
    daysAgo: 19,
  },
];

/** Older ones repeat in turn, enough of them for more than one page. */
export const OLD_SEEDS: MessageSeed[] = Array.from({ length: 34 }, (_, index) => {
  const [by, text, type, icon] = [
    ['theo.b', '{name} liked your post', 'FEED_POST_LIKED', 'heartFilled'],
    ['lou', '{name} followed you', 'PROFILE_FOLLOW', 'addFriend'],
    ['amara', '{name} liked your reply', 'COMMENT_LIKED', 'heartFilled'],
    ['jonas', '{name} followed you', 'PROFILE_FOLLOW', 'addFriend'],
  ][index % 4] as [string, string, string, string];
  return { by, text, type, icon, screen: 'Profile_Landing', daysAgo: 33 + index * 3 };
});

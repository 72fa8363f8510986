/**
 * Builds the text of a feed page whose posts depend on nothing but their ids, so that each run
 * reads the same data. A post brings its author, song and, at times, photos and a poll. The posts
 * passed on have ids from 1000 up, apart from those of any page shorter than that.
 */
const person = (id: number) => ({
  __typename: 'PublicProfile',
  id,
  handle: `person.${id}`,
  name: `Person ${id}`,
  picture: `https://pictures.example/${id}.webp`,
  pictures: [],
  avatarColourMix: id % 360,
  description: 'Listens to more than is good for anybody',
  isVerified: id % 3 === 0,
  isArtist: id % 7 === 0,
  isFollowing: id % 2 === 0,
  isOnline: id % 4 === 0,
  musicScore: id * 137,
  topChatChannels: [],
});

const song = (id: number) => ({
  __typename: 'InvestorFeedSong',
  feedSongId: id,
  name: `Song number ${id}`,
  artistName: `Artist ${id % 20}`,
  multimediaUrl: `https://previews.example/${id}.mp3`,
  pictureUrl: `https://covers.example/${id}.webp`,
  provider: 'SPOTIFY',
});

/**
 * The remainders mix the kinds of post: number 30 has a photo and a poll of songs 31, 32 and 33,
 * number 31 has neither. The text mentions the person with the next id.
 */
const post = (id: number) => ({
  __typename: 'InvestorFeedPost',
  feedPostId: id,
  text: `This one carried me through the week, =[${id + 1}:person.${id + 1}] knows what I mean.`,
  author: person(id),
  likeCount: id * 31,
  replyCount: id % 40,
  repostCount: id % 15,
  isLiked: id % 2 === 0,
  createdAt: '2026-03-01T12:00:00Z',
  photos: id % 3 === 0 ? [`https://pictures.example/post-${id}.webp`] : [],
  videos: [],
  postType: 'POST',
  song: song(id),
  poll:
    id % 10 === 0
      ? {
          status: 'Open',
          songs: [1, 2, 3].map((votes) => ({ ...song(id + votes), status: 'NotVoted', votes })),
        }
      : null,
  artists: [{ __typename: 'PublicProfile', id: id % 20, name: `Artist ${id % 20}` }],
});

/** A page of the feed as the backend sends it: every fifth post passes on another one. */
export const feedPage = (length: number) =>
  JSON.stringify({
    total: length,
    data: Array.from({ length }, (_, index) => ({
      ...post(index + 1),
      originalPost: index % 5 === 0 ? post(index + 1000) : null,
    })),
  });

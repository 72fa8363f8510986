export const search = {
  noResults: 'No results found for “{query}”',
  facets: {
    chatRooms: {
      itemSubtitle: 'Chatroom',
      inputPlaceholder: 'Search for Chatrooms to join',
      chipLabel: 'Chatrooms',
    },
    artists: {
      inputPlaceholder: 'Search for an Artist',
      chipLabel: 'Artists',
    },
    music: {
      inputPlaceholder: 'What do you want to listen to?',
      chipLabel: 'Music',
    },
    people: {
      inputPlaceholder: 'Search for a User',
      chipLabel: 'People',
    },
  },
};

export const updateCommunityChatChannel = {
  headerTitle: 'Edit Chatroom',
};

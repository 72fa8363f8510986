export const channel = {
  moderation: {
    timeout60Min: {
      label: 'Timeout 60 min',
      success: '{handle} has been timed out for 60 minutes',
      error: 'Error timing out user',
      alertTitle: 'Timeout user',
      alertDescription: 'Are you sure you want to timeout {handle} for 60 minutes?',
    },
    timeout24h: {
      label: 'Timeout 24h',
      success: '{handle} has been timed out for 24 hours',
      error: 'Error timing out user',
      alertTitle: 'Timeout user',
      alertDescription: 'Are you sure you want to timeout {handle} for 24 hours?',
    },
  },
  header: {
    members: { one: '{count} member', other: '{count} members' },
    editChatroom: 'Edit Chatroom',
    shareLink: 'Share Link',
  },
  left: 'You left {name}',
  removed: 'You were removed from {name}',
  sendDisallowed: {
    muted: 'You can’t write here right now',
    gone: 'You can’t write here anymore',
    joining: {
      title: 'Tuning you in…',
      communityBody:
        "You're joining {name}. Give us a minute to get you set up - chat unlocks the moment you're in",
      artistBody:
        "You're joining {name}. Give us a minute to get you set up - you'll catch every update the moment you're in",
      fallbackName: 'this chat',
      retry: {
        label: 'Check again',
        loading: 'Checking…',
      },
    },
  },
  members: {
    title: 'Members',
    nobody: 'No members yet',
    pendingTitle: 'Pending',
    pendingRequestsTitle: 'Pending requests',
    noPendingRequests: 'No pending member requests',
    acceptButton: 'Accept',
    declineButton: 'Decline',
    actions: {
      leaveChannel: {
        label: 'Leave Chatroom',
        title: 'Leave Chatroom',
        message: "Are you sure you'd like to leave this chat?",
      },
      deleteChannel: {
        title: 'Delete Chatroom',
        message: "Are you sure you'd like to delete this chat?",
      },
      shareChannel: {
        label: 'Share Channel',
        title: 'Join {channelName} Chatroom on OBLUNE',
        description: 'Be part of the community and join now!',
      },
      kickMember: {
        label: 'Kick',
        alertTitle: 'Kick Member',
        alertDescription: 'Are you sure you want to kick {handle} from this chatroom?',
        success: '{handle} has been kicked from the chatroom',
        error: 'Error kicking member',
      },
    },
  },
  systemMessages: {
    userJoined: '={handle} joined the chat',
    chatCreated: 'Chat room created',
    collectableSupported: {
      supported: 'collected',
      by: 'by',
      at: 'Lathmark™ at',
    },
    prompts: {
      youLiked: 'You reacted to their prompt',
      theyLiked: '{name} liked your prompt',
    },
    status: {
      youReacted: 'You reacted to their status',
      theyReacted: '{name} reacted to your status',
    },
    storyReply: {
      youReplied: 'You replied to their story',
      theyReplied: 'Replied to your story',
    },
    sharedArtist: {
      profession: 'Artist',
    },
  },
  error: {
    uploadPhotos: 'Failed to send photos',
    unreadPhotos: 'Some photos can’t be read, and were not sent',
  },
  externalChatWarning: {
    title: 'Keep it on OBLUNE.',
    message: 'Taking conversations off the app limits our ability to keep you protected.',
  },
};

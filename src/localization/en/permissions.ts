export const permissions = {
  alert: {
    title: 'Permission required',
    message: 'You need to grant access to your {type} in order to proceed.',
    grant: 'Grant',
    cancel: 'Cancel',
    notifications: {
      title: 'Turn on Push Notifications to Allow Message Alerts.',
      message: 'Oblune notifies you when someone wants to message you',
    },
  },
};

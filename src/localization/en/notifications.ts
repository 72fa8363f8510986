export const notifications = {
  label: 'Notifications',
};

export const notifications = {
  label: '',
};

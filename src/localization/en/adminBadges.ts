export const adminBadges = {
  mod: '',
};

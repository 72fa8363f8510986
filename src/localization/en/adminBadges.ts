export const adminBadges = {
  mod: 'MOD',
};

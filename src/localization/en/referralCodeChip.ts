export const referralCodeChip = {
  label: 'My referral code',
  copiedToast: 'Referral code copied',
};

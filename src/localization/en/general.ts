export const general = {
  editProfile: {
    title: 'Edit Profile',
  },
  editCity: {
    title: 'City',
  },
};

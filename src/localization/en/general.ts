export const general = {
  editProfile: {
    title: 'Edit Profile',
  },
  editCity: {
    title: 'City',
    missing: 'Choose a city from the list first',
  },
};

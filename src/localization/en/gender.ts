export const gender = {
  gender: 'Gender',
  male: 'Male',
  female: 'Female',
  nonBinary: 'Non-binary',
};

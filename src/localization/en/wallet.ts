export const wallet = {
  title: 'My balance',
  subtitle: 'to collect Lathmarks™',
};

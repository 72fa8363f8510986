export const album = {
  label: 'Album · {artistName}',
  year: 'Album · {year}',
  shareDescription: 'Discover {albumName} by {artistName} on OBLUNE',
  notFound: 'Album not found',
  tracksNotAvailable: 'Tracks are not available in your region',
};

export const library = {
  requestDownloadLink: 'Request Download Link',
  downloadLinkRequested: 'Lossless audio link has been sent to your email',
  errors: {
    playAlbumOffline: 'No tracks to play, check again your connection',
  },
};

import { lazyScreen, type ScreenList } from '../lazyScreen';

const album = () => import('#/screens/collectables/album/AlbumItemScreen');
const wall = () => import('#/screens/collectables/wall/EditGridScreen');
const addToWall = () => import('#/screens/collectables/wall/AddToGridScreen');
const replaceOnWall = () => import('#/screens/collectables/wall/ReplaceGridItemScreen');
const collection = () => import('#/screens/collectables/collection/CollectionScreen');
const albums = () => import('#/screens/collectables/collection/AlbumsScreen');
const tracks = () => import('#/screens/collectables/collection/TracksScreen');
const supporters = () => import('#/screens/collectables/collection/SupportersScreens');
const featuredIn = () => import('#/screens/collectables/collection/FeaturedInScreen');

export const collectablesScreens: ScreenList = {
  AlbumItem: lazyScreen(album, 'AlbumItemScreen'),
  EditGrid: lazyScreen(wall, 'EditGridScreen'),
  AddToGrid: lazyScreen(addToWall, 'AddToGridScreen'),
  ReplaceGridItem: lazyScreen(replaceOnWall, 'ReplaceGridItemScreen'),
  Collection: lazyScreen(collection, 'CollectionScreen'),
  ProfileAlbums: lazyScreen(albums, 'AlbumsScreen'),
  ProfileTracks: lazyScreen(tracks, 'TracksScreen'),
  Supporters: lazyScreen(supporters, 'SupportersScreen'),
  Collectors: lazyScreen(supporters, 'Collectors'),
  FeaturedIn: lazyScreen(featuredIn, 'FeaturedInScreen'),
};

import { setVideoCacheSizeAsync } from 'expo-video';

const MOST_CACHED = 200 * 1024 * 1024;

/** Android would keep up to 1 GB of videos. It takes another size only while there is no player, as at the start. */
export const limitVideoCache = () => void setVideoCacheSizeAsync(MOST_CACHED).catch(() => {});

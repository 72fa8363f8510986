/** A value that animations read away from the script's thread. */
export { makeMutable as createSharedValue } from 'react-native-reanimated';

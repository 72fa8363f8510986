export { setAudioMode } from './audioMode';
export { createQueuePlayer } from './createQueuePlayer';
export { createSound } from './createSound';
export { holdAudio } from './holdAudio';
export { debounce, runLater } from './runLater';
export type * from './types';

/** Whether something is in the player, and the chip that shows it above the tab bar. */
export { useIsPlayerActive as useIsMiniPlayerShown } from '#/hooks/player/useAudioPlayerState';
export { DynamicAvatar as MiniPlayer } from '#/components/player/DynamicAvatar';

import { IconButton } from '#/components/icons/IconButton';
import { HEADER_HEIGHT } from '#/theme/layout';

export const PlayerCloseButton = ({ onPress }: { onPress(): void }) => (
  <IconButton icon="backArrowDown" accessibilityLabel="Close" size={HEADER_HEIGHT} onPress={onPress} />
);

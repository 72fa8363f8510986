import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';

/** The floating button of forms. Lists under it keep this much room free. */
export const ANIMATED_BUTTON_HEIGHT = 44;
export const ANIMATED_BUTTON_WIDTH = 103;
export const ANIMATED_BUTTON_BOTTOM_SPACING = 24;

/** The room below the button at a screen's foot. */
export const useFootPadding = () => useVerticalInsets().bottom + ANIMATED_BUTTON_BOTTOM_SPACING;

/** What a page leaves free for that button, and a gap above it. */
export const useButtonRoom = () => useFootPadding() + ANIMATED_BUTTON_HEIGHT + 16;

/** The preview's sections in their order. */
export const PlayerBottomSheetSections = [
  'Header',
  'Statistics',
  'Reviews',
  'Rating',
  'Collectors',
  'FeaturedIn',
  'Credits',
  'Footer',
] as const;

export type PlayerBottomSheetSection = (typeof PlayerBottomSheetSections)[number];

/** HTTP's words for too slow, too early, too many: asked again, the same may be granted. */
export const PASSING_STATUSES = [408, 425, 429];

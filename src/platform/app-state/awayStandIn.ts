import { createSubject } from '#/platform/observable';

/**
 * Whether the browser pretends that another app is in front: for the phone's settings, a notification, or a
 * walk.
 */
export const away = createSubject(false);

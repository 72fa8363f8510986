import { createSubject } from '#/platform/observable';

/** Whether the browser plays that another app is in front: the phone's settings, a notification, a walk's wish. */
export const away = createSubject(false);

/** Stands for a room without a picture. */
export const CHANNEL_PLACEHOLDER: number = require('#/assets/images/app_beta.webp');

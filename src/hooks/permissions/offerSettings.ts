import { getTranslation } from '#/localization/translator';
import { alert } from '#/platform/dialogs';
import { links } from '#/platform/links';

interface Offer {
  title?: string;
  message: string;
  cancelLabel?: string;
  settingsLabel?: string;
}

/** Says which permission is missing, and leads to the system's settings, where it can still be given. */
export async function offerSettings({
  title = getTranslation('permissions.alert.title'),
  message,
  cancelLabel = getTranslation('common.cancel'),
  settingsLabel = 'OK',
}: Offer) {
  const pressed = await alert({
    title,
    message,
    buttons: [{ text: cancelLabel, style: 'cancel' }, { text: settingsLabel }],
  });
  if (pressed === 1) void links.openSettings();
}

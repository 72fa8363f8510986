import { getTranslation } from '#/localization/translator';
import { links } from '#/platform/links';
import { confirm } from '#/services/dialogs/confirm';

interface Offer {
  title?: string;
  message: string;
  cancelLabel?: string;
  settingsLabel?: string;
}

/** Says which permission is missing, and leads to the system's settings, where it can still be granted. */
export async function offerSettings({
  title = getTranslation('permissions.alert.title'),
  message,
  cancelLabel = getTranslation('common.cancel'),
  settingsLabel = 'OK',
}: Offer) {
  const action = { text: settingsLabel };
  if (await confirm({ title, message, action, cancelLabel })) void links.openSettings();
}

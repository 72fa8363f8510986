import { getTranslation } from '#/localization/translator';
import { links } from '#/platform/links';
import { confirm } from '#/services/dialogs/confirm';

interface Offer {
  message: string;
  cancelLabel?: string;
  settingsLabel?: string;
}

/** Says which permission is missing, and leads to the system's settings, where it can still be granted. */
export async function offerSettings({ settingsLabel = 'OK', ...offer }: Offer) {
  const title = getTranslation('permissions.alert.title');
  if (await confirm({ title, action: { text: settingsLabel }, ...offer })) void links.openSettings();
}

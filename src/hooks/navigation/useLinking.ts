import { getTranslation } from '#/localization/translator';
import { alert } from '#/platform/dialogs';
import { links } from '#/platform/links';

export const sayLinkIsInvalid = () =>
  alert({
    title: getTranslation('common.errors.sorry'),
    message: getTranslation('common.errors.linkNoLongerValid'),
  });

async function open(link: string, onError?: (error: unknown) => void) {
  try {
    if (!(await links.canOpen(link))) throw new Error(getTranslation('common.errors.notValidLink'));
    await links.open(link);
  } catch (error) {
    if (onError) onError(error);
    else void sayLinkIsInvalid();
  }
}

/** Opens a link in whichever app handles it, and says so when none does. */
export const useLinking = () => open;

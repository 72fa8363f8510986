import { getTranslation } from '#/localization/translator';
import { alert, type DialogButton } from '#/platform/dialogs';

interface Question {
  title: string;
  message?: string;
  /** The confirming button; given as a string, it is marked as destructive. */
  action: string | DialogButton;
  cancelLabel?: string;
}

/** Asks before something is done. The system's back means no. */
export async function confirm({
  title,
  message,
  action,
  cancelLabel = getTranslation('common.cancel'),
}: Question) {
  const doIt: DialogButton = typeof action === 'string' ? { text: action, style: 'destructive' } : action;
  return (await alert({ title, message, buttons: [{ text: cancelLabel, style: 'cancel' }, doIt] })) === 1;
}

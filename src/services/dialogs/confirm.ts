import { getTranslation } from '#/localization/translator';
import { alert, type DialogButton } from '#/platform/dialogs';

interface Question {
  title: string;
  message?: string;
  /** The confirming button; given as a string, it is marked as destructive. */
  action: string | DialogButton;
  cancelLabel?: string;
  /** The answer that stands out is to leave it. */
  isCancelPreferred?: boolean;
}

/** Asks before something is done. The system's back means no. */
export async function confirm({
  title,
  message,
  action,
  cancelLabel = getTranslation('common.cancel'),
  isCancelPreferred,
}: Question) {
  const doIt: DialogButton = typeof action === 'string' ? { text: action, style: 'destructive' } : action;
  const leaveIt: DialogButton = { text: cancelLabel, style: 'cancel', isPreferred: isCancelPreferred };
  return (await alert({ title, message, buttons: [leaveIt, doIt] })) === 1;
}

import { useSyncExternalStore } from 'react';

import { laterPart } from '#/platform/loading/laterPart';
import { currentDialog } from './dialogQueue';

const AlertDialog = laterPart(() => import('./AlertDialog'));
const PromptDialog = laterPart(() => import('./PromptDialog'));
const ActionSheetDialog = laterPart(() => import('./ActionSheetDialog'));
const DateDialog = laterPart(() => import('#/platform/date-picker/DateDialog'));

/** Draws the dialog whose turn it is, above everything else. The app has one, outside all screens. */
export function DialogHost() {
  const request = useSyncExternalStore(currentDialog.subscribe, currentDialog.current);
  switch (request?.kind) {
    case 'alert':
      return <AlertDialog key={request.id} request={request} />;
    case 'prompt':
      return <PromptDialog key={request.id} request={request} />;
    case 'actionSheet':
      return <ActionSheetDialog key={request.id} request={request} />;
    case 'date':
      return <DateDialog key={request.id} request={request} />;
    default:
      return null;
  }
}

import { useSyncExternalStore } from 'react';

import { DateDialog } from '#/platform/date-picker/DateDialog';
import { ActionSheetDialog } from './ActionSheetDialog';
import { AlertDialog } from './AlertDialog';
import { currentDialog } from './dialogQueue';
import { PromptDialog } from './PromptDialog';

/** Draws the dialog whose turn it is, above everything else. One stands in the app, outside all screens. */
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

import { useEffect } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { navigateToFeedback } from '#/hooks/feedback/useNavigateToFeedback';
import { getTranslation } from '#/localization/translator';
import { openFromOutside } from '#/navigation/openFromOutside';
import { openOverTabs } from '#/navigation/openOverTabs';
import { dismissDialogs } from '#/platform/dialogs/dialogQueue';
import { shortcuts } from '#/platform/shortcuts';
import { currentStart } from '#/platform/startLink';
import { showErrorToast } from '#/services/toast/systemToasts';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';

/** What the entries do that a long press on the app's icon offers. */
const SHORTCUTS: Record<string, () => void> = {
  'submit-feedback': () => navigateToFeedback('quick_actions'),
  'notification-preferences': () => openOverTabs('SettingsNotifications'),
};

function run(id: string) {
  const open = Object.hasOwn(SHORTCUTS, id) ? SHORTCUTS[id] : undefined;
  if (!open) LoggerService.warn('[Shortcuts] There is no such entry', { id });
  else if (AppAtomStore.get(ActiveProfileIdAtom) === undefined) {
    showErrorToast(getTranslation('userFeedback.authError'));
  } else {
    // A question would lie over what opens.
    void dismissDialogs().then(() => openFromOutside(open));
  }
}

let lastRead = 0;

/** Needs the screens, so it runs beside them. */
export function useQuickActionsEffect() {
  useEffect(() => {
    if (lastRead !== currentStart()) {
      lastRead = currentStart();
      void shortcuts.getInitial().then((id) => id && run(id));
    }
    return shortcuts.onPress(run);
  }, []);
}

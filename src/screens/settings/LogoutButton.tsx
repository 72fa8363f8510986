import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import type { TranslationKey } from '#/localization/translator';
// With it the question comes along, so that it can be asked without a connection.
import '#/platform/dialogs/AlertDialog';
import { areChangesMade } from '#/services/changes/change';
import { keptOf, type LostKind } from '#/services/changes/kept';
import { areMessagesSent } from '#/services/chats/waitingRoom';
import { confirm } from '#/services/dialogs/confirm';

/** How long what was just changed may take to be saved. */
const PATIENCE_MS = 5000;

const CHANGES = 'settings.logout.unsent.changes';
const LOSSES: Record<LostKind, TranslationKey> = {
  post: 'settings.logout.unsent.post',
  'notification-preferences': CHANGES,
};

/** What a log-out would delete now. */
async function findLosses() {
  const [areSaved, areSent] = await Promise.all([areChangesMade(PATIENCE_MS), areMessagesSent(PATIENCE_MS)]);
  const kinds = (Object.keys(LOSSES) as LostKind[]).filter((kind) => keptOf(kind).length > 0);
  const losses = new Set(kinds.map((kind) => LOSSES[kind]));
  if (!areSent) losses.add('settings.logout.unsent.messages');
  if (!areSaved) losses.add(CHANGES);
  return [...losses];
}

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const { isBusy, run } = useBusy();

  const leave = async () => {
    const losses = await findLosses();
    const question = {
      title: t('settings.logout.unsent.title'),
      message: t('settings.logout.unsent.message', { losses: losses.map((loss) => t(loss)).join('\n') }),
      action: t('settings.logout.label'),
    };
    if (losses.length > 0 && !(await confirm(question))) return;
    await signOut({ losesUnsent: true });
  };

  return (
    <ObluneMonoButton
      size="large"
      colorVariant="secondary"
      label={t('settings.logout.label')}
      isLoading={isBusy}
      onPress={() => void run(leave)}
    />
  );
}

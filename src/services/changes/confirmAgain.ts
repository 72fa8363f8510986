import { getTranslation } from '#/localization/translator';
import { confirm } from '#/services/dialogs/confirm';

/** Asks whoever wants something again that may have been made: resolves to whether to make it. */
export const confirmAgain = ({ isPaid = false } = {}) =>
  confirm({
    title: getTranslation('common.again.question'),
    message: getTranslation(isPaid ? 'common.again.mayHavePaid' : 'common.again.mayHaveWorked'),
    action: { text: getTranslation('common.tryAgain') },
  });

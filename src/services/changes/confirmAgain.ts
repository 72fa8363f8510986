import { getTranslation } from '#/localization/translator';
import { confirm } from '#/services/dialogs/confirm';

/** Asks whoever wants something again that may have been made: resolves to whether to make it. */
export const confirmAgain = () =>
  confirm({
    title: getTranslation('common.again.question'),
    message: getTranslation('common.again.mayHaveWorked'),
    action: { text: getTranslation('common.tryAgain') },
  });

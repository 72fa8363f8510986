import { openServerNavigation } from '#/navigation/openServerNavigation';
import type { ServerNavigation } from '#/navigation/transformServerNavigation';
import { whenTabsOpen } from '#/navigation/whenTabsOpen';

const operations = {
  /** Opens the screen that the server names, once there are tabs to open it in. */
  navigate: (target: ServerNavigation) => whenTabsOpen(() => openServerNavigation(target)),
};

export const useServerLeadNavigation = () => operations;

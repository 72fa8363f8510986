import { ExperimentFlag, ExperimentVariant, useExperiment } from '#/hooks/experiments/useExperiment';

const PLACEHOLDER = '{link}';

/** The words of an invitation with its link; without words the link alone. */
export function writeInvitation(copy: string, link: string) {
  if (!copy) return link;
  // A function, because a link may contain what a replacement string would treat as a pattern.
  return copy.includes(PLACEHOLDER) ? copy.replace(PLACEHOLDER, () => link) : `${copy} ${link}`;
}

/** An experiment decides with which words people are invited. */
export function useInviteLinkCopyVariant() {
  const { variant, isReady } = useExperiment();
  const { payload } = variant(ExperimentFlag.InviteLinkCopy, ExperimentVariant.Control);
  const { copy } = (payload ?? {}) as { copy?: unknown };
  const words = isReady && typeof copy === 'string' ? copy : '';
  return { buildInviteShareText: (link: string) => writeInvitation(words, link) };
}

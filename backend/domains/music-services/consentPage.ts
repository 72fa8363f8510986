import { escapeHtml, hiddenFields, servicePage, type Query } from '../../core/pages';

/** How the person can answer. What doesn't let Oblune in is the error that the service gives. */
const ANSWERS = { allow: 'Allow', 'allow-briefly': 'Allow for one hour', access_denied: 'Refuse' };

interface Consent {
  service: string;
  asksFor: string;
  query: Query;
  /** Further ways in which the service can answer, by the error that it gives. */
  errors: Record<string, string>;
}

export function consentPage({ service, asksFor, query, errors }: Consent) {
  const buttons = Object.entries({ ...ANSWERS, ...errors }).map(
    ([answer, label], place) =>
      `<button ${place === 0 ? 'class="main"' : ''} name="answer" value="${answer}">${escapeHtml(label)}</button>`,
  );
  return servicePage(
    `Connect ${service}`,
    `<form>
  <h1>Connect ${service} to Oblune?</h1>
  <p>Oblune will see ${asksFor}. This page plays ${service} for the local backend.</p>
  ${hiddenFields(query)}${buttons.join('')}
  <button class="quiet" type="button" onclick="window.close()">Cancel</button>
</form>`,
  );
}

const HOUR = 3_600_000;

/** How long the person lets Oblune in: undefined for ever, null for not at all. */
export function permissionOf(answer: string, now: Date): number | undefined | null {
  if (answer === 'allow') return undefined;
  return answer === 'allow-briefly' ? now.getTime() + HOUR : null;
}

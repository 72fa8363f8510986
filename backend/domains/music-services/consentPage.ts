import { Refusal } from '../../core/rest';

/** Back into the app, on the phone or in a browser on this machine. */
const RETURN_ADDRESS = /^(oblune:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/;

const STYLE = `
  body { margin: 0; padding: 48px 24px; background: #1a1a1d; color: #f3f3f3; font: 16px/1.4 system-ui, sans-serif }
  form, main { display: grid; gap: 12px; max-width: 360px; margin: 0 auto }
  h1 { margin: 0; font-size: 24px }
  p { margin: 0 0 12px; color: #a6a6ab }
  button { padding: 14px 16px; border: 0; border-radius: 16px; background: #2f2f32; color: inherit; font: inherit }
  button:hover { background: #3a3a3e }
  .main { background: #4257ff; font-weight: 700 }
  .quiet { background: none }
  :focus-visible { outline: 2px solid #8fa0ff; outline-offset: 2px }`;

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

export const htmlPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
${content}
</html>`;

export type Query = Partial<Record<string, string>>;

/** How the person answers, by what stands on the button. */
const ANSWERS = { allow: 'Allow', 'allow-briefly': 'Allow for one hour', refuse: 'Refuse' };

interface Consent {
  service: string;
  asksFor: string;
  query: Query;
  /** Further ways in which the service can answer, by the error that it gives. */
  errors: Record<string, string>;
}

/** Asks whether Oblune may read what the person listens to. */
export function consentPage({ service, asksFor, query, errors }: Consent) {
  const request = Object.entries(query).map(
    ([name, value]) =>
      `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(String(value))}">`,
  );
  const buttons = Object.entries({ ...ANSWERS, ...errors }).map(
    ([answer, label], place) =>
      `<button ${place === 0 ? 'class="main"' : ''} name="answer" value="${answer}">${escapeHtml(label)}</button>`,
  );
  return htmlPage(
    `Connect ${service}`,
    `<form>
  <h1>Connect ${service} to Oblune?</h1>
  <p>Oblune will see ${asksFor}. This page plays ${service} for the local backend.</p>
  ${[...request, ...buttons].join('\n  ')}
  <button class="quiet" type="button" onclick="window.close()">Cancel</button>
</form>`,
  );
}

const HOUR = 3_600_000;

/** Until when the person lets Oblune in: undefined for always, null when they don't. */
export function permissionOf(answer: string, now: Date): number | undefined | null {
  if (answer === 'allow') return undefined;
  return answer === 'allow-briefly' ? now.getTime() + HOUR : null;
}

/** Where the answer goes; only back into the app. */
export function returnAddressOf({ redirect_uri: address = '' }: Query) {
  if (!RETURN_ADDRESS.test(address)) throw new Refusal(400, 'INVALID_REQUEST');
  return address;
}

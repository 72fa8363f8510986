import { Refusal } from './rest';

const STYLE = `
  body { margin: 0; padding: 48px 24px; background: #1a1a1d; color: #f3f3f3; font: 16px/1.4 system-ui, sans-serif }
  form, main { display: grid; gap: 12px; max-width: 360px; margin: 0 auto 24px }
  h1 { margin: 0; font-size: 24px }
  p { margin: 0 0 12px; color: #a6a6ab }
  button, input { padding: 14px 16px; border: 0; border-radius: 16px; background: #2f2f32; color: inherit; font: inherit }
  button:hover { background: #3a3a3e }
  small { display: block; color: #a6a6ab }
  .person { text-align: left }
  .main { background: #4257ff; font-weight: 700 }
  .quiet { background: none }
  :focus-visible { outline: 2px solid #8fa0ff; outline-offset: 2px }`;

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** A page of one of the outside services that this backend plays. */
export const servicePage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${STYLE}</style>
${content}
</html>`;

export type Query = Partial<Record<string, string>>;

/** Sends what the app asked for along with the person's answer. */
export const hiddenFields = (query: Query) =>
  Object.entries(query)
    .map(
      ([name, value]) =>
        `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(String(value))}">`,
    )
    .join('');

/** Leads back into the app, on the phone or in a browser on this machine. */
const RETURN_ADDRESS = /^(oblune:\/\/|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/;

/** Where the answer goes; only back into the app. */
export function returnAddressOf({ redirect_uri: address = '' }: Query) {
  if (!RETURN_ADDRESS.test(address)) throw new Refusal(400, 'INVALID_REQUEST');
  return address;
}

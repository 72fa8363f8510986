import { readFileSync } from 'node:fs';

import { escapeHtml } from '../../core/pages';

interface Page {
  title: string;
  sections: [heading: string, text: string][];
}

/** Short stand-ins for the product's real pages. */
const PAGES: Record<string, Page> = {
  terms: {
    title: 'Terms & Conditions',
    sections: [
      ['Who may join', 'Oblune is for people who like music. You have to be old enough to open an account.'],
      ['What you share', 'What you post stays yours. You let us show it to the people you share it with.'],
      [
        'How we treat each other',
        'No harassment, no spam, no stolen music. Who breaks this loses the account.',
      ],
      ['Credits', 'Credits buy things inside Oblune. They can’t be turned back into money.'],
    ],
  },
  privacy: {
    title: 'Privacy Policy',
    sections: [
      ['What we keep', 'Your profile, what you listen to here, and what you write to others.'],
      ['What we do with it', 'We find music and people for you. We sell none of it.'],
      ['What you can do', 'Ask for a copy at any time, or delete your account in the settings.'],
    ],
  },
};

const FACES: Record<string, string> = { regular: '400Regular', bold: '700Bold' };

/** The app's own typeface, which a page in the app can't reach otherwise. */
export function legalFont(name: string) {
  const face = Object.hasOwn(FACES, name) ? FACES[name] : undefined;
  const path = `@expo-google-fonts/bricolage-grotesque/${face}/BricolageGrotesque_${face}.ttf`;
  return face ? readFileSync(require.resolve(path)) : null;
}

const STYLE = `
  @font-face { font-family: Oblune; font-weight: 400; src: url(/legal/fonts/regular) }
  @font-face { font-family: Oblune; font-weight: 700; src: url(/legal/fonts/bold) }
  html { scrollbar-width: none }
  body { margin: 0; padding: 16px 16px 40px; background: #18181B; color: #F3F3F3; font: 14px/1.45 Oblune, sans-serif }
  h2 { margin: 0 0 4px; font-size: 16px; line-height: 1.2; letter-spacing: -0.1px }
  p { margin: 0 0 24px; color: rgba(255, 255, 255, 0.8); text-wrap: pretty }`;

export function legalPage(name: string) {
  const page = Object.hasOwn(PAGES, name) ? PAGES[name] : undefined;
  if (!page) return null;
  const sections = page.sections.map(
    ([heading, text]) => `<h2>${escapeHtml(heading)}</h2><p>${escapeHtml(text)}</p>`,
  );
  // The app shows the title above the page.
  return `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escapeHtml(page.title)}</title><style>${STYLE}</style>
${sections.join('')}</html>`;
}

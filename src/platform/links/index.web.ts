import { alert } from '#/platform/dialogs';
import { createListeners } from '#/platform/observable';
import { takeStartParameter } from '#/platform/startParameter';
import { showSystemToast } from '#/platform/system-toast';
import { testBridge } from '#/platform/test-bridge';
import { isSafeLink } from './isSafeLink';
import { showSettingsPage } from './settingsPage';
import type { Links, Mail, MailResult } from './types';

const OWN_SCHEME = 'oblune:';

/** The apps that count as installed, by the URL schemes that they handle. */
let installed = [
  'whatsapp',
  'instagram',
  'instagram-stories',
  'facebook-stories',
  'snapchat',
  'twitter',
  'sms',
  'tel',
];

const arrivals = createListeners<string>();
const opened: string[] = [];

testBridge.expose('openLink', arrivals.tell);
testBridge.expose('openedLinks', () => opened);
testBridge.expose('setInstalledApps', (schemes: string[]) => {
  installed = schemes;
});

async function composeMail({ recipients = [], subject = '', body = '' }: Mail): Promise<MailResult> {
  const choice = await alert({
    title: 'New e-mail',
    message: [`To: ${recipients.join(', ')}`, `Subject: ${subject}`, body].filter(Boolean).join('\n'),
    buttons: [{ text: 'Send' }, { text: 'Cancel', style: 'cancel' }],
  });
  return choice === 0 ? 'sent' : 'cancelled';
}

function readMail({ pathname, searchParams }: URL): Mail {
  return {
    recipients: decodeURIComponent(pathname).split(',').filter(Boolean),
    subject: searchParams.get('subject') ?? undefined,
    body: searchParams.get('body') ?? undefined,
  };
}

const initialLink = takeStartParameter('link');

export const links: Links = {
  async canOpen(url) {
    if (!isSafeLink(url)) return false;
    const { protocol } = new URL(url);
    return (
      ['https:', 'http:', 'mailto:', OWN_SCHEME].includes(protocol) ||
      installed.includes(protocol.slice(0, -1))
    );
  },
  async open(url) {
    if (!(await links.canOpen(url))) throw new Error('No app can open this link');
    opened.push(url);
    const address = new URL(url);
    if (address.protocol === OWN_SCHEME) arrivals.tell(url);
    else if (address.protocol === 'mailto:') void composeMail(readMail(address));
    else if (address.protocol.startsWith('http')) globalThis.open(url, '_blank', 'noopener,noreferrer');
    else showSystemToast(`Opens in another app: ${address.protocol.slice(0, -1)}`, { duration: 'short' });
  },
  openSettings: showSettingsPage,
  composeMail,
  getInitial: async () => initialLink,
  onOpen: arrivals.add,
};

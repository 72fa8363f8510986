import { ServiceSettings } from '#/core/settings/buildConstants';
import { sayLinkIsInvalid, useLinking } from '#/hooks/navigation/useLinking';
import { useUserSettings } from '#/hooks/user/useUser';
import { links } from '#/platform/links';

interface MailOptions {
  subject?: string;
}

/** The ways to the support team. */
export function useContactUs() {
  const { supportEmail, whatsAppNumber } = useUserSettings();
  const open = useLinking();

  return {
    async openEmail({ subject }: MailOptions = {}) {
      try {
        // Somebody who is locked out has no user settings.
        await links.composeMail({ recipients: [supportEmail || ServiceSettings.supportEmail], subject });
      } catch {
        void sayLinkIsInvalid();
      }
    },
    openWhatsApp: () => open(whatsAppNumber && `https://wa.me/${whatsAppNumber.replace(/\D/g, '')}`),
  };
}

import { Placeholder } from '#/components/placeholders/Placeholder';

interface BlockedAccountsEmptyProps {
  icon: string;
  title: string;
  description: string;
}

export const BlockedAccountsEmpty = ({ icon, title, description }: BlockedAccountsEmptyProps) => (
  <Placeholder emoji={icon} title={title} subtitle={description} />
);

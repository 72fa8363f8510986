import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { CoverPanel } from './CoverPanel';

interface Props {
  retry(): unknown;
}

/** Stands for a personal profile that could not be loaded. */
export const ProfileErrorLayout = ({ retry }: Props) => (
  <CoverPanel>
    <ErrorPlaceholder onRetry={retry} />
  </CoverPanel>
);

export const ArtistProfileErrorLayout = ({ retry }: Props) => (
  <CoverPanel isArtist>
    <ErrorPlaceholder onRetry={retry} />
  </CoverPanel>
);

/** There is no such profile, or not any more. */
export function ProfileGoneLayout() {
  const { t } = useLocalization();
  return (
    <CoverPanel>
      <Placeholder glyph="tabActivity" title={t('badge.unavailable')} />
    </CoverPanel>
  );
}

import { StyleSheet, View } from 'react-native';

import { InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { Color } from '#/theme/Color';
import type { LocationFilter } from '#/transformers/home/homeFilters';
import { Section } from './Section';

interface Props {
  location?: LocationFilter;
  changeLocation(location: LocationFilter | undefined): void;
}

/** People who have invited enough friends may limit the search to one country. */
export function LocationFilterSection({ location, changeLocation }: Props) {
  const { t } = useLocalization();
  const { met, isLoading } = useInviteFriendsGate(InviteFriendsGateContext.LocationFiltering);

  const renderRow = () => {
    if (met) return <CountryRow location={location} changeLocation={changeLocation} />;
    // Nobody is told to invite friends before it is known that they have to.
    if (isLoading) return <WaitingRow country={location?.country} />;
    return <LockedRow />;
  };
  return <Section title={t('home.filter.location.title')}>{renderRow()}</Section>;
}

const WaitingRow = ({ country }: { country?: string }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Country name={country} />
    </View>
  </View>
);

function CountryRow({ location, changeLocation }: Props) {
  const { t } = useLocalization();
  const openPicker = () =>
    openOverTabs('CountrySelect', {
      defaultCountry: location?.country,
      onSelect: (country, countryCode) =>
        changeLocation(country && countryCode ? { country, countryCode } : undefined),
    });
  return (
    <View style={styles.row}>
      <PressableOpacity haptic="selection" onPress={openPicker} style={styles.texts}>
        <Country name={location?.country} />
      </PressableOpacity>
      {location && (
        <IconFontButton
          icon="close"
          size={16}
          haptic="selection"
          accessibilityLabel={`${t('common.remove')} ${location.country}`}
          onPress={() => changeLocation(undefined)}
        />
      )}
    </View>
  );
}

function LockedRow() {
  const { t } = useLocalization();
  const context = InviteFriendsGateContext.LocationFiltering;
  const { met, missingInvites, refetch } = useInviteFriendsGate(context);

  const invite = () => {
    Analytics.trackEvent(AnalyticsEvent.FILTER_LOCATION_NEAR_YOU_CLICKED, { is_gate_met: met });
    openOverTabs('InviteFriendsSheet', {
      context,
      header: {
        variant: 'default',
        icon: '📍',
        title: t('home.filter.location.inviteSheet.title'),
        subtitle: t('inviteFriendsSheet.unlockSubtitle', { count: missingInvites }),
      },
      onSuccess: () => refetch(),
      onDismiss: () => refetch(),
    });
  };
  return (
    <View style={styles.row}>
      <PressableOpacity haptic="selection" onPress={invite} style={styles.texts}>
        <Country />
      </PressableOpacity>
      <ObluneMonoButton
        size="small"
        haptic="selection"
        label={t('home.filter.location.nearYou')}
        onPress={invite}
      />
    </View>
  );
}

function Country({ name }: { name?: string }) {
  const { t } = useLocalization();
  return (
    <>
      <OBText variant="12RegularParagraph" color={Color.WHITE_60}>
        {t('home.filter.location.label')}
      </OBText>
      <OBText variant="14BoldParagraph" numberOfLines={1}>
        {name ?? t('home.filter.location.global')}
      </OBText>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  texts: { flex: 1, gap: 4, paddingVertical: 10 },
});

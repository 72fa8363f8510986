import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { Loaded } from '#/components/placeholders/Loaded';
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

const context = InviteFriendsGateContext.LocationFiltering;

interface Props {
  location?: LocationFilter;
  changeLocation(location: LocationFilter | undefined): void;
}

/** People who have invited enough friends may limit the search to one country. */
export function LocationFilterSection(props: Props) {
  const { t } = useLocalization();
  const gate = useInviteFriendsGate(context);
  return (
    <Section title={t('home.filter.location.title')}>
      <Loaded of={gate} waiting={<CountryRow {...props} disabled />} empty={null} size="section">
        {() => (gate.met ? <CountryRow {...props} /> : <LockedRow gate={gate} />)}
      </Loaded>
    </Section>
  );
}

function CountryRow({ location, changeLocation, disabled }: Props & { disabled?: boolean }) {
  const { t } = useLocalization();
  const openPicker = () =>
    openOverTabs('CountrySelect', {
      defaultCountry: location?.country,
      onSelect: (country, countryCode) =>
        changeLocation(country && countryCode ? { country, countryCode } : undefined),
    });
  return (
    <Row country={location?.country} disabled={disabled} onPress={openPicker}>
      {location && !disabled && (
        <IconFontButton
          icon="close"
          size={16}
          haptic="selection"
          accessibilityLabel={`${t('common.remove')} ${location.country}`}
          onPress={() => changeLocation(undefined)}
        />
      )}
    </Row>
  );
}

function LockedRow({ gate }: { gate: ReturnType<typeof useInviteFriendsGate> }) {
  const { t } = useLocalization();
  const { met, missingInvites, refetch } = gate;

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
    <Row onPress={invite}>
      <ObluneMonoButton
        size="small"
        haptic="selection"
        label={t('home.filter.location.nearYou')}
        onPress={invite}
      />
    </Row>
  );
}

interface RowProps extends PropsWithChildren {
  country?: string;
  disabled?: boolean;
  onPress(): void;
}

function Row({ country, disabled, onPress, children }: RowProps) {
  const { t } = useLocalization();
  return (
    <View style={styles.row}>
      <PressableOpacity haptic="selection" disabled={disabled} onPress={onPress} style={styles.texts}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_60}>
          {t('home.filter.location.label')}
        </OBText>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {country ?? t('home.filter.location.global')}
        </OBText>
      </PressableOpacity>
      {children}
    </View>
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

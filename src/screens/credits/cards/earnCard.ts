import { StyleSheet } from 'react-native';

import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';

export const EARN_CREDITS_LARGE_IMAGE_SIZE = calculateScaledSize(388);

export const trackCard = (state: 'in_progress' | 'tasks_completed' | 'lathmark_collected') =>
  Analytics.trackEvent(AnalyticsEvent.EARN_CREDITS_TOP_CARD_CLICKED, { earn_card_state: state });

export const earnCardStyles = StyleSheet.create({
  card: {
    width: '100%',
    height: EARN_CREDITS_LARGE_IMAGE_SIZE,
    overflow: 'hidden',
    borderRadius: 20,
    borderCurve: 'continuous',
  },
});

import { LoggerService } from '#/core/logger/LoggerService';
import { AppConstants } from '#/core/settings/AppConstants';
import { MediumRectangle } from '#/platform/ads';
import { Color } from '#/theme/Color';
import { createAdReports } from './trackAd';

interface Props {
  preloadedMRecId?: string;
  updateStatusMRecLoadFailed(): void;
}

const reports = createAdReports('MREC', {
  loaded: 'MREC ad loaded:',
  clicked: 'MREC ad clicked',
  paid: 'MREC ad revenue paid:',
});

export function MREC({ preloadedMRecId, updateStatusMRecLoadFailed }: Props) {
  const fail = (text: string) => (error: unknown) => {
    LoggerService.debug(text, { error });
    updateStatusMRecLoadFailed();
  };
  return (
    <MediumRectangle
      adUnitId={AppConstants.appLovinMRECAdUnitId}
      adViewId={preloadedMRecId}
      onAdLoaded={reports.loaded}
      onAdLoadFailed={(error) => {
        reports.failed();
        fail('MREC ad failed to load:')(error);
      }}
      onAdDisplayFailed={fail('MREC ad display failed:')}
      onAdClicked={reports.clicked}
      onAdExpanded={(ad) => LoggerService.debug('MREC ad expanded', { ad })}
      onAdCollapsed={(ad) => LoggerService.debug('MREC ad collapsed', { ad })}
      onAdRevenuePaid={reports.paid}
      style={{ width: 300, height: 250, backgroundColor: Color.BLACK_81_SOLID }}
    />
  );
}

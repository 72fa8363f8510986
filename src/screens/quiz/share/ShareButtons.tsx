import type { LinearGradientProps } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';

import { useLocalization } from '#/hooks/localization/useLocalization';
import { withFeatureFlag } from '#/hooks/remote-config/withFeatureFlag';
import { useShareAvailability, type ShareAvailability } from '#/hooks/sharing/useShareAvailability';
import { Color } from '#/theme/Color';
import { ShareButton } from './ShareButton';

interface Props {
  quizSubjectKey?: string;
  onPress(): void;
  isLoading?: boolean;
}

const INSTAGRAM: LinearGradientProps = {
  colors: ['#CD00CD', '#E73A5A', '#FEB019'],
  locations: [0, 0.4, 1],
  start: { x: 1, y: 0 },
  end: { x: 0, y: 1 },
};

interface Way {
  name: 'instagramStories' | 'instagramDM' | 'snapchat' | 'general';
  /** The name in analytics. */
  channel?: string;
  /** Without this app there is no button. */
  app?: keyof ShareAvailability;
  look: Pick<
    ComponentProps<typeof ShareButton>,
    'iconName' | 'iconColor' | 'backgroundColor' | 'linearGradientProps'
  >;
}

const createShareButton = ({ name, channel = name, app, look }: Way) =>
  function WayToShare({ quizSubjectKey, ...button }: Props) {
    const { t } = useLocalization();
    const { availability } = useShareAvailability();
    if (app && !availability[app]) return null;
    return (
      <ShareButton
        {...button}
        {...look}
        label={t(`musicQuiz.share.shareButton.${name}`)}
        analytics={{ share_channel: channel, quiz_subject_key: quizSubjectKey }}
      />
    );
  };

export const InstagramStoriesShareButton = createShareButton({
  name: 'instagramStories',
  app: 'stories',
  look: { iconName: 'instagram', linearGradientProps: INSTAGRAM },
});

export const InstagramDMShareButton = createShareButton({
  name: 'instagramDM',
  app: 'instagram',
  look: { iconName: 'instagramDM', linearGradientProps: INSTAGRAM },
});

export const SnapchatShareButton = withFeatureFlag(
  createShareButton({
    name: 'snapchat',
    app: 'snapchat',
    look: { iconName: 'snapchat', iconColor: Color.BLACK_90_SOLID, backgroundColor: '#FCFF54' },
  }),
  'isSnapchatShareEnabled',
);

export const GeneralShareButton = createShareButton({
  name: 'general',
  channel: 'share',
  look: { iconName: 'shareContained', backgroundColor: Color.BLUE },
});

import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { ScreenHeader } from '#/components/header/ScreenHeader';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useObluneSocialHandle } from '#/hooks/sharing/useObluneSocialHandle';
import { Color } from '#/theme/Color';

export function ShareScreenHeader(props: NativeStackHeaderProps) {
  const { t } = useLocalization();
  const { obluneSocialHandle: handle } = useObluneSocialHandle();
  return (
    <ScreenHeader
      {...props}
      options={{ ...props.options, title: t('musicQuiz.share.title') }}
      subtitle={handle ? t('musicQuiz.share.subtitle', { handle }) : undefined}
      subtitleTextProps={{ color: Color.YELLOW }}
      rightElement={
        <OBText variant="14BoldParagraph" onPress={() => props.navigation.goBack()}>
          {t('musicQuiz.share.doneButton')}
        </OBText>
      }
    />
  );
}

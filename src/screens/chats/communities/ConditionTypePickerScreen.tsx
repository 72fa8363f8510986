import { StackActions } from '@react-navigation/native';
import { useAtomValue } from 'jotai';

import type { ChatroomJoinConditionType } from '#/api/oblune/graphql/generated';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { CommunityChatChannelFormAtom } from '#/states/Chat/communityChannelFormAtoms';
import { ChoiceCard, ChoiceSheet } from './ChoiceSheet';
import { CONDITION_TEXTS, CONDITION_TYPES } from './conditionTexts';

/** Asks what another condition is about. Types that the form already has are extended there. */
export function ConditionTypePickerScreen({
  navigation,
}: ScreenProps<'CreateCommunityChatChannelConditionTypePicker'>) {
  const { t } = useLocalization();
  const { conditions } = useAtomValue(CommunityChatChannelFormAtom);
  const choose = (conditionType: ChatroomJoinConditionType) =>
    navigation.dispatch(StackActions.replace('CreateCommunityChatChannelConditionSearch', { conditionType }));
  return (
    <ChoiceSheet title={t('conditionTypePicker.title')} cancelLabel={t('conditionTypePicker.cancelButton')}>
      {CONDITION_TYPES.filter((type) => !conditions.some((group) => group.type === type)).map((type) => {
        const { name } = CONDITION_TEXTS[type];
        return (
          <ChoiceCard key={type} label={t(`conditionTypePicker.${name}`)} onPress={() => choose(type)}>
            <OBText style={{ fontSize: 32, lineHeight: 40 }}>{t(`conditionTypePicker.${name}Emoji`)}</OBText>
          </ChoiceCard>
        );
      })}
    </ChoiceSheet>
  );
}

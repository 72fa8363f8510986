import { useState, type Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ANIMATED_BUTTON_HEIGHT, ANIMATED_BUTTON_WIDTH } from '#/components/auth-form/formLayout';
import { FormTitle } from '#/components/auth-form/FormTitle';
import { IconButton } from '#/components/icons/IconButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import type { IcebreakerOption, IcebreakerSheetData } from './useRecommendedPage';

interface Props {
  bottomSheetRef: Ref<BottomSheetModalHandle<IcebreakerSheetData>>;
  onAnswer(option?: IcebreakerOption): void;
}

/** Asks for the message that greets the chosen people, who stay in sight and in reach. Closing it sends nothing. */
export function IcebreakerSheet({ bottomSheetRef, onAnswer }: Props) {
  const { t } = useLocalization();
  return (
    <BottomSheetModal
      bottomSheetRef={bottomSheetRef}
      showBackdrop={false}
      handleComponent={null}
      enableContentPanningGesture={false}
      label={t('onboarding.bulkDM.icebreaker.title')}
      onClose={() => onAnswer()}
    >
      {({ data }) => data && <Icebreakers options={data.options} onSubmit={onAnswer} />}
    </BottomSheetModal>
  );
}

interface IcebreakersProps {
  options: IcebreakerOption[];
  onSubmit(option: IcebreakerOption): void;
}

function Icebreakers({ options, onSubmit }: IcebreakersProps) {
  const { t } = useLocalization();
  const [chosen, setChosen] = useState<IcebreakerOption>();
  const { height } = useFrame();
  return (
    <BottomSheetModal.View containerStyle={styles.sheet}>
      <FormTitle
        icon="✨"
        title={t('onboarding.bulkDM.icebreaker.title')}
        description={t('onboarding.bulkDM.icebreaker.subtitle')}
      />
      <ScrollView
        role="radiogroup"
        showsVerticalScrollIndicator={false}
        style={[styles.scroll, { maxHeight: height * OPTIONS_SHARE }]}
        contentContainerStyle={styles.options}
      >
        {options.map((option) => {
          const isChosen = option.id === chosen?.id;
          return (
            <PressableOpacity
              key={option.id}
              role="radio"
              aria-checked={isChosen}
              haptic="selection"
              hitSlop={4}
              onPress={() => setChosen(option)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <OBText
                variant="14BoldParagraph"
                color={isChosen ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID}
                align="center"
              >
                {option.text}
              </OBText>
            </PressableOpacity>
          );
        })}
      </ScrollView>
      <IconButton
        icon="rightArrow"
        size={20}
        accessibilityLabel={t('onboarding.bulkDM.button')}
        missing={chosen ? undefined : t('onboarding.bulkDM.icebreaker.title')}
        onPress={() => chosen && onSubmit(chosen)}
        style={[styles.submit, !chosen && styles.waiting]}
      />
    </BottomSheetModal.View>
  );
}

/** How much of the screen the messages take before they scroll. */
const OPTIONS_SHARE = 0.3;

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 16 },
  scroll: { alignSelf: 'stretch', flexGrow: 0 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  option: {
    maxWidth: '100%',
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: Color.WHITE_10,
  },
  chosen: { backgroundColor: Color.WHITE_95_SOLID },
  submit: {
    width: ANIMATED_BUTTON_WIDTH,
    height: ANIMATED_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ANIMATED_BUTTON_HEIGHT / 2,
    backgroundColor: Color.BLUE,
  },
  waiting: { opacity: 0.2 },
});

import { useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '#/api/oblune/graphql/generated';
import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { PressableChip } from '#/components/pressables/PressableChip';
import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { useLocalization } from '#/hooks/localization/useLocalization';

export interface AddGenderSheetData {
  selectedGender?: Gender | null;
  onSelectGender(gender: Gender): void;
  onCancel(): void;
}

type Handle = BottomSheetModalHandle<AddGenderSheetData>;

const LABELS = {
  [Gender.MALE]: 'gender.male',
  [Gender.FEMALE]: 'gender.female',
  [Gender.NON_BINARY]: 'gender.nonBinary',
} as const;

const GENDERS = Object.keys(LABELS) as Gender[];

export function useGetGenderLabel() {
  const { t } = useLocalization();
  return (gender?: Gender | null) => {
    const label = gender && LABELS[gender];
    return label ? t(label) : '';
  };
}

/** What opens and closes an `AddGenderSheet` that is given the reference. */
export function useAddGenderBottomSheet() {
  const addGenderBottomSheetRef = useRef<Handle>(null);
  const [operations] = useState(() => ({
    openAddGenderBottomSheet: (data: AddGenderSheetData) => addGenderBottomSheetRef.current?.present(data),
    closeAddGenderBottomSheet: () => addGenderBottomSheetRef.current?.close(),
  }));
  return { addGenderBottomSheetRef, ...operations };
}

/** The choice of a gender. The caller closes it once the choice is made. */
export function AddGenderSheet({ bottomSheetRef }: { bottomSheetRef: Ref<Handle> }) {
  const { t } = useLocalization();
  return (
    <BottomSheetModal bottomSheetRef={bottomSheetRef} label={t('gender.gender')}>
      {({ data }) => data && <GenderChoice {...data} />}
    </BottomSheetModal>
  );
}

function GenderChoice({ selectedGender, onSelectGender, onCancel }: AddGenderSheetData) {
  const { t } = useLocalization();
  const getLabel = useGetGenderLabel();
  return (
    <BottomSheetModal.View containerStyle={styles.sheet}>
      <FormSheetHeader isOnBottomSheetModal title={t('gender.gender')} onCancel={onCancel} />
      <View style={styles.genders}>
        {GENDERS.map((gender) => (
          <PressableChip
            key={gender}
            size="large"
            title={getLabel(gender)}
            active={gender === selectedGender}
            onPress={() => onSelectGender(gender)}
          />
        ))}
      </View>
    </BottomSheetModal.View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, paddingHorizontal: 0 },
  genders: { gap: 8, paddingHorizontal: 16 },
});

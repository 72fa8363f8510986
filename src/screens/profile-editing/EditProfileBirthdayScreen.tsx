import { isSameDay } from 'date-fns/isSameDay';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormSheetHeader } from '#/components/header/FormSheetHeader';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import type { ScreenProps } from '#/navigation/routes';
import { Calendar } from '#/platform/date-picker';
import { Color } from '#/theme/Color';
import { formatDateOfBirth } from '#/transformers/formatting/moments';
import { MAX_AGE_DATE, MIN_AGE_DATE } from '#/transformers/profile/usersAge';

/** The birthday, which a selfie has to confirm. */
export function EditProfileBirthdayScreen({ navigation, route }: ScreenProps<'EditProfileBirthday'>) {
  const { t } = useLocalization();
  const { initialBirthday, onSuccess } = route.params ?? {};
  const initialDate = initialBirthday ? new Date(initialBirthday) : null;
  const [date, setDate] = useState(initialDate ?? MAX_AGE_DATE);

  const close = () => navigation.goBack();
  const save = async () => {
    close();
    navigateToVerification({ params: { ageMatchDateOfBirth: formatDateOfBirth(date), onSuccess } });
  };

  return (
    <View>
      <FormSheetHeader
        title={t('editProfile.addBirthday.title')}
        enableSave={!initialDate || !isSameDay(date, initialDate)}
        onSave={save}
        onCancel={close}
      />
      <View style={styles.calendar}>
        <Calendar
          value={date}
          minimum={MIN_AGE_DATE}
          maximum={MAX_AGE_DATE}
          accentColor={Color.VUVIV_PINK}
          onChange={setDate}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingTop: 12, paddingHorizontal: 16 },
});

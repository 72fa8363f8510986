import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Gender } from '#/api/oblune/graphql/generated';
import { StaticGrid } from '#/components/collectables/StaticGrid';
import { ObluneTextInput } from '#/components/inputs/ObluneTextInput';
import { Toggle } from '#/components/inputs/Toggle';
import { Loaded } from '#/components/placeholders/Loaded';
import {
  AddGenderSheet,
  useAddGenderBottomSheet,
  useGetGenderLabel,
} from '#/components/profiles/AddGenderSheet';
import { DraggablePromptList } from '#/components/prompts/DraggablePromptList';
import { OBText } from '#/components/text/OBText';
import { useInvalidatePrivateProfile } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfilePage } from '#/hooks/profiles/useGetPublicProfile';
import { useActiveProfileSocialMedia } from '#/hooks/user/useUser';
import type { TranslationKey } from '#/localization/translator';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { openOverTabs } from '#/navigation/openOverTabs';
import { pickDate } from '#/platform/date-picker';
import { Color } from '#/theme/Color';
import { cityToString } from '#/transformers/formatting/cities';
import { formatDateOfBirth } from '#/transformers/formatting/moments';
import type { PrivateProfile } from '#/transformers/profile/types';
import { MAX_AGE_DATE, MIN_AGE_DATE } from '#/transformers/profile/usersAge';
import { ProfileEditGridButton } from '../pictures/ProfileEditGridButton';
import { ProfileImages } from '../pictures/ProfileImages';
import { EditCoverPhoto } from './EditCoverPhoto';
import { EditInputRow, PressableInputRow } from './EditInputRow';
import { HandleTextInput, SocialTextInput } from './formInputs';
import type { useEditProfileForm } from './useEditProfileForm';

const LONGEST_NAME = 30;
const LONGEST_BIO = 100;

const NETWORKS = [
  { name: 'instagram', label: 'Instagram' },
  { name: 'tiktok', label: 'TikTok' },
  { name: 'snapchat', label: 'Snapchat' },
] as const;

interface Props {
  profile: PrivateProfile;
  form: ReturnType<typeof useEditProfileForm>;
}

export function EditProfileInfo({ profile, form }: Props) {
  const { t } = useLocalization();
  const { record } = form;
  const socialMedia = { ...useActiveProfileSocialMedia(), ...form.unsaved };
  const page = useGetPublicProfilePage({ profileId: profile.id });
  const isArtist = page.data?.isArtist ?? false;
  // On Android, another text from here would replace what was typed, as when a failed save is taken back.
  const [first] = useState(profile);

  return (
    <>
      {!isArtist && (
        <View style={styles.sides}>
          <EditCoverPhoto
            image={profile.cover}
            label={t('editProfile.editCover')}
            onSuccess={(cover) => record({ cover })}
            onUpload={form.waitForCover}
          />
        </View>
      )}
      <ProfileImages />
      <View style={styles.sides}>
        <View style={styles.box}>
          <EditInputRow
            fieldName={t('editProfile.displayNameLabel')}
            defaultValue={first.name}
            maxLength={LONGEST_NAME}
            onChangeText={(name) => record({ name })}
          />
          <HandleTextInput
            fieldName={t('editProfile.usernameLabel')}
            handle={profile.handle}
            onUpdateHandle={(handle) => record({ handle })}
          />
          <GenderRow gender={profile.gender} onChange={(gender) => record({ gender })} />
          <BirthdayRow birthday={profile.birthday} />
          <PressableInputRow
            fieldName={t('editProfile.cityLabel')}
            value={cityToString(profile.city, true)}
            onPress={() => openOverTabs('EditProfileCity', { showFlag: true })}
          />
        </View>
      </View>
      <View style={[styles.sides, styles.switches]}>
        <HideSwitch
          label="editProfile.hideFriendsNumber"
          isShown={profile.showFriendsCount}
          onChange={(showFriendsCount) => record({ showFriendsCount })}
        />
        <HideSwitch
          label="editProfile.hideLocation"
          isShown={profile.showLocation}
          onChange={(showLocation) => record({ showLocation })}
        />
      </View>
      <Section title="editProfile.bioHeader">
        <Bio description={first.description} onChange={(description) => record({ description })} />
      </Section>
      {!isArtist && (
        <>
          <Section title="editProfile.promptsHeader">
            <DraggablePromptList maxPrompts={5} minPrompts={1} maxPlaceholders={1} />
          </Section>
          <Section title="editProfile.gridHeader">
            <View style={styles.wall}>
              <Loaded
                of={page}
                size="section"
                waiting={<StaticGrid isLoading enabled={false} />}
                empty={null}
              >
                {(known) => (
                  <StaticGrid
                    isPrivateProfile
                    enabled={false}
                    grid={known.isArtist ? undefined : known.grid}
                  />
                )}
              </Loaded>
              <ProfileEditGridButton />
            </View>
          </Section>
        </>
      )}
      <Section title="editProfile.socialsHeader">
        <View style={styles.box}>
          {NETWORKS.map(({ name, label }) => (
            <SocialTextInput
              key={name}
              fieldName={label}
              iconName={name}
              username={socialMedia[name] ?? ''}
              onUpdateUsername={(username) => record({ [name]: username })}
            />
          ))}
        </View>
      </Section>
    </>
  );
}

function Section({ title, children }: PropsWithChildren<{ title: TranslationKey }>) {
  const { t } = useLocalization();
  return (
    <View style={[styles.sides, styles.section]}>
      <OBText role="heading" variant="14BoldParagraph">
        {t(title)}
      </OBText>
      {children}
    </View>
  );
}

function GenderRow({ gender, onChange }: { gender?: Gender; onChange(gender: Gender): void }) {
  const { t } = useLocalization();
  const getLabel = useGetGenderLabel();
  const sheet = useAddGenderBottomSheet();
  const [selectedGender, setSelectedGender] = useState(gender);

  const choose = () =>
    sheet.openAddGenderBottomSheet({
      selectedGender,
      onSelectGender(chosen) {
        onChange(chosen);
        setSelectedGender(chosen);
        sheet.closeAddGenderBottomSheet();
      },
      onCancel: sheet.closeAddGenderBottomSheet,
    });

  return (
    <>
      <PressableInputRow
        fieldName={t('editProfile.genderLabel')}
        value={getLabel(selectedGender)}
        onPress={choose}
      />
      <AddGenderSheet bottomSheetRef={sheet.addGenderBottomSheetRef} />
    </>
  );
}

/** A new birthday applies once a selfie has confirmed it. */
function BirthdayRow({ birthday }: { birthday: Date | null }) {
  const { t } = useLocalization();
  const invalidateProfile = useInvalidatePrivateProfile();

  const choose = async () => {
    const date = await pickDate({
      value: birthday ?? MAX_AGE_DATE,
      minimum: MIN_AGE_DATE,
      maximum: MAX_AGE_DATE,
    });
    if (!date || (birthday && isSameDay(date, birthday))) return;
    navigateToVerification({
      params: { ageMatchDateOfBirth: formatDateOfBirth(date), onSuccess: () => invalidateProfile() },
    });
  };

  return (
    <PressableInputRow
      fieldName={t('editProfile.birthdayLabel')}
      value={birthday && format(birthday, 'MMMM d, yyyy')}
      onPress={() => void choose()}
    />
  );
}

interface HideSwitchProps {
  label: TranslationKey;
  isShown: boolean;
  onChange(isShown: boolean): void;
}

/** Offers to hide something, where the profile stores whether it is shown. */
function HideSwitch({ label, isShown: initial, onChange }: HideSwitchProps) {
  const { t } = useLocalization();
  const [isShown, setIsShown] = useState(initial);
  return (
    <View style={styles.switch}>
      <OBText variant="14BoldParagraph">{t(label)}</OBText>
      <Toggle
        aria-label={t(label)}
        enabled={!isShown}
        onToggle={(isHidden) => {
          setIsShown(!isHidden);
          onChange(!isHidden);
        }}
      />
    </View>
  );
}

function Bio({ description, onChange }: { description: string; onChange(text: string): void }) {
  const { t } = useLocalization();
  const [length, setLength] = useState(description.length);
  const left = Math.max(LONGEST_BIO - length, 0);
  return (
    <View style={styles.box}>
      <ObluneTextInput
        multiline
        numberOfLines={4}
        aria-label={t('editProfile.bioHeader')}
        placeholder={t('editProfile.bioPlaceholder')}
        placeholderTextColor={Color.WHITE_50}
        defaultValue={description}
        maxLength={LONGEST_BIO}
        onChangeText={(text) => {
          setLength(text.length);
          onChange(text);
        }}
        style={styles.bio}
      />
      <OBText variant="10RegularParagraph" color={left > 0 ? Color.WHITE_80 : Color.RED} style={styles.count}>
        {left}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { paddingHorizontal: 16 },
  box: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  section: { gap: 12 },
  switches: { gap: 16 },
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wall: { gap: 20 },
  bio: { height: 70, textAlignVertical: 'top' },
  count: { position: 'absolute', right: 12, bottom: 8, fontVariant: ['tabular-nums'] },
});

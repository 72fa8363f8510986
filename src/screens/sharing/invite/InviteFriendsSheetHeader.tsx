import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { InviteFriendsHeader } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { MusicFeedPostStreamedTrackBase } from './MusicFeedPostStreamedTrackBase';
import { QuizLivesCountdown } from './QuizLivesCountdown';

interface Props {
  header: InviteFriendsHeader;
  /** How many friends still have to join, once that is known. */
  missingInvites: number | undefined;
}

const MOST_FACES = 3;
const FACE_SIZE = 72;
const FACE_OVERLAP = 20;

const PLACEHOLDER_FACES: number[] = [
  require('#/assets/images/dsp_invite_placeholder_1.webp'),
  require('#/assets/images/dsp_invite_placeholder_2.webp'),
  require('#/assets/images/dsp_invite_placeholder_3.webp'),
];

/** Says what the invitations unlock. */
export function InviteFriendsSheetHeader({ header, missingInvites }: Props) {
  switch (header.variant) {
    case 'default':
      return <InviteFriendsDefaultHeader {...header} />;
    case 'streamUnlock':
      return <InviteFriendsStreamHeader preview={header.streamPreview} missingInvites={missingInvites} />;
    case 'musicQuizLives':
      return <InviteFriendsQuizLivesHeader {...header} missingInvites={missingInvites} />;
    case 'friendsStories':
      return <InviteFriendsStoriesHeader avatars={header.avatars} missingInvites={missingInvites} />;
    default:
      return null;
  }
}

type Variant<Name extends InviteFriendsHeader['variant']> = Extract<InviteFriendsHeader, { variant: Name }>;
type Missing = Pick<Props, 'missingInvites'>;

const InviteFriendsDefaultHeader = ({ icon, title, subtitle }: Variant<'default'>) => (
  <Words title={title} subtitle={subtitle}>
    <OBText aria-hidden variant="48BoldTitle">
      {icon}
    </OBText>
  </Words>
);

type StreamProps = Missing & { preview: Variant<'streamUnlock'>['streamPreview'] };

function InviteFriendsStreamHeader({ preview, missingInvites: count }: StreamProps) {
  const { t } = useLocalization();
  return (
    <Words
      title={t('inviteFriendsSheet.streamUnlock.title')}
      subtitle={count ? t('inviteFriendsSheet.unlockSubtitle', { count }) : ' '}
    >
      <OBText variant="16BoldParagraph" style={styles.sheetTitle}>
        {t('inviteFriendsSheet.streamUnlock.sheetTitle')}
      </OBText>
      {preview ? (
        <MusicFeedPostStreamedTrackBase {...preview} />
      ) : (
        <Faces>
          {PLACEHOLDER_FACES.map((face) => (
            <ObluneImage key={face} source={face} style={styles.face} />
          ))}
        </Faces>
      )}
    </Words>
  );
}

type StoriesProps = Missing & Pick<Variant<'friendsStories'>, 'avatars'>;

function InviteFriendsStoriesHeader({ avatars, missingInvites: count }: StoriesProps) {
  const { t } = useLocalization();
  return (
    <Words
      title={t('inviteFriendsSheet.friendsStories.title')}
      subtitle={count ? t('inviteFriendsSheet.unlockSubtitle', { count }) : ' '}
    >
      {avatars.length > 0 && (
        <Faces>
          {avatars.slice(0, MOST_FACES).map(({ name, url, avatarColourMix }, place) => (
            <Avatar
              key={place}
              size={FACE_SIZE}
              imageAvatarProps={{ src: url }}
              letterAvatarProps={{ text: name, avatarColourMix, fontSize: 28 }}
            />
          ))}
        </Faces>
      )}
    </Words>
  );
}

type QuizLivesProps = Missing & Variant<'musicQuizLives'>;

function InviteFriendsQuizLivesHeader({
  nextLifeAt,
  onCountdownExpired,
  missingInvites: count,
}: QuizLivesProps) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const expire = () => {
    onCountdownExpired?.();
    navigation.goBack();
  };
  return (
    <View style={styles.column}>
      <Words
        title={t('inviteFriendsSheet.musicQuizLives.title')}
        subtitle={count ? t('inviteFriendsSheet.musicQuizLives.subtitle', { count }) : ' '}
      />
      <View style={styles.countdown}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} transform="uppercase">
          {t('inviteFriendsSheet.musicQuizLives.nextLifeIn')}
        </OBText>
        <QuizLivesCountdown nextLifeAt={nextLifeAt} onExpired={expire} />
      </View>
    </View>
  );
}

interface WordsProps {
  title: string;
  subtitle: string;
  children?: ReactNode;
}

const Words = ({ title, subtitle, children }: WordsProps) => (
  <View style={styles.column}>
    {children}
    <View style={styles.texts}>
      <OBText role="heading" variant="20BoldParagraph" align="center">
        {title}
      </OBText>
      <OBText color={Color.WHITE_60} align="center">
        {subtitle}
      </OBText>
    </View>
  </View>
);

const Faces = ({ children }: { children: ReactNode[] }) => (
  <View aria-hidden style={styles.faces}>
    {children.map((face, place) => (
      <View key={place} style={place > 0 && styles.overlapping}>
        {face}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  sheetTitle: { marginTop: -8, paddingBottom: 8 },
  texts: { maxWidth: 300, gap: 8 },
  countdown: { alignItems: 'center', gap: 4 },
  faces: { flexDirection: 'row' },
  face: { width: FACE_SIZE, height: FACE_SIZE, borderRadius: FACE_SIZE / 2 },
  overlapping: { marginLeft: -FACE_OVERLAP },
});

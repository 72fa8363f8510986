import { StyleSheet, View } from 'react-native';

import type { ArtistSupporterFragment, PublicProfileFragment } from '#/api/oblune/graphql/generated';
import { Avatar } from '#/components/avatars/Avatar';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { RowBoundary } from '#/components/lists/RowBoundary';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import type { HapticPattern } from '#/platform/haptics';
import { Color } from '#/theme/Color';
import { SectionRow } from '../ProfileSection';

const SIZE = 100;

interface Props {
  rank: number;
  profile: { handle: string; picture?: string | null; avatarColourMix: number };
  label: string;
  /** In credits. */
  amountSpent: number;
  onPress(): void;
  haptic?: HapticPattern;
}

const ProfileRankedItem = ({
  rank,
  profile: { handle, picture, avatarColourMix },
  label,
  amountSpent,
  onPress,
  haptic = 'selection',
}: Props) => (
  <PressableOpacity haptic={haptic} onPress={onPress} style={styles.item}>
    <View>
      <Avatar
        size={SIZE}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: handle, fontSize: 52, avatarColourMix }}
      />
      <View style={styles.badge}>
        <OBText variant="16BoldParagraph">{rank}</OBText>
      </View>
    </View>
    <OBText variant="12BoldParagraph" align="center" numberOfLines={1} style={styles.label}>
      {label}
    </OBText>
    {amountSpent !== 0 && (
      <OBCurrency.Amount variant="12RegularParagraph" color={Color.WHITE_50}>
        {amountSpent}
      </OBCurrency.Amount>
    )}
  </PressableOpacity>
);

interface RankedProfilesProps extends Pick<Props, 'haptic'> {
  /** The largest support first. */
  supports: Pick<ArtistSupporterFragment, 'supportId' | 'amountSpent' | 'profile'>[];
  getLabel(profile: PublicProfileFragment): string;
  onPress(profile: PublicProfileFragment): void;
}

export const RankedProfiles = ({ supports, getLabel, onPress, haptic }: RankedProfilesProps) => (
  <SectionRow>
    {supports.map((support, index) => (
      <RowBoundary key={support.supportId} of={support}>
        {() => (
          <ProfileRankedItem
            rank={index + 1}
            profile={support.profile}
            label={getLabel(support.profile)}
            amountSpent={support.amountSpent}
            haptic={haptic}
            onPress={() => onPress(support.profile)}
          />
        )}
      </RowBoundary>
    ))}
  </SectionRow>
);

export const WaitingRankedItems = () => (
  <View style={styles.loading}>
    {[0, 1, 2].map((place) => (
      <Skeleton key={place} width={SIZE} height={SIZE} radius="round" />
    ))}
  </View>
);

const styles = StyleSheet.create({
  loading: { flexDirection: 'row', gap: 12 },
  item: { alignItems: 'center', gap: 4 },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 40,
    height: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    backgroundColor: Color.STAR_BLUE,
  },
  label: { width: SIZE, marginTop: 4 },
});

import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { Avatar } from '#/components/avatars/Avatar';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';
import type { AnyItem } from '#/transformers/item/types';
import { calculatePaidStreams } from './checkout';

/** The box in which the amount is chosen, below the headline with the person's standing. */
export const PaymentBox = ({ headline, children }: PropsWithChildren<{ headline: ReactNode }>) => (
  <View style={styles.box}>
    {headline}
    <View style={styles.body}>{children}</View>
  </View>
);

/** The person, and what they have given for the release. */
export function SpentBadge({ spentAmount }: { spentAmount: number }) {
  const profile = useActiveProfile();
  if (!profile) return null;
  const { handle, picture, avatarColourMix } = profile;
  return (
    <View style={styles.badge}>
      <Avatar
        size={16}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: handle, avatarColourMix, fontSize: 8 }}
      />
      <OBText variant="12BoldParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.handle}>
        {formatHandle(handle)}
      </OBText>
      <View style={styles.spent}>
        <OBCurrency.Amount variant="10MonoButton" color={Color.WHITE_95_SOLID} coinSize={8}>
          {spentAmount}
        </OBCurrency.Amount>
      </View>
    </View>
  );
}

interface StreamCountTextProps extends Pick<AnyItem, 'resource' | 'artistName'> {
  amountToPay?: number;
}

/** What the amount means to the artist. */
export function StreamCountText({ amountToPay, resource, artistName }: StreamCountTextProps) {
  const { t } = useLocalization();
  if (amountToPay === undefined) return null;
  const isAlbum = resource === ResourceType.Album;
  const gray = { variant: '10RegularParagraph', color: Color.WHITE_50 } as const;
  return (
    <View style={styles.streams}>
      <OBText {...gray} align="center">
        {t(`collectableCollection.streamCount.${isAlbum ? 'albumTitle' : 'title'}`, { artistName })}
      </OBText>
      <View style={styles.line}>
        <OBText {...gray}>{`${t('collectableCollection.streamCount.support')} `}</OBText>
        <OBCurrency.Value variant="10RegularParagraph">{amountToPay}</OBCurrency.Value>
        <OBCurrency.Symbol size={8} tintColor={Color.WHITE_95_SOLID} style={styles.coin} />
        <OBText {...gray}>{` ${t('collectableCollection.streamCount.text1')} `}</OBText>
        <OBCurrency.Value variant="10RegularParagraph">{calculatePaidStreams(amountToPay)}</OBCurrency.Value>
        <OBText {...gray}>{` ${t('collectableCollection.streamCount.text2')}`}</OBText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The headline stands on the sheet itself, where its colours can be read; only the body has a ground.
  box: { overflow: 'hidden', borderRadius: 8, borderCurve: 'continuous' },
  body: { gap: 16, padding: 12, backgroundColor: Color.WHITE_5 },
  badge: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  handle: { flexShrink: 1 },
  spent: {
    marginLeft: 4,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: Color.WHITE_10,
  },
  streams: { gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  coin: { marginLeft: 2 },
});

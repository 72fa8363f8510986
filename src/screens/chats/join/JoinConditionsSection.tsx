import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatroomJoinConditionType, LogicalCombinator } from '#/api/oblune/graphql/generated';
import { LockIcon } from '#/components/chats/channelIcons';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type {
  CommunityChatChannel,
  JoinConditionGroup,
} from '#/transformers/chat-channel/communityChatChannel';

const TEXTS = {
  [ChatroomJoinConditionType.LOCATION]: 'joinCommunityChatChannel.conditionLocationSuffix',
  [ChatroomJoinConditionType.FOLLOW_ARTIST]: 'joinCommunityChatChannel.conditionArtistSuffix',
  [ChatroomJoinConditionType.COLLECT_ITEM]: 'joinCommunityChatChannel.conditionVinylSuffix',
} as const;

/** What somebody has to be or to have done to join; green once all of it is true. */
export function JoinConditionsSection({ conditions }: Pick<CommunityChatChannel, 'conditions'>) {
  const { t } = useLocalization();
  if (!conditions?.groups.length) return null;
  const [accent, ground] = conditions.satisfied
    ? [Color.GREEN, Color.GREEN_20]
    : [Color.ORANGE, Color.ORANGE_20];
  const combinator = conditions.groups.find((group) => group.combinator)?.combinator;
  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <LockIcon width={20} height={20} color={accent} />
      {conditions.groups.map((group, place) => (
        <Fragment key={group.id}>
          {place > 0 && combinator && (
            <OBText variant="15BoldParagraph" color={accent}>
              {t(`conditionSection.${combinator === LogicalCombinator.AND ? 'andOperator' : 'orOperator'}`)}
            </OBText>
          )}
          <JoinConditionGroupContent group={group} accentColor={accent} />
        </Fragment>
      ))}
    </View>
  );
}

function JoinConditionGroupContent({
  group,
  accentColor,
}: {
  group: JoinConditionGroup;
  accentColor: string;
}) {
  const { t } = useLocalization();
  const names = group.items.map(({ text }) => text).join(' & ');
  const artwork =
    group.type === ChatroomJoinConditionType.COLLECT_ITEM && group.items.find(({ picture }) => picture);
  return (
    <>
      {artwork && (
        <View style={styles.record}>
          <ObluneImage source={require('#/assets/images/vinyl_base.webp')} style={styles.disc} />
          <ObluneImage source={artwork.picture} optimizedSize="sm" style={styles.artwork} />
        </View>
      )}
      <OBText variant="15RegularParagraph" color={accentColor} align="center">
        {t(TEXTS[group.type], { names })}
      </OBText>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 12, borderCurve: 'continuous' },
  record: { width: 48 + 19, height: 48, justifyContent: 'center' },
  artwork: { width: 48, height: 48, borderRadius: 8 },
  disc: { position: 'absolute', right: 0, width: 38, height: 38, backgroundColor: Color.TRANSPARENT },
});

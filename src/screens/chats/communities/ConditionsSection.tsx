import { useAtom } from 'jotai';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatroomJoinConditionType, LogicalCombinator } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import { CommunityChatChannelFormAtom } from '#/states/Chat/communityChannelFormAtoms';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import {
  CONDITION_ITEM_LIMITS,
  MAX_CONDITION_GROUPS,
  removeConditionItem,
  toggleConditionsCombinator,
  type ConditionGroup,
  type ConditionItem,
} from '#/transformers/chat-channel/communityChannelForm';
import { CONDITION_TEXTS } from './conditionTexts';

/** What people have to be or to have done to join the channel. */
export function ConditionsSection() {
  const { t } = useLocalization();
  const [{ conditions, conditionsCombinator }, setForm] = useAtom(CommunityChatChannelFormAtom);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
          {t('conditionSection.conditionToJoinTitle')}
        </OBText>
        {conditions.length === 0 && (
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t('conditionSection.conditionOptional')}
          </OBText>
        )}
      </View>
      {conditions.map((group, place) => (
        <Fragment key={group.type}>
          {place === 1 && (
            <AndOrToggle
              combinator={conditionsCombinator}
              onToggle={() => setForm(toggleConditionsCombinator)}
            />
          )}
          <ConditionGroupCard
            group={group}
            onRemove={(itemId) => setForm(removeConditionItem(group.type, itemId))}
          />
        </Fragment>
      ))}
      {conditions.length < MAX_CONDITION_GROUPS && (
        <View style={styles.card}>
          <AddRow
            label={t('conditionSection.addCondition')}
            onPress={() => openOverTabs('CreateCommunityChatChannelConditionTypePicker')}
          />
        </View>
      )}
    </View>
  );
}

function AndOrToggle({ combinator, onToggle }: { combinator: LogicalCombinator; onToggle(): void }) {
  const { t } = useLocalization();
  return (
    <PressableOpacity haptic="selection" hitSlop={8} onPress={onToggle} style={styles.toggle}>
      <Icon name="switch" size={14} />
      <OBText variant="12BoldParagraph">
        {t(`conditionSection.${combinator === LogicalCombinator.AND ? 'andOperator' : 'orOperator'}`)}
      </OBText>
    </PressableOpacity>
  );
}

interface GroupProps {
  group: ConditionGroup;
  onRemove(itemId: string): void;
}

function ConditionGroupCard({ group: { type, items }, onRemove }: GroupProps) {
  const { t } = useLocalization();
  const { name, add } = CONDITION_TEXTS[type];
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <OBText variant="14BoldParagraph">
          {`${t(`conditionSection.${name}Emoji`)} ${t(`conditionSection.${name}`)}`}
        </OBText>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
          {t(`conditionSection.${name}Description`)}
        </OBText>
      </View>
      {items.map((item) => (
        <ConditionItemRow
          key={item.id}
          item={item}
          isPictured={type !== ChatroomJoinConditionType.LOCATION}
          onRemove={() => onRemove(item.id)}
        />
      ))}
      {items.length < CONDITION_ITEM_LIMITS[type] && (
        <AddRow
          label={t(`conditionSection.${add}`)}
          onPress={() => openOverTabs('CreateCommunityChatChannelConditionSearch', { conditionType: type })}
        />
      )}
    </View>
  );
}

interface ItemProps {
  item: ConditionItem;
  isPictured: boolean;
  onRemove(): void;
}

function ConditionItemRow({ item, isPictured, onRemove }: ItemProps) {
  const { t } = useLocalization();
  return (
    <View style={styles.row}>
      {isPictured && !!item.picture && (
        <ObluneImage source={item.picture} optimizedSize="sm" style={styles.picture} />
      )}
      <OBText numberOfLines={1} style={styles.label}>
        {item.label}
      </OBText>
      <PressableOpacity
        haptic="selection"
        hitSlop={12}
        accessibilityLabel={`${t('common.remove')} ${item.label}`}
        onPress={onRemove}
      >
        <ConditionActionIcon variant="remove" />
      </PressableOpacity>
    </View>
  );
}

const AddRow = ({ label, onPress }: { label: string; onPress(): void }) => (
  <PressableOpacity haptic="selection" onPress={onPress} style={styles.row}>
    <OBText variant="14BoldParagraph" style={styles.label}>
      {label}
    </OBText>
    <ConditionActionIcon variant="add" />
  </PressableOpacity>
);

const ConditionActionIcon = ({ variant }: { variant: 'add' | 'remove' }) => (
  <View style={styles.action}>
    {variant === 'add' ? <Icon name="plus" size={12} /> : <View style={styles.minus} />}
  </View>
);

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', gap: 8 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  card: {
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  title: { gap: 4, paddingTop: 12, paddingBottom: 4 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 20, height: 20, borderRadius: 10, backgroundColor: Color.WHITE_10 },
  label: { flex: 1 },
  action: { ...disc(20), backgroundColor: Color.WHITE_20 },
  minus: { width: 10, height: 2, borderRadius: 1, backgroundColor: Color.WHITE_95_SOLID },
  toggle: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Color.WHITE_20,
  },
});

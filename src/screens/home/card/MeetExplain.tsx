import { format } from 'date-fns/format';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { transformExplainScore, type ExplainEntry } from '#/transformers/home/homeCards';
import type { HomeCard } from '#/transformers/home/types';
import { calculateScoreColor } from './calculateScoreColor';

const SCORES = ['RankScore', 'RecencyScore', 'MusicScore', 'ChatChannelRecencyScore', 'FriendRequestScore'];

/** Tells the people who work on the ranking how a card came to be dealt. */
export function MeetExplain({
  explain,
  receivedAtISOString,
}: Pick<HomeCard, 'explain' | 'receivedAtISOString'>) {
  if (!explain) return null;
  if (explain.VuvivId) {
    return (
      <ExplainContainer receivedAtISOString={receivedAtISOString} title={`Vuviv ${explain.VuvivId}`}>
        <ExplainText label="StartsAt" value={explain.StartsAt ?? 'N/A'} />
        <ExplainText label="EndsAt" value={explain.EndsAt ?? 'N/A'} />
      </ExplainContainer>
    );
  }
  const rank = explain.RankScore ?? '0';
  return (
    <ExplainContainer
      receivedAtISOString={receivedAtISOString}
      title="Card Scores"
      subtitle={`🏆 RankScore = ${rank}`}
      subtitleColor={calculateScoreColor(rank)}
    >
      {SCORES.map((name) => (
        <ExplainScoreGroup key={name} {...transformExplainScore(explain, name, 'desc')} />
      ))}
    </ExplainContainer>
  );
}

interface ContainerProps extends PropsWithChildren {
  receivedAtISOString: string;
  title: string;
  subtitle?: string;
  subtitleColor?: string;
}

const ExplainContainer = ({
  receivedAtISOString,
  title,
  subtitle,
  subtitleColor = Color.WHITE_95_SOLID,
  children,
}: ContainerProps) => (
  <View pointerEvents="none" style={styles.panel}>
    <OBText variant="12BoldParagraph">{title}</OBText>
    {!!subtitle && (
      <OBText variant="12BoldParagraph" color={subtitleColor}>
        {subtitle}
      </OBText>
    )}
    {children}
    <OBText variant="8RegularParagraph" color={Color.WHITE_80} align="right">
      {format(receivedAtISOString, 'dd/MM HH:mm:ss')}
    </OBText>
  </View>
);

const ExplainScoreGroup = ({ label, value, direction }: ExplainEntry) => (
  <OBText variant="10BoldParagraph">
    {`${label} = `}
    <OBText
      variant="10BoldParagraph"
      color={direction ? calculateScoreColor(value, direction) : Color.WHITE_95_SOLID}
    >
      {value}
    </OBText>
  </OBText>
);

const ExplainText = ({ label, value }: Pick<ExplainEntry, 'label' | 'value'>) => (
  <OBText variant="10RegularParagraph">{`${label} = ${value}`}</OBText>
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    minWidth: '60%',
    maxWidth: '70%',
    gap: 2,
    padding: 8,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: 'hsla(0, 24%, 22%, 0.7)',
  },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MusicScoreChannelTags, MusicScoreLabel } from '#/components/chats/MusicScoreLabel';
import { MainStyles } from '#/theme/layout';
import type { HomeCard } from '#/transformers/home/types';
import { MusicMeetProfileCardContentFooter } from './MusicMeetProfileCardContentFooter';
import {
  MusicMeetProfileRevolvingAvatars,
  type MusicMeetProfileRevolvingAvatarsProps,
} from './MusicMeetProfileRevolvingAvatars';
import { ORBITS_SIZE } from './orbits';

interface Props extends Omit<MusicMeetProfileRevolvingAvatarsProps, 'scale'> {
  rewind?: () => void;
  musicScore: HomeCard['musicScore'];
}

export function MusicMeetProfileCardMain({ rewind, musicScore, ...avatars }: Props) {
  const [scale, setScale] = useState(1);
  return (
    <View style={MainStyles.fill}>
      {/* On a short screen the rooms would overlap the name and the score. */}
      <View
        onLayout={({ nativeEvent }) => setScale(Math.min(1, nativeEvent.layout.height / ORBITS_SIZE))}
        style={MainStyles.fillCenter}
      >
        <MusicMeetProfileRevolvingAvatars {...avatars} scale={scale} />
      </View>
      <MusicMeetProfileCardContentFooter rewind={rewind}>
        {musicScore && (
          <View style={styles.score}>
            <MusicScoreLabel formattedMusicScore={musicScore.formattedMusicScore} />
            <MusicScoreChannelTags chatChannels={musicScore.chatChannels} />
          </View>
        )}
      </MusicMeetProfileCardContentFooter>
    </View>
  );
}

const styles = StyleSheet.create({ score: { gap: 8 } });

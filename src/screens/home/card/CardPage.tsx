import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Appearing } from '#/platform/transitions/Appearing';
import { MainStyles } from '#/theme/layout';
import { MusicMeetProfileCardContentFooter } from './MusicMeetProfileCardContentFooter';
import { QuickMessage } from './QuickMessage';

export interface CardPageProps {
  profileId: number;
  rewind?: () => void;
}

/** A page that tells more of the person, above a way to write to them. */
export const CardPage = ({ profileId, rewind, children }: PropsWithChildren<CardPageProps>) => (
  <Appearing style={MainStyles.fill}>
    {/* Only short phones have too little room for it; taps pass through to the card. */}
    <ScrollView
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      style={styles.room}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    <MusicMeetProfileCardContentFooter rewind={rewind}>
      <QuickMessage profileId={profileId} />
    </MusicMeetProfileCardContentFooter>
  </Appearing>
);

const styles = StyleSheet.create({
  room: { flex: 1, marginBottom: 12, borderRadius: 12 },
  content: { gap: 12 },
});

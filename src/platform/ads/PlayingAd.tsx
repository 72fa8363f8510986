import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { playingAd, tell, type TestAd } from './testAds';

export function PlayingAd({ ad }: { ad: TestAd }) {
  const [secondsLeft, setSecondsLeft] = useState(ad.seconds);
  const isOver = secondsLeft === 0;

  useEffect(() => {
    const timer = setInterval(() => setSecondsLeft((left) => Math.max(0, left - 1)), 1000);
    return () => clearInterval(timer);
  }, []);

  const reward = useEffectEvent(() => tell({ type: 'rewarded', ad }));
  useEffect(() => {
    if (isOver) reward();
  }, [isOver]);

  /** Who leaves early gets nothing. */
  const close = () => {
    playingAd.set(null);
    tell({ type: 'hidden', ad });
  };

  return (
    <Modal aria-label={ad.title} animationType="fade" onRequestClose={close}>
      <View style={styles.stage}>
        <View style={styles.bar}>
          <Text style={styles.time}>{isOver ? 'REWARD EARNED' : `REWARD IN ${secondsLeft} S`}</Text>
          <Pressable accessibilityRole="button" hitSlop={12} onPress={close}>
            <Text style={styles.time}>{isOver ? 'CLOSE' : 'SKIP'}</Text>
          </Pressable>
        </View>
        <Pressable accessibilityRole="link" onPress={() => tell({ type: 'clicked', ad })} style={styles.ad}>
          <Text style={styles.title}>{ad.title}</Text>
          <Text style={styles.text}>{ad.text}</Text>
        </Pressable>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, padding: 24, paddingTop: 56, backgroundColor: Color.NIGHT },
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { ...FontStyles['12MonoButton'], color: Color.WHITE_95_SOLID },
  ad: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { ...FontStyles['40BoldTitle'], color: Color.MOON },
  text: { ...FontStyles['18RegularParagraph'], color: Color.WHITE_95_SOLID, textAlign: 'center' },
});

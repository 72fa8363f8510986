import { useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import type { TaskExplanation } from '#/transformers/credits/earnPage';

/** Large documents, each loaded on first use. */
const ANIMATIONS: Record<TaskExplanation, () => Promise<{ default: object }>> = {
  follow: () => import('#/assets/motion/explain_follow.json'),
  friends: () => import('#/assets/motion/explain_friends.json'),
  artistChat: () => import('#/assets/motion/explain_artist_chat.json'),
  directMessage: () => import('#/assets/motion/explain_direct_message.json'),
};

interface Props {
  animation: TaskExplanation | null;
  close(): void;
}

/** Shows where in the app a task is done. */
export function TaskExplanationModal({ animation, close }: Props) {
  const { t } = useLocalization();
  useOnScreenBlur(close);
  const [loaded, setLoaded] = useState<{ name: TaskExplanation; source: object }>();

  useEffect(() => {
    if (!animation) return;
    let isWanted = true;
    ANIMATIONS[animation]().then(
      ({ default: source }) => isWanted && setLoaded({ name: animation, source }),
      close,
    );
    return () => {
      isWanted = false;
    };
  }, [animation, close]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={animation !== null}
      onRequestClose={close}
    >
      <View style={styles.backdrop}>
        <View style={styles.frame}>
          {loaded && loaded.name === animation && (
            <VectorAnimation source={loaded.source} resizeMode="cover" style={styles.animation} />
          )}
        </View>
        <IconButton
          icon="x"
          size={16}
          accessibilityLabel={t('common.close')}
          onPress={close}
          style={styles.close}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: Color.BLACK_70,
  },
  frame: {
    width: calculateScaledSize(361),
    maxWidth: '100%',
    aspectRatio: 0.712,
    overflow: 'hidden',
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  animation: { flex: 1 },
  close: { ...disc(44), backgroundColor: Color.WHITE_20 },
});

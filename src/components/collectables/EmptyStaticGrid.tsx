import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { GridEducationalModal } from './GridEducationalModal';
import { GridCanvasHeightPx, GridCanvasItemSizePx } from './wallSize';

/** Invites the user to hang something on their empty wall, and explains how. */
export function EmptyStaticGrid() {
  const { t } = useLocalization();
  const [isExplaining, setIsExplaining] = useState(false);
  const close = () => setIsExplaining(false);
  return (
    <Appearing style={styles.band}>
      <ObluneMonoButton size="large" label={t('profile.grid.empty')} onPress={() => setIsExplaining(true)} />
      <GridEducationalModal visible={isExplaining} onFinish={close} onClose={close} />
    </Appearing>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    zIndex: 50,
    left: 0,
    right: 0,
    // Of a wall on a low screen, only the first row shows above the player.
    height: isSmallDevice() ? GridCanvasItemSizePx : GridCanvasHeightPx,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

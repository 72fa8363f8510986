import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { appInfo } from '#/platform/app-info';
import { updates } from '#/platform/updates';
import { Color } from '#/theme/Color';
import { SplashAnimation } from './SplashAnimation';

const buildNumber = appInfo.buildNumber ? `(${appInfo.buildNumber})` : '';

export function AnimatedSplashScreen({ onReady }: { onReady: () => void }) {
  return (
    <View style={styles.screen} onLayout={onReady}>
      <SplashAnimation />
      <View style={styles.version}>
        <OBText variant="10BoldParagraph" color={Color.WHITE_50}>
          {`${appInfo.version ?? ''}${buildNumber}`}
        </OBText>
        {!updates.isEmbeddedLaunch && updates.updateId && (
          <OBText variant="10BoldParagraph" color={Color.WHITE_30} numberOfLines={1}>
            {updates.updateId}
          </OBText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Color.BLACK },
  version: { position: 'absolute', bottom: 48, alignItems: 'center', gap: 4 },
});

import { StyleSheet, View } from 'react-native';

import { HeaderFrame } from '#/components/header/HeaderFrame';
import { Waiting } from '#/components/placeholders/Waiting';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { Color } from '#/theme/Color';
import { CurrentContextPlayerScreen } from './CurrentContextPlayerScreen';
import { PlayerCloseButton } from './header/PlayerCloseButton';
import { useItemInitialisedContextPlayerScreen } from './useItemInitialisedContextPlayerScreen';

/** Plays the item that it is opened with. */
export function ItemInitialisedContextPlayerScreen() {
  const goBack = useGoBack();
  const { item, destination, isLoading } = useItemInitialisedContextPlayerScreen();
  if (item && !isLoading) {
    return <CurrentContextPlayerScreen key={item.itemReleaseId} destination={destination} />;
  }
  return (
    <View style={styles.screen}>
      <HeaderFrame isTransparent left={<PlayerCloseButton onPress={goBack} />} />
      {isLoading && <Waiting />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID } });

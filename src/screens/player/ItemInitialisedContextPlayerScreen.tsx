import { View } from 'react-native';

import { HeaderFrame } from '#/components/header/HeaderFrame';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { MainStyles } from '#/theme/layout';
import { CurrentContextPlayerScreen } from './CurrentContextPlayerScreen';
import { PlayerCloseButton } from './header/PlayerCloseButton';
import { MainPlayerSkeleton } from './MainPlayerSkeleton';
import { useItemInitialisedContextPlayerScreen } from './useItemInitialisedContextPlayerScreen';

export function ItemInitialisedContextPlayerScreen() {
  const goBack = useGoBack();
  const { item, destination, isLoading } = useItemInitialisedContextPlayerScreen();
  if (item && !isLoading) {
    return <CurrentContextPlayerScreen key={item.itemReleaseId} destination={destination} />;
  }
  return (
    <View style={MainStyles.screen}>
      <HeaderFrame isTransparent left={<PlayerCloseButton onPress={goBack} />} />
      {isLoading && <MainPlayerSkeleton />}
    </View>
  );
}

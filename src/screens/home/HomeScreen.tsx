import { View } from 'react-native';

import { SheetHost } from '#/providers/bottom-sheet/SheetHost';
import { MainStyles } from '#/theme/layout';
import { HomeCardProvider } from './deck/HomeCardProvider';
import { MusicMeetCards } from './deck/MusicMeetCards';
import { HomeHeader } from './HomeHeader';

/** The country picker opens over the filters, which therefore need a host of their own. */
export const HomeScreen = () => (
  <SheetHost>
    <HomeCardProvider>
      <View style={MainStyles.screen}>
        <HomeHeader />
        <MusicMeetCards />
      </View>
    </HomeCardProvider>
  </SheetHost>
);

import { StyleSheet, View } from 'react-native';

import { SheetHost } from '#/providers/bottom-sheet/SheetHost';
import { Color } from '#/theme/Color';
import { HomeCardProvider } from './deck/HomeCardProvider';
import { MusicMeetCards } from './deck/MusicMeetCards';
import { HomeHeader } from './HomeHeader';

/** The country picker opens over the filters, which therefore need a host of their own. */
export const HomeScreen = () => (
  <SheetHost>
    <HomeCardProvider>
      <View style={styles.screen}>
        <HomeHeader />
        <MusicMeetCards />
      </View>
    </HomeCardProvider>
  </SheetHost>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID } });

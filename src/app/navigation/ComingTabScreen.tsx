import { StyleSheet, View } from 'react-native';

import { HeaderActivityIcon } from '#/components/navigation/HeaderActivityIcon';
import { HeaderBalanceIcon } from '#/components/navigation/HeaderBalanceIcon';
import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { PrivateProfileIcon } from '#/components/navigation/PrivateProfileIcon';
import { Placeholder } from '#/components/placeholders/Placeholder';

/** Stands for a tab whose first screen isn't built. */
export const ComingTabScreen = () => (
  <View style={styles.screen}>
    <MainTabScreenHeader
      rightElement={
        <>
          <HeaderActivityIcon />
          <HeaderBalanceIcon />
          <PrivateProfileIcon />
        </>
      }
    />
    <Placeholder title="This part of Oblune isn’t here yet" subtitle="It’s being tuned. The rest plays on." />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });

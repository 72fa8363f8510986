import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';

import type { GeneralParamList } from '#/navigation/routes';
import { PlaylistAtom } from '#/states/Player/playerContextAtoms';
import { MainPlayer } from './MainPlayer';
import { MainPlayerProvider } from './MainPlayerProvider';
import { PlayerSheetControlsProvider } from './PlayerSheetControls';

interface Props {
  /** The sheet's screen to begin with; the sheet is up then. */
  destination?: GeneralParamList['ItemInitialisedContextPlayer']['destination'];
}

export function CurrentContextPlayerScreen({ destination }: Props) {
  const playlist = useAtomValue(PlaylistAtom);
  const isFocused = useIsFocused();
  return (
    <PlayerSheetControlsProvider initialAnimatedIndex={destination ? 1 : 0}>
      <MainPlayerProvider defaultActiveState={false}>
        <MainPlayer playlist={playlist ?? []} focused={isFocused} destination={destination} />
      </MainPlayerProvider>
    </PlayerSheetControlsProvider>
  );
}

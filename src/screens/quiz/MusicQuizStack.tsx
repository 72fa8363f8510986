import { createStack } from '#/navigation/createStack';
import type { MusicQuizParamList } from '#/navigation/routes';
import { MusicQuizGameScreen } from './game/MusicQuizGameScreen';
import { MusicQuizBestResultScreen } from './landing/MusicQuizBestResultScreen';
import { MusicQuizGlobalLeaderboardScreen } from './leaderboard/MusicQuizGlobalLeaderboardScreen';
import { MusicQuizLocalLeaderboardScreen } from './leaderboard/MusicQuizLocalLeaderboardScreen';
import { MusicQuizShareScreen } from './share/MusicQuizShareScreen';
import { ShareScreenHeader } from './share/ShareScreenHeader';
import { MusicQuizSummaryScreen } from './summary/MusicQuizSummaryScreen';

const Stack = createStack<MusicQuizParamList>();

export const MusicQuizStack = () => (
  <Stack.Navigator initialRouteName="QuizSubject" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="QuizSubject" component={MusicQuizBestResultScreen} />
    <Stack.Screen name="Game" component={MusicQuizGameScreen} />
    <Stack.Screen name="Summary" component={MusicQuizSummaryScreen} />
    <Stack.Screen name="GlobalLeaderboard" component={MusicQuizGlobalLeaderboardScreen} />
    <Stack.Screen name="LocalLeaderboard" component={MusicQuizLocalLeaderboardScreen} />
    <Stack.Screen
      name="MusicQuizShare"
      component={MusicQuizShareScreen}
      options={{ headerShown: true, header: ShareScreenHeader }}
    />
  </Stack.Navigator>
);

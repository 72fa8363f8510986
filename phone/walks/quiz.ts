import type { View } from '../Phone';
import { walk } from '../walk';

const MIRA_SOL = 5001;

const isAnswer = ({ props }: View) =>
  props.accessibilityLabel !== 'Leave the game' && !props.accessibilityState?.disabled;

walk(
  'a game from the tab to its result',
  { as: 'greta@staff.oblune.test' },
  async ({ phone, bridge, step }) => {
    const isSounding = () => phone.players.some(({ playing, source }) => playing && source?.endsWith('.mp3'));
    await step('the tab shows the quizzes', async () => {
      await phone.press('tab', 'Quiz');
      await phone.find('heading', 'Music Quiz');
    });
    await step('going back from above the search leaves it open', async () => {
      await phone.press('button', 'Search your favourite artist');
      await phone.find('button', 'Close');
      await bridge('navigate', 'Profile', { profileId: 1002 });
      await phone.find('heading', '=ines');
      await phone.back();
      await phone.press('button', 'Close');
    });
    await step('ten songs, a shortcut’s screen over the first, an answer to each', async () => {
      await bridge('navigate', 'MusicQuiz', { screen: 'QuizSubject', params: { quizSubjectId: MIRA_SOL } });
      await phone.see('No record yet');
      await phone.press('button', 'Start now →');
      await phone.see('10 songs left');
      await phone.until('its song', isSounding);
      phone.openLink('oblune://shortcut/submit-feedback');
      await phone.until('silence', () => !isSounding());
      await phone.press('button', 'Close');
      await phone.until('the song again', isSounding);
      for (let left = 10; left > 0; left--) {
        await phone.see(left === 1 ? '1 song left' : `${left} songs left`);
        const answer = phone.all('button').find(isAnswer);
        await phone.press(answer!);
      }
    });
    await step('the result, and the way back to the quiz', async () => {
      await phone.press('link', 'Done');
      await phone.find('button', 'Play again');
    });
    await step('the leaderboard scrolls by its upper part', async () => {
      await phone.drag(await phone.find('heading', /fan of Mira Sol/), 0, -300);
      await phone.see('Mira Sol Global Ranking');
    });
    await step('the result is shared with another app', async () => {
      await phone.press('button', 'Share');
      await phone.find('heading', /fan of Mira Sol/);
      await phone.press('button', 'Share');
      await phone.until('the result is shared', () => phone.shared.length > 0);
    });
  },
);

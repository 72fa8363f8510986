import type { Page } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';

const MIRA_SOL = 5001;
const SQUARE_BISCUIT = 5010;

async function openQuiz(page: Page, bridge: Bridge, quizSubjectId: number) {
  await expect(page.getByRole('tab', { name: 'Quiz' })).toBeVisible();
  await bridge('navigate', 'MusicQuiz', { screen: 'QuizSubject', params: { quizSubjectId } });
}

/** The right answers of the next game, read from the quiz as it is made. */
async function readAnswers(page: Page) {
  const answer = await page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('mutation GenerateMusicQuiz')),
  );
  const { questions } = (await answer.json()).data.generateQuiz.quiz;
  return questions.map(
    ({
      correctOptionId,
      options,
    }: {
      correctOptionId: number;
      options: { optionId: number; name: string }[];
    }) => options.find(({ optionId }) => optionId === correctOptionId)!.name,
  ) as string[];
}

const start = (page: Page) => page.getByRole('button', { name: 'Start now →' }).click();

/** Ten songs are fetched and a countdown runs before the first question: a busy machine takes its time for that. */
const seeFirstQuestion = (page: Page) =>
  expect(page.getByText('10 songs left')).toBeVisible({ timeout: 60_000 });

test('ten right answers make a record that appears on the leaderboard, also when it is saved late', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'greta@staff.oblune.test');
  await openQuiz(page, bridge, MIRA_SOL);
  await expect(page.getByText('No record yet')).toBeVisible();
  const answers = readAnswers(page);
  await start(page);

  const names = await answers;
  await seeFirstQuestion(page);
  await control('next', { operation: 'StoreQuizResult', answer: 'fail', times: 3 });
  for (const [index, name] of names.entries()) {
    const left = names.length - index;
    await expect(page.getByText(left === 1 ? '1 song left' : `${left} songs left`)).toBeVisible();
    await page.getByRole('button', { name, exact: true, disabled: false }).last().click();
  }
  await expect(page.getByText('Well Done!')).toBeVisible();
  await expect(page.getByText(/^Not saved yet/)).toBeVisible();
  await page.getByText('Done', { exact: true }).click();
  await expect(page.getByRole('button', { name: 'Play again' })).toBeVisible();
  await expect(page.getByText('Greta Voss').first()).toBeVisible();
});

test('a record that is dragged isn’t opened', async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  await page.getByRole('tab', { name: 'Quiz' }).click();
  const title = page.getByRole('heading', { name: 'Music Quiz' });
  await expect(title).toBeVisible();
  await page.mouse.move(195, 230);
  await page.mouse.down();
  await page.mouse.move(295, 230, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(1000);
  await expect(title).toBeVisible();

  await page.mouse.click(195, 230);
  await expect(title).toBeHidden();
});

test('leaving a game costs no life, and one whose songs don’t load doesn’t start', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ines@oblune.test');
  await openQuiz(page, bridge, SQUARE_BISCUIT);
  await page.route('**/*-preview.mp3', (route) => route.abort());
  await start(page);
  await expect(page.getByText('Your network is too slow. Try again on a stronger connection.')).toBeVisible();
  await page.unroute('**/*-preview.mp3');
  await bridge('pressBack');

  await openQuiz(page, bridge, MIRA_SOL);
  await start(page);
  await seeFirstQuestion(page);
  await page.setViewportSize({ width: 360, height: 740 });
  const prompt = (await page.getByText('Pick the right song name').boundingBox())!;
  const answer = (await page.getByRole('button', { name: 'The 1:40 to Nowhere' }).boundingBox())!;
  expect(answer.y).toBeGreaterThan(prompt.y + prompt.height);
  await page.getByRole('button', { name: 'Leave the game' }).click();
  await page.getByRole('button', { name: 'End game' }).click();
  await expect(page.getByText('10 songs left')).toBeHidden();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('attemptsUsed');
});

test('a result is shared by its link, even when making the link fails at first', async ({
  page,
  bridge,
  control,
}) => {
  const readEvents = async () => {
    const records = await (await page.request.get('/control/records?service=analytics')).json();
    return records
      .filter(({ name }: { name?: string }) => name?.startsWith('Quiz') && name.includes('Share'))
      .map(({ name, properties }: any) => [name, properties.share_channel]);
  };
  await signIn(page, 'ravi@oblune.test');
  await openQuiz(page, bridge, MIRA_SOL);
  await bridge('navigate', 'MusicQuiz', {
    screen: 'MusicQuizShare',
    params: { quizSubjectId: MIRA_SOL },
  });
  await expect(page.getByRole('heading', { name: /fan of Mira Sol/ }).last()).toBeVisible();

  const share = page.getByRole('button', { name: 'Share', exact: true }).last();
  await control('next', { operation: 'GetAttributionLink', answer: 'fail', times: 2 });
  await share.click();
  await expect(page.getByText("Can't create a link")).toBeVisible();
  await bridge('answerShare', { didShare: true, destination: 'com.snapchat.share' });
  await share.click();
  await expect.poll(readEvents).toEqual([
    ['QuizShareButtonClicked', 'share'],
    ['QuizShareButtonClicked', 'share'],
    ['QuizNativeSharePressed', 'snapchat'],
  ]);
});

import { walk } from '../walk';

walk('the feed, a post, a story', { as: 'ravi@oblune.test' }, async ({ phone, bridge, step }) => {
  await step('a like counts in the list', async () => {
    await phone.see('Front row. Still can’t hear out of one ear 🧡');
    await phone.press('button', 'Like, 1200 likes');
    await phone.find('button', 'Like, 1201 likes');
  });
  await step('a like far down, where rows are used again', async () => {
    for (let post = 0; post < 5; post++) await phone.press(phone.all('button', /^Like,/).at(-1)!);
  });
  await step('the post, its replies, and the system’s back', async () => {
    await bridge('navigate', 'MusicFeedPost', { feedPostId: 180, numberOfReplies: 24 });
    await phone.find('heading', 'Replies');
    await phone.find('button', 'Reply to post');
    await phone.back();
    await phone.find('tab', 'For You');
  });
  await step('a photo makes room for what a notification opens', async () => {
    await bridge('navigate', 'MusicFeedPost', { feedPostId: 180 });
    await phone.press('button', 'Photo 1 of 2');
    await phone.find('button', 'All photos');
    phone.openPush({ data: { screen: 'Profile_Messages' } });
    await phone.find('link', /=ines followed you/);
    await phone.back();
    await phone.find('button', 'Reply to post');
    await phone.back();
  });
  await step('a video that still loads waits while the app is away', async () => {
    const isPlaying = () => phone.videos.some(({ playing }) => playing);
    const before = phone.videos.at(-1);
    await bridge('navigate', 'MusicFeedPost', { feedPostId: 167 });
    await phone.until('a video', () => phone.videos.at(-1) !== before);
    await phone.setAppState('background');
    await phone.wait(200);
    if (isPlaying()) throw new Error('It plays while the app is away');
    await phone.setAppState('active');
    await phone.until('the video', isPlaying);
    await phone.press('button', 'Play the video in full screen');
    await phone.wait(200);
    if (!isPlaying()) throw new Error('It stands still in full screen');
    await phone.wait(500);
    await phone.back();
  });
  await step('what friends post', async () => {
    await phone.press('tab', 'Friends');
    await phone.see(/^Night two\./);
    await phone.press('tab', 'For You');
  });
  await step('a story is answered', async () => {
    await phone.press('button', 'Jonas Lindqvist');
    await phone.see('Whale Song for Beginners');
    await phone.press('button', '🔥');
    await phone.see('Message Sent');
    await phone.press('button', 'Close');
    await phone.find('tab', 'For You');
  });
  await step('from one video to the next', async () => {
    for (const feedPostId of [167, 164, 163, 162, 142]) {
      await bridge('navigate', 'MusicFeedPost', { feedPostId });
      await phone.until('its video', () => phone.videos.at(-1)?.playing);
      await bridge('navigate', 'Profile', { profileId: 1003 });
    }
  });
});

import type { View } from '../Phone';
import { walk } from '../walk';

walk('the chats, a conversation, a request', { as: 'ravi@oblune.test' }, async (use) => {
  const { phone, control, step } = use;
  await step('the rules come first', async () => {
    await phone.find('tab', /^Chats, \d new/);
    phone.setOnline(false);
    await phone.press('tab', /^Chats/);
    // The rules are meant to be read.
    await phone.wait(4000);
    await phone.press('button', 'Continue');
    await phone.find('tab', /^Messages/);
  });
  await step('the lists load once the network is back', async () => {
    await phone.find('button', 'Try again');
    phone.setOnline(true);
    await phone.find('button', /^Ines Aguiar/);
  });
  await step('a friend writes back', async () => {
    await phone.press('button', /^Ines Aguiar/);
    await phone.type('Say something...', 'Which song?');
    await phone.press('button', 'Send');
    await phone.find('article', /Which song\?$/);
    await phone.see('Sent');
  });
  await step('two photos are sent', async () => {
    phone.answers.pictures = [{}, { isUnreadable: true }, { mimeType: 'image/heic' }];
    await phone.press('button', 'Send photos');
    await phone.find('button', 'Photo 2 of 2');
    await phone.see('Some photos can’t be read, and were not sent');
    phone.errors.length = 0;
    await phone.until('them sent', () => !phone.texts().includes('Waiting to be sent'));
  });
  await step('the field doesn’t stay above the keyboard that the gallery has taken', async () => {
    const field = await phone.find('textbox', 'Say something...');
    const findRoom = ({ parent, animated, current }: View['family']): number =>
      animated?.paddingBottom ?? current?.props.paddingBottom ?? (parent ? findRoom(parent) : NaN);
    await phone.until('no room for a keyboard', () => findRoom(field.family) === 0);
  });
  await step('a message’s menu, and the system’s back', async () => {
    await phone.press('article', /Which song\?$/, { hold: 700 });
    await phone.press('button', 'Unsend');
    // Until the menu has gone, going back would only close it.
    await phone.find('button', 'Back');
    await phone.back();
    await phone.find('tab', /^Messages/);
  });
  await step('a shared post is as high as its photo', async () => {
    await phone.press('button', /^Theo Baptiste/);
    await phone.find('button', 'Post by abena');
    await phone.until('its height', () => phone.all('button', 'Post by abena')[0]!.layout!.height < 400);
    await phone.back();
  });
  await step('a request is accepted', async () => {
    await phone.press('tab', /^Requests/);
    await phone.press('button', /^Paloma Ruiz/);
    await phone.press('button', 'Accept');
    await phone.find('textbox', 'Say something...');
  });
  await step('the field grows with a long message', async () => {
    const heightOf = (field?: View) => field?.layout?.height ?? 0;
    const before = heightOf(await phone.find('textbox', 'Say something...'));
    await phone.type('Say something...', 'And the one after that? '.repeat(5));
    await phone.until('its lines', () => heightOf(phone.all('textbox')[0]) > 2 * before);
    await phone.type('Say something...', '');
  });
  await step('five photos are on a slow line, and hold up nothing that follows', async () => {
    await control('next', { operation: 'POST /chat/images', answer: 'hang', times: 5 });
    phone.answers.pictures = [{}, {}, {}, {}, {}];
    await phone.press('button', 'Send photos');
    await phone.see('Waiting to be sent');
    await phone.back();
  });
  await step('a message is answered in its banner', async () => {
    await phone.press('tab', /^Feed/);
    const chatChannelExternalId = 'private-channel-1001-1002';
    phone.receivePush({ title: 'Ines', body: 'Doors!', data: { chatChannelExternalId } });
    await phone.press('button', 'Reply');
    await phone.type('Send a message...', 'On my way');
    await phone.press('button', 'Send');
    await phone.until('the banner gone', () => phone.all('alert').length === 0);
  });
  await step('a push leads into a room that has to be joined first', async () => {
    const chatChannelExternalId = 'community-channel-miramar-tape-club';
    phone.openPush({
      title: 'Miramar Tape Club',
      body: 'Side B day',
      data: { screen: 'Chat', chatChannelExternalId },
    });
    await phone.press('button', 'Join Chat');
    await phone.find('article', /side B day/);
    await phone.press('button', /^Miramar Tape Club, \d/);
    await phone.find('link', 'Oskar Brandt');
  });
});

walk('a photo that the phone has cleared', { as: 'ravi@oblune.test' }, async ({ phone, step }) => {
  await step('it waits for a connection', async () => {
    await phone.press('tab', /^Chats/);
    await phone.wait(4000);
    await phone.press('button', 'Continue');
    await phone.press('button', /^Ines Aguiar/);
    await phone.find('textbox', 'Say something...');
    phone.setOnline(false);
    await phone.press('button', 'Send photos');
    await phone.see('Waiting to be sent');
  });
}).again({ isCleared: true }, async ({ phone, step }) => {
  await step('it isn’t sent, and can be deleted', async () => {
    await phone.press('tab', /^Chats/);
    await phone.press('button', /^Ines Aguiar/);
    await phone.see('Not sent');
    await phone.press('article', /Photo/, { hold: 700 });
    await phone.press('button', 'Delete');
    await phone.until('it gone', () => !phone.texts().includes('Not sent'));
  });
});

import { copyText } from '#/platform/clipboard';
import { actionSheet } from '#/platform/dialogs';
import { testBridge } from '#/platform/test-bridge';
import type { ShareContent, ShareResult } from './types';

export type { ShareContent, ShareResult };

const DISMISSED: ShareResult = { didShare: false };

let nextAnswer: ShareResult | null = null;
const shared: ShareContent[] = [];

testBridge.expose('answerShare', (answer: ShareResult) => {
  nextAnswer = answer;
});
testBridge.expose('sharedContent', () => shared);

/** Stands in for the system's share sheet. */
export async function share(content: ShareContent): Promise<ShareResult> {
  shared.push(content);
  if (nextAnswer) {
    const answer = nextAnswer;
    nextAnswer = null;
    return answer;
  }

  const isPicture = /^(data|blob):/.test(content.url ?? '');
  const text = [content.message, isPicture ? 'Picture' : content.url].filter(Boolean).join('\n');
  const choice = await actionSheet({
    title: content.title ?? 'Share',
    message: text,
    options: ['Copy', 'Messages', 'E-mail', 'Cancel'],
    cancelIndex: 3,
  });
  if (choice === null || choice === 3) return DISMISSED;
  if (choice === 0) return { didShare: await copyText(text) };
  return { didShare: true };
}

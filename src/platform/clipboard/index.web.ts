import { setStringAsync } from 'expo-clipboard';

/** Resolves to whether the text is on the clipboard now: a browser may refuse. */
export async function copyText(text: string | Promise<string>): Promise<boolean> {
  // A page without encryption doesn't have it.
  if (!navigator.clipboard) return setStringAsync(await text);
  // Safari refuses what comes later than the press, but waits for a text that it was promised then.
  const content = Promise.resolve(text).then((ready) => new Blob([ready], { type: 'text/plain' }));
  const isCopied = navigator.clipboard.write([new ClipboardItem({ 'text/plain': content })]).then(
    () => true,
    () => false,
  );
  await content;
  return isCopied;
}

/** For pages without encryption, and frames that may not use the clipboard otherwise. */
function copyByCommand(text: string) {
  const field = Object.assign(document.createElement('textarea'), { value: text });
  const focused = document.activeElement as HTMLElement | null;
  // An open dialog takes the focus back from whatever lies outside of it.
  (focused?.closest('[aria-modal=true]') ?? document.body).append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  focused?.focus({ preventScroll: true });
  return isCopied;
}

const write = async (content: Promise<Blob>) =>
  navigator.clipboard.write([new ClipboardItem({ 'text/plain': content })]);

/** Resolves to whether the text is on the clipboard now: a browser may refuse. */
export async function copyText(text: string | Promise<string>): Promise<boolean> {
  const content = Promise.resolve(text).then((ready) => new Blob([ready], { type: 'text/plain' }));
  // Safari refuses what comes later than the press, but waits for a text that it was promised then.
  const isWritten = write(content).then(
    () => true,
    () => false,
  );
  await content;
  return (await isWritten) || copyByCommand(await text);
}

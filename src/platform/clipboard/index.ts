import { setStringAsync } from 'expo-clipboard';

/** Resolves to whether the text is on the clipboard now: a browser may refuse. */
export async function copyText(text: string | Promise<string>): Promise<boolean> {
  const ready = await text;
  try {
    return await setStringAsync(ready);
  } catch {
    return false;
  }
}

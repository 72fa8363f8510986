import { setStringAsync } from 'expo-clipboard';

/** Resolves to whether the text is on the clipboard now: a browser may refuse. */
export async function copyText(text: string): Promise<boolean> {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}

import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';

import { files } from '#/platform/files';
import { withSystemScreen } from '#/platform/systemScreen';
import type { ShareContent, ShareResult } from './types';

export type { ShareContent, ShareResult };

async function sharePicture(picture: string, title?: string): Promise<ShareResult> {
  const [, type = 'jpeg', base64] = /^data:image\/(\w+);base64,(.*)$/s.exec(picture) ?? [];
  const uri = base64 ? await files.writeTemporary(base64, type === 'jpeg' ? 'jpg' : type) : picture;
  await withSystemScreen(() => shareAsync(uri, { mimeType: `image/${type}`, dialogTitle: title }));
  return { didShare: true };
}

/** Opens the system's share sheet. Android takes one text, so an address goes below the message. */
export async function share({ title, message, url }: ShareContent): Promise<ShareResult> {
  if (url && !/^https?:/.test(url)) return sharePicture(url, title);
  const text = [message, url].filter(Boolean).join('\n');
  const { action, activityType } = await withSystemScreen(() =>
    Share.share({ title, message: text }, { dialogTitle: title }),
  );
  return { didShare: action === Share.sharedAction, destination: activityType ?? undefined };
}

import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

import { LoggerService } from '#/core/logger/LoggerService';
import { DESTINATION_EXISTS, DownloadError, files } from '#/platform/files';
import type { GeneratedQuizQuestion } from '#/transformers/quiz/types';
import { markQuizPlaybackAction, markQuizPlaybackTiming } from '../quizLog';

const MUSIC_QUIZ_PREVIEW_TRACKS_FOLDER = 'quiz-preview-tracks';

export class QuizDownloadIncompleteError extends Error {
  override readonly name = 'QuizDownloadIncompleteError';

  constructor(
    readonly successCount: number,
    readonly trackCount: number,
  ) {
    super(`Quiz preview download incomplete (${successCount}/${trackCount})`);
  }
}

/** Downloads and games that need the files. */
let holders = 0;

/** Keeps the previews on the phone until the returned function is called. */
export function holdPreviews() {
  holders++;
  let isHeld = true;
  return () => {
    if (isHeld) holders--;
    isHeld = false;
  };
}

/** Frees the room that earlier games took; those of a game that still runs stay. */
export async function deletePrefetchedQuizPreviewTracks() {
  if (holders > 0) return;
  try {
    await files.delete(files.documentFile(MUSIC_QUIZ_PREVIEW_TRACKS_FOLDER));
  } catch (error) {
    LoggerService.warn('[Quiz] failed to delete prefetched preview tracks', { error });
  }
}

/** The address comes from outside, so the file is named by its hash instead. */
async function fileFor(url: string) {
  const name = await digestStringAsync(CryptoDigestAlgorithm.SHA256, url);
  return files.documentFile(MUSIC_QUIZ_PREVIEW_TRACKS_FOLDER, `${name}.mp3`);
}

async function fetchPreview(url: string) {
  const to = await fileFor(url);
  if (await files.exists(to)) return { uri: to, isKnown: true };
  try {
    return { uri: await files.download({ url, to }), isKnown: false };
  } catch (error) {
    // Two questions may play the same preview.
    if (error instanceof DownloadError && error.code === DESTINATION_EXISTS)
      return { uri: to, isKnown: true };
    throw error;
  }
}

/** The address of the preview's file, or nothing when it could not be fetched. */
async function downloadPreview(url: string, index: number) {
  const startedAt = Date.now();
  try {
    if (!url) throw new Error('The question has no preview');
    const { uri, isKnown } = await fetchPreview(url);
    LoggerService.debug(isKnown ? '[Quiz] track download cache hit' : '[Quiz] track download success', {
      index,
      uri,
      size: await files.size(uri),
      elapsedMs: Date.now() - startedAt,
    });
    return await files.localAddress(uri);
  } catch (error) {
    LoggerService.debug('[Quiz] track download failed', {
      index,
      url,
      elapsedMs: Date.now() - startedAt,
      error,
    });
    return null;
  }
}

interface Batch {
  questions: GeneratedQuizQuestion[];
  quizId: number;
  quizSubjectId: number;
}

/** A game plays from files alone, so that no question waits for the network. */
export async function downloadQuizPreviewTracks({ questions, quizId, quizSubjectId }: Batch) {
  markQuizPlaybackTiming('quiz.prefetch_started');
  const startedAt = Date.now();
  const addresses = await Promise.all(
    questions.map(({ trackPreviewUrl }, index) => downloadPreview(trackPreviewUrl, index)),
  );
  const trackCount = questions.length;
  const successCount = addresses.filter((address) => address !== null).length;
  const durationMs = Math.max(0, Date.now() - startedAt);

  markQuizPlaybackTiming('quiz.prefetch_completed');
  markQuizPlaybackAction('quiz.prefetch_finished', {
    duration_ms: durationMs,
    track_count: trackCount,
    quiz_id: quizId,
    quiz_subject_id: quizSubjectId,
  });
  LoggerService.debug('[Quiz] download batch finished', {
    quizId,
    quizSubjectId,
    trackCount,
    successCount,
    durationMs,
  });

  if (successCount < trackCount) throw new QuizDownloadIncompleteError(successCount, trackCount);
  return questions.map((question, index) => ({ ...question, trackPreviewUrl: addresses[index]! }));
}

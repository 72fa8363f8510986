import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { MAX_PROFILE_PICTURES } from '#/components/profile-pictures/pictureGrid';
import { LoggerService } from '#/core/logger/LoggerService';
import { isUntold } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useProfilePicturesWithResults } from '#/hooks/profile-pictures/useProfilePicturesWithResults';
import { useProfileUploadedPictureAnalysisResult } from '#/hooks/profile-pictures/useProfileUploadedPictureAnalysisResult';
import { useUpdateProfilePictures } from '#/hooks/profile-pictures/useUpdateProfilePictures';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { alert } from '#/platform/dialogs';
import { hapticFeedback } from '#/platform/haptics';
import { ProfilePicturesWithResultsAtom } from '#/states/ProfilePictures/profilePicturesAtom';
import { mergeResults, remainingOf } from '#/transformers/profile/pictureDraft';
import { urlsOf, type ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

const getDraft = () => AppAtomStore.get(ProfilePicturesWithResultsAtom);

export function useEditProfileImagesScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { showToast } = useBlurToast();
  const { profilePicturesWithResults: draft, setProfilePicturesWithResults: setDraft } =
    useProfilePicturesWithResults({ keepPreviousData: true });
  const analysis = useProfileUploadedPictureAnalysisResult();
  const { addProfilePicture, arrangeProfilePictures } = useUpdateProfilePictures();
  const busy = { add: useBusy(), save: useBusy() };
  const last = useRef(Promise.resolve(true));

  /** As the backend holds them. */
  const accepted = urlsOf(analysis.data ?? []);
  const remaining = remainingOf(draft);
  const isKnown = analysis.data !== undefined;

  /** A picture may arrive during a save, and is then added after it. A failure leaves everything as the person sees it. */
  const run = (kind: 'add' | 'save', record: string, change: () => Promise<ProfilePictureWithResult[]>) =>
    busy[kind].run(() => {
      const earlier = last.current;
      // Were the answers shown in another order, a deleted picture would come back.
      const inOrder = change().finally(() => earlier);
      last.current = inOrder.then(
        (results) => {
          setDraft(mergeResults(getDraft(), results));
          return true;
        },
        (error: unknown) => {
          if (isUntold(error)) return false;
          LoggerService[kind === 'add' ? 'warn' : 'error'](record, { error });
          hapticFeedback('notificationError');
          showToast({ title: t('editProfileImages.save.error') });
          return false;
        },
      );
      return last.current;
    });

  const addImage = (url: string) =>
    run('add', 'Error adding profile image', async () => {
      const startedAt = Date.now();
      const results = await addProfilePicture(url);
      LoggerService.info('Profile Image analyzed', { asset: url, duration: Date.now() - startedAt });
      return results;
    });

  const markImageAsDeleted = (url: string) => {
    const pictures = getDraft();
    if (remainingOf(pictures).length < 2) return;
    setDraft(
      pictures.map((picture) => (picture.url === url ? { ...picture, markedAsDeleted: true } : picture)),
    );
  };

  const saveUpdatedImagesList = (order: string[]) =>
    run('save', 'Error saving profile image changes', () =>
      arrangeProfilePictures({ order, removed: urlsOf(draft) }),
    );

  const saveAndClose = async (order: string[]) => {
    const adding = busy.add.isBusy ? last.current : true;
    if (!(await saveUpdatedImagesList(order))) return;
    // A picture that couldn't be added meanwhile can be added again.
    if (!(await adding)) return;
    hapticFeedback('notificationSuccess');
    if (navigation.isFocused()) navigation.goBack();
  };

  const reorderImagesList = async (order: ProfilePictureWithResult[]) => {
    const before = getDraft();
    if (urlsOf(order).join() === urlsOf(remainingOf(before)).join()) return;
    setDraft([...order, ...before.filter(({ markedAsDeleted }) => markedAsDeleted)]);
    if (order[0]?.url === accepted[0]) {
      await saveUpdatedImagesList(urlsOf(order));
      return;
    }
    await alert({
      title: t('editProfileImages.reorder.title'),
      message: t('editProfileImages.reorder.description'),
      buttons: [{ text: t('editProfileImages.reorder.confirm') }],
    });
  };

  const saveChanges = async () => {
    hapticFeedback('selection');
    const order = urlsOf(remaining);
    if (!isKnown || order.join() === accepted.join()) {
      navigation.goBack();
      return;
    }
    if (accepted.length === 0 || order[0] === accepted[0]) {
      await saveAndClose(order);
      return;
    }
    navigateToVerification({
      params: {
        // Only the picture that the selfie was compared with may come first.
        onSuccess: ({ verifiedPictureUrl: verified }) => {
          if (verified) void saveAndClose([verified, ...order.filter((url) => url !== verified)]);
          // They were verified on another phone meanwhile, by another picture.
          else void saveChanges();
        },
      },
    });
  };

  return {
    pictures: remaining,
    mainImageUrl: remaining[0]?.url,
    read: { ...analysis, data: isKnown || draft.length > 0 ? remaining : undefined, isPending: false },
    showPlaceholder: isKnown && draft.length < MAX_PROFILE_PICTURES,
    hasMoreThanOneImage: remaining.length > 1,
    isAnalyzing: busy.add.isBusy,
    isSaving: busy.save.isBusy,
    addImage,
    markImageAsDeleted,
    reorderImagesList,
    saveChanges,
  };
}

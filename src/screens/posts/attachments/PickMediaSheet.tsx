import type { RefObject } from 'react';

import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useVideoUploadFF } from './postFeatureFlags';

interface Props {
  actionSheetRef: RefObject<ActionSheetHandle | null>;
  onPickPhoto(): void;
  onPickVideo(): void;
}

export function PickMediaSheet({ actionSheetRef, onPickPhoto, onPickVideo }: Props) {
  const { t } = useLocalization();
  const { isVideoUploadEnabled } = useVideoUploadFF();
  const close = (then?: () => void) => actionSheetRef.current?.close(then);
  return (
    <ActionSheet bottomSheetRef={actionSheetRef}>
      <ActionSheet.Container>
        <ActionSheet.Card>
          <ActionSheet.Item
            label={t('addMusicFeedPostStack.pickMedia.photo')}
            onPress={() => close(onPickPhoto)}
          />
          {isVideoUploadEnabled && (
            <ActionSheet.Item
              label={t('addMusicFeedPostStack.pickMedia.video')}
              onPress={() => close(onPickVideo)}
            />
          )}
        </ActionSheet.Card>
      </ActionSheet.Container>
    </ActionSheet>
  );
}

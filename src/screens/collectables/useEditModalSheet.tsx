import { useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { prefetchOptimizedImages } from '#/components/images/prefetchOptimizedImages';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { SheetContext } from '#/components/sheets/SheetContext';
import { OBText } from '#/components/text/OBText';
import { useCollectedStatistics } from '#/hooks/collectables/useCollectedStatistics';
import {
  useItemReleasesDownloads,
  usePlayableCollectableDownloadState,
} from '#/hooks/collectables/useItemReleasesDownloads';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { Color } from '#/theme/Color';
import type { AnyItem } from '#/transformers/item/types';

interface EditModalProps {
  item: AnyItem;
  /** For what somebody else has collected. */
  hideDownload: boolean;
  onReplaceItem?(): void;
  onDelete?(): void;
  onShare?(): void;
  onRequestDownload?(): void;
}

/** What can be done with a collected release. */
export function useEditModalSheet() {
  const { openBottomSheet, closeBottomSheet, expandBottomSheet } = useBottomSheet();
  return {
    openEditModal: (options: EditModalProps) =>
      openBottomSheet(<EditModal {...options} />, {
        label: options.item.name,
        rounded: false,
        showHandle: false,
      }),
    closeEditModal: closeBottomSheet,
    expandEditModal: expandBottomSheet,
  };
}

function EditModal({
  item,
  hideDownload,
  onReplaceItem,
  onDelete,
  onShare,
  onRequestDownload,
}: EditModalProps) {
  const { t } = useLocalization();
  const { close } = useContext(SheetContext);
  const { notPlaced } = useCollectedStatistics();
  const { addDownload, removeDownload } = useItemReleasesDownloads();
  const { downloadState } = usePlayableCollectableDownloadState(item);
  const paddingBottom = useFormSheetBottomPadding();

  const download = () => {
    void addDownload(item);
    void prefetchOptimizedImages(item.artwork);
  };
  const row = (label: string, icon: ReactNode, onPress: () => void) => (
    <PressableHighlight onPress={() => close(onPress)} style={styles.row}>
      <View style={styles.icon}>{icon}</View>
      <OBText variant="14BoldParagraph">{label}</OBText>
    </PressableHighlight>
  );

  return (
    <View style={{ paddingBottom }}>
      {onReplaceItem &&
        !!notPlaced &&
        row(
          t('editGrid.modal.replace'),
          <ObluneImage source={item.artwork} style={styles.artwork} />,
          onReplaceItem,
        )}
      {onDelete && row(t('track.removeGridItem.label'), <Sign name="delete" />, onDelete)}
      {onShare && row(t('common.share'), <Sign name="share" />, onShare)}
      {downloadState
        ? row(
            t('common.remove'),
            <DownloadSign color={Color.WHITE} ground={Color.GREEN} />,
            () => void removeDownload(item),
          )
        : !hideDownload &&
          row(
            t('common.download'),
            <DownloadSign color={Color.BLACK_90_SOLID} ground={Color.WHITE_95_SOLID} />,
            download,
          )}
      {onRequestDownload &&
        row(t('library.requestDownloadLink'), <Sign name="downloadFile" />, onRequestDownload)}
    </View>
  );
}

const Sign = ({ name }: { name: IconName }) => <Icon name={name} size={20} />;

const DownloadSign = ({ color, ground }: { color: string; ground: string }) => (
  <View style={[styles.download, { backgroundColor: ground }]}>
    <Icon name="download" size={16} color={color} />
  </View>
);

const ICON_BOX = 24;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 20 },
  // Aligns the labels.
  icon: { width: ICON_BOX, height: ICON_BOX, alignItems: 'center', justifyContent: 'center' },
  artwork: { width: ICON_BOX, height: ICON_BOX, borderRadius: 4 },
  download: {
    width: ICON_BOX,
    height: ICON_BOX,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
  },
});

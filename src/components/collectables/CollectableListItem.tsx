import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { AnyItem } from '#/transformers/item/types';
import {
  CollectableContainer,
  CollectableDescription,
  CollectableImage,
  CollectableTitle,
} from './CollectableRow';

interface Props<Item> {
  item: Item;
  trailing?: ReactNode;
  onPress?(item: Item): void;
  style?: StyleProp<ViewStyle>;
}

export function CollectableListItem<Item extends AnyItem>({ item, trailing, onPress, style }: Props<Item>) {
  const { t } = useLocalization();
  const { artwork, resource, artistName } = item;
  return (
    <CollectableContainer trailing={trailing} onPress={onPress && (() => onPress(item))} style={style}>
      <CollectableImage artwork={artwork} resource={resource} />
      <View style={styles.texts}>
        <CollectableTitle item={item} />
        <CollectableDescription
          item={item}
          label={resource === ResourceType.Album ? t('album.label', { artistName }) : artistName}
        />
      </View>
    </CollectableContainer>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });

import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import type { getTranslation } from '#/localization/translator';
import type { PagerTab } from './pager/PagerTabBar';

/** Between the header of a page and what it shows. */
export const CONTENT_TOP_OFFSET = 12;

const BOX = 32;
const GLYPH = 22;

type Texts = typeof getTranslation;

const tab = (key: string, icon: IconName, label: string): PagerTab => ({
  key,
  label,
  icon: (
    <View style={styles.icon}>
      <Icon name={icon} size={GLYPH} />
    </View>
  ),
});

export const PROFILE_TABS = (t: Texts) => [
  tab('grid', 'gridTab', t('profile.tabs.overview')),
  tab('posts', 'post', t('profile.tabs.posts')),
  tab('replies', 'reply', t('profile.tabs.replies')),
  tab('collection', 'collectionCD', t('profile.sections.collection.title')),
];

export const ARTIST_PROFILE_TABS = (t: Texts) => [
  tab('grid', 'artistProfileTabHighlights', t('profile.tabs.highlights')),
  tab('replies', 'artistProfileTabReviews', t('profile.tabs.reviews')),
  tab('posts', 'artistProfileTabPosts', t('profile.tabs.posts')),
  tab('collection', 'artistProfileTabMusic', t('profile.tabs.music')),
];

const styles = StyleSheet.create({
  icon: { width: BOX, height: BOX, alignItems: 'center', justifyContent: 'center' },
});

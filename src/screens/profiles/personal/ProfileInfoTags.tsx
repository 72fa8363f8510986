import { StyleSheet, View } from 'react-native';

import { TagBase } from '#/components/tags/TagBase';
import type { City } from '#/transformers/formatting/cities';
import { getAge } from '#/transformers/formatting/moments';

interface Props {
  birthday: Date | null;
  city: City | null;
}

export function ProfileInfoTags({ birthday, city }: Props) {
  if (!birthday && !city) return null;
  return (
    <View style={styles.tags}>
      {birthday && <TagBase isSmall label={String(getAge(birthday))} icon="🎂" />}
      {city && <TagBase isSmall label={city.name} icon={city.emoji} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});

import { useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openStore } from '#/services/controlled-update/openStore';
import { RecommendedUpdateAtom } from '#/states/ControlledUpdate/controlledUpdateAtoms';
import { Color } from '#/theme/Color';

export function RecommendedUpdateBanner() {
  const { t } = useLocalization();
  const setRecommendedUpdate = useSetAtom(RecommendedUpdateAtom);
  const close = () => setRecommendedUpdate((update) => update && { ...update, ignored: true });

  return (
    <View style={styles.banner}>
      <PressableOpacity accessibilityRole="button" onPress={openStore} style={styles.offer}>
        <Icon
          name="appDownload"
          width={30}
          height={60}
          fill="none"
          color={Color.BLACK_90_SOLID}
          style={styles.icon}
        />
        <View style={styles.texts}>
          <OBText variant="12BoldParagraph" color={Color.BLACK_90_SOLID} transform="uppercase">
            {t('controlledUpdate.recommended.title')}
          </OBText>
          <OBText variant="12MonoParagraph" color={Color.BLACK_90_SOLID} transform="uppercase">
            {t('controlledUpdate.recommended.description')}
          </OBText>
        </View>
      </PressableOpacity>
      <PressableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        onPress={close}
        style={styles.close}
      >
        <IconFont name="x" size={20} color={Color.BLACK_90_SOLID} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  offer: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { flexShrink: 0 },
  texts: { flexShrink: 1, gap: 8 },
  close: { flexGrow: 1, alignItems: 'flex-end' },
});

import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';

import type { DspConnectionProvider } from '#/api/oblune/graphql/generated';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';

export type MusicProviderActionSheetHandle = ActionSheetHandle<{ provider: DspConnectionProvider }>;

interface MusicProviderActionSheetProps {
  sheetRef: RefObject<MusicProviderActionSheetHandle | null>;
}

export function MusicProviderActionSheet({ sheetRef }: MusicProviderActionSheetProps) {
  const { t } = useLocalization();
  const navigation = useNavigation();

  return (
    <ActionSheet bottomSheetRef={sheetRef} label={t('settings.musicProvider.label')}>
      {({ data }) =>
        data && (
          <ActionSheet.Container>
            <ActionSheet.Card>
              <ActionSheet.Item
                destructive
                label={t('settings.musicProvider.disconnect')}
                onPress={() => navigation.navigate('ConfirmDisconnectMusicProvider', data)}
              />
            </ActionSheet.Card>
          </ActionSheet.Container>
        )
      }
    </ActionSheet>
  );
}

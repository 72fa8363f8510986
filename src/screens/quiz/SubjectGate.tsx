import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useReadState } from '#/hooks/query/useReadState';
import { openTab } from '#/navigation/openInTab';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import type { useGetQuizSubject } from './data/useGetQuizSubject';

interface Props {
  of: ReturnType<typeof useGetQuizSubject>;
  /** The page, which can also wait for the subject. */
  children: ReactElement;
}

/** Without its subject a page has nothing to show but the reason, and the way back. */
export function SubjectGate({ of: subject, children }: Props) {
  const { t } = useLocalization();
  const { verticalInset } = useVerticalInsets();
  const goBack = useGoBack();
  const state = useReadState(subject);
  if (state === 'waiting' || state === 'there') return children;
  return (
    <View style={[MainStyles.screen, verticalInset]}>
      <View style={styles.header}>
        <IconButton
          icon="backArrowLeft"
          size={19}
          hitSlop={20}
          accessibilityLabel={t('common.back')}
          onPress={goBack}
        />
      </View>
      {state === 'failed' ? (
        <ErrorPlaceholder onRetry={() => subject.refetch()} />
      ) : (
        <Placeholder
          glyph="quiz"
          title={t('musicQuiz.noSubject.title')}
          subtitle={t('musicQuiz.noSubject.subtitle')}
          action={{ label: t('musicQuiz.noSubject.action'), onPress: () => openTab('MusicQuizStack') }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, justifyContent: 'center', alignItems: 'flex-start', paddingLeft: 16 },
});

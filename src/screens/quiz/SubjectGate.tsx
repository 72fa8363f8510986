import type { ReactElement } from 'react';
import { View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { HeaderFrame } from '#/components/header/HeaderFrame';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState } from '#/hooks/query/useReadState';
import { navigateToQuizTab } from '#/navigation/navigateTo';
import { MainStyles } from '#/theme/layout';
import type { useGetQuizSubject } from './data/useGetQuizSubject';

interface Props {
  of: ReturnType<typeof useGetQuizSubject>;
  /** The page, which can also wait for the subject. */
  children: ReactElement;
}

/** Without its subject a page has nothing to show but the reason, and the way back. */
export function SubjectGate({ of: subject, children }: Props) {
  const { t } = useLocalization();
  const state = useReadState(subject);
  if (state === 'waiting' || state === 'there') return children;
  return (
    <View style={MainStyles.screen}>
      <HeaderFrame left={<BackButton />} />
      {state === 'failed' ? (
        <ErrorPlaceholder onRetry={() => subject.refetch()} />
      ) : (
        <Placeholder
          glyph="quiz"
          title={t('musicQuiz.noSubject.title')}
          subtitle={t('musicQuiz.noSubject.subtitle')}
          action={{ label: t('musicQuiz.noSubject.action'), onPress: navigateToQuizTab }}
        />
      )}
    </View>
  );
}

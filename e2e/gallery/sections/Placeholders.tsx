/*
 * Shows what stands in for content: errors, empty lists, skeletons and short notices. The error
 * and empty placeholders are repeated for each size. Their actions, like the Notice button, only
 * set one text, and the notification at the end displays it, so a press on any of them can be
 * checked in the same place. The error toast goes its own way through a hook.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { TemporaryUINotification } from '#/components/notices/TemporaryUINotification';
import { useErrorToast } from '#/components/notices/useErrorToast';
import { DefaultEmptyPlaceholder } from '#/components/placeholders/DefaultEmptyPlaceholder';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { GeneralErrorPlaceholder } from '#/components/placeholders/GeneralErrorPlaceholder';
import {
  Placeholder,
  PlaceholderSizeContext,
  type PlaceholderSize,
} from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { TagSkeletons } from '#/components/skeletons/TagSkeletons';
import { SPACING_VERTICAL } from '#/theme/spacing';

/**
 * The type makes sure that each entry is a known size, but not that a size added to it later is
 * listed here.
 */
const SIZES: PlaceholderSize[] = ['screen', 'list', 'section'];

/**
 * The size reaches the two placeholders through the context around them, not as a prop.
 * Placeholders outside that loop get whatever size the context has by default.
 */
export function Placeholders() {
  // Shared by the retry, the quiz action and the Notice button, so a later press replaces the
  // earlier text. The notification gets the setter as well as the text, which lets it change the
  // text from its side.
  const [notice, setNotice] = useState('');
  // Called through an arrow function further down, so that the press event is not passed on as an
  // argument.
  const showError = useErrorToast();
  return (
    <View style={{ gap: SPACING_VERTICAL[16] }}>
      {SIZES.map((size) => (
        <PlaceholderSizeContext key={size} value={size}>
          <ErrorPlaceholder onRetry={() => setNotice('Trying again')} />
          <Placeholder
            glyph="tabMusicQuiz"
            title="No quiz results yet"
            subtitle="Your best rounds will show up here."
            action={{ label: 'Play a quiz', onPress: () => setNotice('A quiz') }}
          />
        </PlaceholderSizeContext>
      ))}
      <DefaultEmptyPlaceholder />
      <GeneralErrorPlaceholder title="This channel has moved on" />
      <WaitingRows />
      <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
        <Skeleton width={48} height={48} radius="round" />
        <Skeleton width={96} height={14} radius={4} />
        <ObluneButtonSkeleton width={72} height={27} />
      </View>
      <TagSkeletons count={7} />
      <TagSkeletons count={5} isSmall />
      <ObluneMonoButton label="Notice" onPress={() => setNotice('Added to your wall')} />
      <ObluneMonoButton label="Error toast" colorVariant="secondary" onPress={() => showError()} />
      <TemporaryUINotification notification={notice} setNotification={setNotice} />
    </View>
  );
}

import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '#/components/skeletons/Skeleton';
import { useFrame } from '#/platform/frame';
import { SHORT_SCREEN } from '#/theme/layout';

export const MEMBERS_PICTURE_SIZE = 80;

/** Stays above a list of members; on short phones it lies down, to leave the list its room. */
export function MembersHead({ picture, children }: PropsWithChildren<{ picture: ReactNode }>) {
  const isShort = useFrame().height < SHORT_SCREEN;
  return (
    <View style={[styles.head, isShort && styles.lying]}>
      {picture}
      <View style={[styles.texts, isShort && styles.beside]}>{children}</View>
    </View>
  );
}

interface SkeletonProps {
  radius: 'round' | number;
  /** How wide and high each part below the picture is. */
  parts: readonly (readonly [width: number, height: number])[];
}

/** Keeps the room, so that the members don't jump away under a finger. */
export const MembersHeadSkeleton = ({ radius, parts }: SkeletonProps) => (
  <MembersHead
    picture={<Skeleton width={MEMBERS_PICTURE_SIZE} height={MEMBERS_PICTURE_SIZE} radius={radius} />}
  >
    {parts.map(([width, height]) => (
      <Skeleton key={height} width={width} height={height} radius="round" />
    ))}
  </MembersHead>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  lying: { flexDirection: 'row' },
  texts: { alignItems: 'center', gap: 12 },
  beside: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
});

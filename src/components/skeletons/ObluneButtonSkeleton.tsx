import type { DimensionValue } from 'react-native';

import { Skeleton } from './Skeleton';

interface ObluneButtonSkeletonProps {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
}

export const ObluneButtonSkeleton = ({ width, height, borderRadius = 48 }: ObluneButtonSkeletonProps) => (
  <Skeleton width={width} height={height} radius={borderRadius} />
);

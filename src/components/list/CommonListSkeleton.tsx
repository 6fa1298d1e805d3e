import type { ComponentType } from 'react';
import { CommonList } from './CommonList';
import { FlatListHeaderSkeleton } from './FlatListHeaderSkeleton';

interface Props {
  rows: number;
  itemTemplate: ComponentType<{ item: object; index: number }>;
  /** Where the lines between the rows begin. */
  left?: number;
}

/** A placeholder for a `CommonList` that is loading. */
export const CommonListSkeleton = ({ rows, itemTemplate, left }: Props) => (
  <CommonList
    data={Array.from({ length: rows }, (_, id) => ({ id }))}
    itemTemplate={itemTemplate}
    ListHeaderComponent={FlatListHeaderSkeleton}
    left={left}
  />
);

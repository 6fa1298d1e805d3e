import { ListItem } from '@/components/rows/ListItem';
import { CommonList } from './CommonList';
import { SectionList } from './SectionList';
import { SimpleList } from './SimpleList';
import { SwipeList } from './SwipeList';

export { FlatListHeader } from './FlatListHeader';
export { FlatListHeaderSkeleton } from './FlatListHeaderSkeleton';

/** The lists, named after their use. */
export const FlatList = { CommonList, SectionList, SimpleList, SwipeList, ListItem } as const;

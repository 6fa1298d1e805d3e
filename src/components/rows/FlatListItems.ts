import { MyCards } from '@/components/card/MyCards';
import { MyDeposit } from './MyDeposit';
import { MyDestination } from './MyDestination';
import { MyDevice } from './MyDevice';
import { MyTagList } from './MyTagList';
import { MyTavoroTransactions } from './MyTavoroTransactions';
import { MyTransactions } from './MyTransactions';
import * as skeletons from './RowSkeletons';

/** The rows of the app's lists, each with its placeholder. */
export const FlatListItems = {
  MyCards,
  MyDeposit,
  MyDestination,
  MyDevice,
  MyTagList,
  MyTavoroTransactions,
  MyTransactions,
  ...skeletons,
} as const;

import type { ContactType } from '@/core/constants/transfers';
import { useAppSelector } from '@/core/statestore/store';
import { operatorName } from '@/core/util/operatorName';
import { findOperator } from '@/core/util/operators';
import { findImage } from '@/theme/images';
import type { SavedContact } from '../types';
import { SavedList } from './SavedList';
import type { SavedLook } from './SavedRow';
import { useSavedItems } from './useSavedItems';

interface Props {
  contactType: ContactType;
  onItem: (number: string, item: SavedContact) => void;
  headerTitle?: string;
  /** The word for one item in the sheet that renames it: "پلاک", "تسهیلات". */
  entityName?: string;
  /** For what is no mobile number: icon and subtitle in place of the operator's. */
  lookOf?: (item: SavedContact) => SavedLook;
}

/** The bank is sent an item with what its row says. */
const withLook = (item: SavedContact, { icon, subtitle }: SavedLook) => ({ ...item, icon, subtitle });

/** Loads and lists the saved numbers of one type, under a form that they fill. Draws nothing when there are none. */
export default function FrequentlyNumbers({
  contactType,
  onItem,
  headerTitle = 'شماره های پر‌مراجعه',
  entityName = 'تلفن‌ همراه',
  lookOf,
}: Props) {
  const saved = useSavedItems(contactType);
  const prefixes = useAppSelector((state) => state.app.packageOperators);

  const operatorLook = ({ number, title }: SavedContact): SavedLook => {
    const operator = findOperator(number, prefixes);
    return {
      source: findImage(operator),
      subtitle: [operatorName(operator), title && number].filter(Boolean).join(' '),
    };
  };

  const isShown = saved.items ? saved.items.length > 0 : saved.failed || saved.isWithheld;
  if (!isShown) return null;
  return (
    <SavedList
      {...{ entityName, onItem }}
      title={headerTitle}
      saved={lookOf ? { ...saved, rename: (item, title) => saved.rename(withLook(item, lookOf(item)), title) } : saved}
      lookOf={lookOf ?? operatorLook}
    />
  );
}

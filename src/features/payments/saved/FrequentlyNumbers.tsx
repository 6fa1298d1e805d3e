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
  /** What one item is called in the sheet that renames it: "پلاک", "تسهیلات". */
  entityName?: string;
  /** For items that aren't mobile numbers: the icon and the subtitle, in place of the operator's. */
  lookOf?: (item: SavedContact) => SavedLook;
}

/** When an item is renamed, the bank gets the icon and the subtitle of its row too. */
const withLook = (item: SavedContact, { icon, subtitle }: SavedLook) => ({ ...item, icon, subtitle });

/** Loads and lists the saved numbers of one type, below a form that they fill in. Renders nothing if there are none. */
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

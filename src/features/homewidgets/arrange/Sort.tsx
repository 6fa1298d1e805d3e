import { useMemo, useState, type ReactNode } from 'react';
import { SortableList } from '@/components';
import { showToast } from '@/core/toast';
import type { SortRow } from '@/core/types/widget';
import { Heading, useListStyles, type HeadingProps } from './Heading';
import { keyOf, labelOf, ROW_HEIGHT } from './rows';
import { usePublished } from './usePublished';
import { MARK_WIDTH, UserDataTemplate } from './UserDataTemplate';

interface Props extends HeadingProps {
  /** The rows that are chosen at the start. Read only on mount. */
  userData: SortRow[];
  /** The other rows. Those that arrive later are added at the end. */
  availableData: SortRow[];
  /** How many rows may be chosen. Without it there is no limit. */
  maxLength?: number | null;
  /** False: rows are chosen with a star instead of a switch. */
  switchButton?: boolean;
  footer?: ReactNode;
}

/** Rows that can be chosen and put in order. The chosen ones are written to the store in the order of the screen. */
export const Sort = ({ userData, availableData, maxLength, switchButton = true, footer, ...heading }: Props) => {
  const [arranged, setArranged] = useState(userData);
  const [selected, setSelected] = useState(() => userData.map(keyOf));
  const known = arranged.map(keyOf);
  const rows = [...arranged, ...availableData.filter((row) => !known.includes(keyOf(row)))];
  usePublished(useMemo(() => arranged.filter((row) => selected.includes(keyOf(row))), [arranged, selected]));

  const onAddData = (key: string) => {
    if (selected.includes(key)) return setSelected(selected.filter((other) => other !== key));
    if (selected.length >= (maxLength ?? Infinity))
      return showToast('خطای غیرمجاز', 'تعداد آیتم‌ها بیش از حد مجاز است.');
    setArranged(rows);
    setSelected([...selected, key]);
  };

  return (
    <SortableList
      {...useListStyles()}
      {...{ keyOf, labelOf, footer }}
      items={rows}
      onReorder={setArranged}
      rowHeight={ROW_HEIGHT}
      dividerStart={MARK_WIDTH}
      header={<Heading {...heading} />}
      renderItem={(row) => (
        <UserDataTemplate
          {...{ row, switchButton }}
          selected={selected.includes(keyOf(row))}
          onToggle={() => onAddData(keyOf(row))}
        />
      )}
    />
  );
};

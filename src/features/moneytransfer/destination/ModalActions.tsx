import { DataList, TitledSheet, type SheetRef } from '@/components';
import type { PermissionKeys } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';

export interface ActionRow {
  title: string;
  icon: IconName;
  action: () => unknown;
  permission?: PermissionKeys;
  final?: boolean;
}

interface Props {
  sheet: SheetRef;
  title?: string;
  subtitle?: string;
  data: ActionRow[];
}

/** A menu that closes when an action is chosen. */
export const ModalActions = ({ sheet, title, subtitle, data }: Props) => {
  const choose = ({ action }: ActionRow) => {
    sheet.current?.dismiss();
    action();
  };

  return (
    <TitledSheet ref={sheet} title={title} subtitle={subtitle} accessibilityLabel={subtitle} snapPoints={['50%']}>
      <DataList data={data} onPress={choose} />
    </TitledSheet>
  );
};

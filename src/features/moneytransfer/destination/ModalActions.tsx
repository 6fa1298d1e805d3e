import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { DataList, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import type { PermissionKeys } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

export interface ActionRow {
  title: string;
  icon: IconName;
  action: () => unknown;
  permission?: PermissionKeys;
}

interface Props {
  ref: Ref<SheetHandle | null>;
  title?: string;
  subtitle?: string;
  data: ActionRow[];
}

/** A menu that closes with every choice. */
export const ModalActions = ({ ref, title, subtitle, data }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle<SheetHandle | null, SheetHandle | null>(ref, () => sheet.current);
  const close = () => sheet.current?.dismiss();

  const choose = ({ action }: ActionRow) => {
    // A second press can land while the sheet is on its way out.
    if (!sheet.current?.isOpen()) return;
    close();
    action();
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['50%']}
      indicator={false}
      scrollable
      accessibilityLabel={title || subtitle}
      headerComponent={<DetailHeader title={title} subtitle={subtitle} onClose={close} />}
    >
      <DataList data={data} onPress={choose} style={styles.list} />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  list: { margin: SPACE_AROUND.medium },
});

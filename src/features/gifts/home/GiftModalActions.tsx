import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DataList, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { SPACE_AROUND } from '@/theme/sizes';

const ACTIONS = [
  {
    title: 'ارسال هدیه',
    subtitle: 'می‌خواهید کسی را خوشحال کنید؟ همین حالا برایش هدیه بفرستید.',
    icon: 'ArrowLeft',
    permission: PERMISSION_KEYS.SEND_DIGITAL_PRESENT,
    route: ROUTE_NAMES.giftListAnimations,
  },
  {
    title: 'تاریخچه',
    subtitle: 'خلاصه‌ای از هدیه‌های ارسالی و دریافتی را یکجا ببینید.',
    icon: 'ArrowLeft',
    permission: PERMISSION_KEYS.HISTORY_DIGITAL_PRESENT,
    route: ROUTE_NAMES.giftHistory,
  },
] as const;

/** What can be done with gifts. It never presents itself. */
export default function GiftModalActions({ getModalRef }: { getModalRef: (sheet: SheetHandle) => void }) {
  const sheet = useRef<SheetHandle>(null);
  const dismiss = () => sheet.current?.dismiss();
  return (
    <NewModalSheet
      ref={sheet}
      getRef={getModalRef}
      snapPoints={['60%', '80%', '100%']}
      index={1}
      indicator={false}
      headerComponent={<DetailHeader title="هدیه دیجیتال" onClose={dismiss} />}
    >
      <DataList
        separate
        data={ACTIONS}
        onPress={({ route }) => {
          dismiss();
          navigate(route);
        }}
        firstSection={7}
        style={styles.list}
      />
    </NewModalSheet>
  );
}

const styles = StyleSheet.create({
  list: { margin: SPACE_AROUND.medium },
});

import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText, ErrorWidgetContainer, FlatListItems, Loading, TitledSheet, type SheetHandle } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { quietly } from '@/core/net/quietly';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { DeviceApi, type DeviceRecord } from '@/features/signin';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { TitledCard } from '../TitledCard';
import { DeviceDetails } from './DeviceDetails';

const { MyDevice, MyDeviceSkeleton } = FlatListItems;

const getMyDevices = async () => recordsIn((await DeviceApi.getMineDevice()).data);

/** This device, and the others on which the customer has signed in, which can be removed. */
export const MyDevices = () => {
  const { data, loading, reload } = useCurrent(getMyDevices);
  /** Devices that the bank has removed. They are hidden even if the list can't be loaded again. */
  const [removed, setRemoved] = useState<readonly Id[]>([]);
  const [selected, setSelected] = useState<DeviceRecord>();
  const sheet = useRef<SheetHandle>(null);
  /** The device to remove once the sheet has closed. */
  const doomed = useRef<DeviceRecord>(undefined);

  useEffect(() => {
    if (selected) sheet.current?.present();
  }, [selected]);

  const [terminateMyDevice, isRemoving] = useLockedRequest(async ({ id }: DeviceRecord) => {
    // Also after a refusal: an earlier removal may have arrived late, and the device is gone.
    await DeviceApi.terminateMineDevice(id).finally(() => void quietly(reload));
    setRemoved((before) => [...before, id]);
  });

  // A copy is a new object, so that pressing the same row again opens the sheet again.
  const openDetailModal = (device: DeviceRecord) => setSelected({ ...device });
  const closeModalOnTerminate = () => {
    doomed.current = selected;
    sheet.current?.dismiss();
  };
  const onDismiss = () => {
    if (doomed.current) void terminateMyDevice(doomed.current);
    doomed.current = undefined;
  };

  if (!data && !loading) return <ErrorWidgetContainer missing="فهرست دستگاه‌ها" getData={reload} />;

  const current = data?.filter((device) => device.current);
  const history = data?.filter((device) => !device.current && !removed.includes(device.id));
  const rowsOf = (devices: DeviceRecord[] | undefined, expected: number) => {
    if (!devices) return Array.from({ length: expected }, (_, place) => <MyDeviceSkeleton key={place} />);
    if (devices.length) return devices.map((item) => <MyDevice key={item.id} item={item} onPress={openDetailModal} />);
    return <CustomText textMessage="دستگاهی وجود ندارد." fontSize={FontSize.xSmall} style={styles.none} />;
  };

  return (
    <>
      <TitledCard title="دستگاه فعال">{rowsOf(current, 1)}</TitledCard>
      <TitledCard title="تاریخچه‌ی دستگاه‌های لاگین">{rowsOf(history, 2)}</TitledCard>
      <TitledSheet
        ref={sheet}
        title="جزئیات دستگاه"
        snapPoints={['80%', '90%']}
        backgroundColor={Colors.background}
        onDismiss={onDismiss}
      >
        {selected && <DeviceDetails data={selected} onPress={closeModalOnTerminate} />}
      </TitledSheet>
      {isRemoving && <Loading />}
    </>
  );
};

const styles = StyleSheet.create({
  none: { padding: SPACE_AROUND.medium },
});

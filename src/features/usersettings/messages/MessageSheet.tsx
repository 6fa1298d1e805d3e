import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { runRelatedAction, textIn } from '@/core/navigation/relatedAction';
import { useAppSelector } from '@/core/statestore/store';
import { miladitoShamsi } from '@/core/util/dates';
import { VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { MessageDetail } from './api';

/** Opens with every new `detail`. */
export const MessageSheet = ({ detail }: { detail: MessageDetail | undefined }) => {
  const inset = useAppSelector((state) => state.app.bottom);
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    if (detail) sheet.current?.present();
  }, [detail]);

  const action = detail?.data ?? {};
  const hasAction = [action.internalUrl, action.externalUrl, action.internalPage, action.entityId].some(textIn);
  const close = () => sheet.current?.dismiss();
  const follow = () => {
    close();
    return runRelatedAction(action);
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['70%']}
      indicator={false}
      scrollable
      headerComponent={
        <DetailHeader
          title={detail?.title ?? undefined}
          subtitle={miladitoShamsi(detail?.createdDate, 'dddd jD jMMMM jYYYY HH:mm')}
          onClose={close}
        />
      }
      footerButtons={
        hasAction ? (
          <View style={[styles.padded, { paddingBottom: SPACE_AROUND.medium + inset }]}>
            <Button buttonLabel="مشاهده جزئیات" onSubmit={follow} />
          </View>
        ) : undefined
      }
    >
      <CustomText textMessage={detail?.description ?? ''} fontFamily={VazirFont.thin} style={styles.padded} />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  padded: { padding: SPACE_AROUND.medium },
});

/*
 * Shows one message in a bottom sheet, with a button if the message leads somewhere. The parent
 * passes the message and the sheet opens itself through its ref.
 */
import { useEffect, useRef } from 'react';
import { Button, CustomText, TitledSheet, type SheetHandle } from '@/components';
import { runRelatedAction, textIn } from '@/core/navigation/relatedAction';
import { miladitoShamsi } from '@/core/util/dates';
import type { MessageDetail } from './api';

/** The sheet opens whenever it gets a new `detail`. */
export const MessageSheet = ({ detail }: { detail: MessageDetail | undefined }) => {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    if (detail) sheet.current?.present();
  }, [detail]);

  const action = detail?.data ?? {};
  // One usable target of the four is enough for the button. Without `data` the action is an empty
  // object, so there is none.
  const hasAction = [action.internalUrl, action.externalUrl, action.internalPage, action.entityId].some(textIn);
  const follow = () => {
    // The sheet is closed first, so that it doesn't stay on top of what the action opens.
    sheet.current?.dismiss();
    return runRelatedAction(action);
  };

  return (
    <TitledSheet
      ref={sheet}
      title={detail?.title ?? undefined}
      subtitle={miladitoShamsi(detail?.createdDate, 'dddd jD jMMMM jYYYY HH:mm')}
      snapPoints={['70%']}
      footer={hasAction && <Button buttonLabel="مشاهده جزئیات" onSubmit={follow} />}
    >
      <CustomText textMessage={detail?.description ?? ''} thin />
    </TitledSheet>
  );
};

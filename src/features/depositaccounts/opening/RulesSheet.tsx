import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, ConsentCommitment, CustomText, DetailHeader, NewModalSheet, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { useAppSelector } from '@/core/statestore/store';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositsApi } from '../api';
import type { DepositData } from '../types';

interface Props {
  sheet: SheetRef;
  product: DepositData;
  /** The bank has recorded the consent, and the sheet is closing. */
  onAccepted: () => void;
}

export const RulesSheet = ({ sheet, product, onAccepted }: Props) => {
  const [consents, setConsents] = useState(false);
  const closings = useRef(0);
  const inset = useAppSelector((state) => state.app.bottom);

  const [accept, isApproving] = useLockedRequest(async () => {
    const before = closings.current;
    await DepositsApi.acceptOpenDepositApprove(product.id);
    // A customer who has closed the sheet meanwhile has turned back, even if it is open again.
    if (closings.current !== before || !sheet.current?.isOpen()) return;
    sheet.current.dismiss();
    onAccepted();
  });

  return (
    <NewModalSheet
      ref={sheet}
      index={0}
      snapPoints={['100%']}
      indicator={false}
      scrollable
      enablePanDownToClose={false}
      pressBehavior="none"
      onDismiss={() => {
        closings.current += 1;
        setConsents(false);
      }}
      contentContainerStyle={styles.content}
      headerComponent={
        <DetailHeader
          title="افتتاح حساب"
          subtitle="قوانین افتتاح حساب در بانک دوراوی"
          onClose={() => sheet.current?.dismiss()}
        />
      }
      stickyFooter
      stickyFooterStyle={styles.footer}
      keyboardOffset={{ closed: inset, opened: 0 }}
      footerButtons={
        <Button
          buttonLabel="قبول شرایط و ادامه"
          disabled={!consents}
          // A press is taken a moment after it is made, when the tick may be gone.
          checkValidation={() => consents && !!sheet.current?.isOpen()}
          onSubmit={accept}
          isLoading={isApproving}
        />
      }
    >
      <CustomText textMessage={product.rules} fontFamily={VazirFont.thin} fontSize={FontSize.xSmall} />
      <ConsentCommitment
        text="مشتری متعهد می‌گردد کلیه مفاد و ریسک‌های احتمالی مندرج در مستندات مذکور را پذیرفته است."
        selected={consents}
        showToggleButton={({ selected }) => setConsents(selected || isApproving)}
        style={styles.consent}
      />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  consent: { marginHorizontal: 0 },
  footer: { padding: SPACE_AROUND.medium },
});

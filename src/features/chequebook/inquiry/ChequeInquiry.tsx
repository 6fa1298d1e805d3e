import { useEffect, useRef, useState } from 'react';
import {
  Button,
  ChequeLayout,
  CommonInput,
  DataList,
  FormContainer,
  QRScannerLayer,
  TitledSheet,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type SheetHandle,
} from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import { persianNumberToEnglish } from '@/core/util/digits';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { ChequeApi } from '../api';
import { CHEQUE_NUMBER_FIELD, chequeMethods, inquiryTypes, type InquiryType } from '../constants';
import { ChequeTips } from './ChequeTips';
import { getInquiryURL, SAYAD_ID_LENGTH, sayadIdIn, sayadIdValidator } from './rules';
import { ScanConfirm } from './ScanConfirm';

/** The first step of every operation with a cheque: its sayad id is typed or scanned. */
export const ChequeInquiry = ({ route, navigation }: ScreenProps<'chequeInquiry'>) => {
  const { service, setting } = route.params;
  const [sayadId, setSayadId] = useState('');
  const [validation, setValidation] = useState(sayadIdValidator.valid());
  const [scan, setScan] = useState<'off' | 'looking' | 'confirming'>('off');
  const endScan = () => setScan('off');
  const kinds = useRef<SheetHandle>(null);

  const shownId = useRef(sayadId);
  useEffect(() => {
    shownId.current = sayadId;
  }, [sayadId]);

  const [onInquiryCheque, isLoading] = useLockedRequest(async (inquiryType?: InquiryType) => {
    const { data } = await ChequeApi.chequeInquiry(sayadId, getInquiryURL(service.key, inquiryType?.id));
    // The next page acts on this cheque, so it must not open once the customer has entered another one.
    if (shownId.current !== sayadId || !navigation.isFocused()) return;
    const isIssue = service.key === chequeMethods.ISSUE;
    if (isIssue && !data?.valid) {
      // Whoever has lost the answer to the order may try again.
      return showToast('شماره چک نامعتبر است.', 'اگر این چک پیش از این ثبت شده باشد، «استعلام چک» آن را نشان می‌دهد.');
    }
    if (!data) return showToast('اطلاعات چک دریافت نشد', 'لطفا دوباره تلاش کنید.');
    const chequeData = { icon: 'SearchCheque', title: sayadId, subTitle: isIssue ? 'بانک دوراوی' : data.bankName };
    navigate(ROUTE_NAMES.chequeInquiryResult, { data, chequeData, type: service, inquiryType, setting });
  });

  const submit = () => {
    // The button is replaced by a spinner then, but the keyboard's key isn't.
    if (isLoading) return;
    const result = sayadIdValidator.validate({ [CHEQUE_NUMBER_FIELD]: sayadId });
    setValidation(result);
    if (!result.isValid) return;
    keyboard.dismiss();
    if (service.key === chequeMethods.INQUIRY) kinds.current?.present();
    else void onInquiryCheque();
  };

  const chooseKind = (kind: InquiryType) => {
    kinds.current?.dismiss();
    void onInquiryCheque(kind);
  };

  const enter = (text: string) => setSayadId(persianNumberToEnglish(text));

  const takeScanned = (code: string) => {
    enter(sayadIdIn(code));
    setScan('confirming');
  };

  const dropScanned = () => {
    setSayadId('');
    endScan();
  };

  return (
    <ChequeLayout
      title={service.title}
      hasBack
      hasCancel={false}
      button
      buttonLabel="استعلام چک"
      loading={isLoading}
      onPress={submit}
    >
      <TourGuideAuxiliary />
      <FormContainer>
        <CommonInput
          testID={CHEQUE_NUMBER_FIELD}
          label="شماره صیاد چک"
          icon="Cheque"
          inputMode="numeric"
          maxLength={SAYAD_ID_LENGTH}
          value={sayadId}
          onChangeText={enter}
          onSubmitEditing={submit}
          hasClose
          clear={() => setSayadId('')}
          validation={validation.chequeNumber}
          leftComponent={
            <TourGuideAuxiliaryStep elementName={TourGuideElements.chequeInquiry.qrScanner} maskOffset={20}>
              <Button
                type="ICON"
                icon="Scan"
                size={20}
                color={Colors.secondary}
                accessibilityLabel="اسکن چک"
                disabled={isLoading}
                onPress={() => setScan('looking')}
              />
            </TourGuideAuxiliaryStep>
          }
        />
      </FormContainer>
      <ChequeTips methodKey={service.key} />

      {scan === 'looking' && <QRScannerLayer buttonLabel="بستن" onCode={takeScanned} onClose={endScan} />}
      {scan === 'confirming' && <ScanConfirm sayadId={sayadId} onConfirm={endScan} onReject={dropScanned} />}
      <TitledSheet ref={kinds} title="نوع استعلام" subtitle="نوع استعلام را انتخاب کنید" snapPoints={['45%', '60%']}>
        <DataList data={inquiryTypes} separate onPress={chooseKind} />
      </TitledSheet>
    </ChequeLayout>
  );
};

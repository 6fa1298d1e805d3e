/*
 * Registers the customer in a fund, in one of two ways that depend on the fund's sejami flag. With
 * it, the customer enters a code, agrees and is registered, after which the fund's details take
 * this screen's place. Without it, the same button only opens the Sejam website, and no code is
 * asked for. Both ways require the consent first.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  ConsentCommitment,
  Details,
  FormContainer,
  GeneralInfoBox,
  PaymentLayout,
  type SheetHandle,
} from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { replace } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { quietly } from '@/core/net/quietly';
import { openOutside } from '@/core/openOutside';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { InvestmentApi } from './api';
import { FundDescription } from './FundDescription';
import { SejamCodeInput } from './SejamCodeInput';

const NOT_IN_SEJAM = ['شما در سامانه‌ی سجام ثبت‌نام نکرده‌اید.', 'لطفا ابتدا در سجام ثبت‌نام کنید.'].join('\n');

/**
 * Asks the server anew, because the fund in the route params still has the state from before the
 * registration. The ids are compared strictly, so both must be of the same type.
 */
const isRegistered = async (dsCode: Id) => {
  const { data } = await quietly(InvestmentApi.investmentsFunds);
  return recordsIn(data).some((fund) => fund.dsCode === dsCode && fund.registered);
};

export const InvestmentRegister = ({ route: { params: fund }, navigation }: ScreenProps<'investmentRegister'>) => {
  const { dsCode, sejami, sejamUrl } = fund;
  // Joining only the parts that exist avoids a stray space when one name is missing. The selector
  // returns a text, which compares equal when nothing has changed; an array built here would be a
  // new one each time.
  const name = useAppSelector(({ user }) => [user.firstName, user.lastName].filter(Boolean).join(' '));
  const nationalCode = useAppSelector((state) => state.user.nationalCode);
  const [code, setCode] = useState('');
  const [hasAgreed, setAgreed] = useState(false);
  const description = useRef<SheetHandle>(null);

  // A blank code ends in a toast without a request. If the request fails, the fund list decides:
  // when it shows the customer as registered, the failure counts as a success and the screen moves
  // on, otherwise the original error is thrown on to the caller.
  const [register, isRegistering] = useLockedRequest(async () => {
    const otp = code.trim();
    if (!otp) return showToast('خطا در ارسال', 'لطفا کد اعتبارسنجی را وارد کنید.');
    try {
      await InvestmentApi.registerInDs({ otp, dsCode });
    } catch (error) {
      // The answer to this or to an earlier press may have been lost.
      if (!(await isRegistered(dsCode))) throw error;
    }
    // The customer may have left during the request, and replacing would then hit whatever screen
    // is in front. Replace rather than navigate takes the finished form out of the way back.
    if (navigation.isFocused()) replace(ROUTE_NAMES.investmentFundDetail, fund);
  });

  // If the fund has no sejamUrl, a press without the sejami flag does nothing.
  return (
    <PaymentLayout
      title={`ثبت نام ${fund.title ?? ''}`}
      hasBack
      hasCancel
      leftIcon="InfoCircle"
      onLeftIconPress={() => description.current?.present()}
      button
      final={sejami}
      buttonLabel={sejami ? 'پذیرش و ثبت' : 'ثبت‌نام در سجام'}
      disabled={!hasAgreed}
      checkValidation={() => hasAgreed}
      onPress={sejami ? register : () => sejamUrl && openOutside(sejamUrl)}
      isLoading={isRegistering}
      contentStyle={styles.content}
    >
      {!sejami && <GeneralInfoBox message={NOT_IN_SEJAM} style={styles.info} />}
      <FormContainer>
        <Details
          titleFlex={3}
          details={[
            { name: 'نام و نام خانوادگی', value: name },
            { name: 'کد ملی', value: nationalCode },
            { name: 'مشتری', value: 'حقیقی ایرانی' },
          ]}
        />
      </FormContainer>
      {sejami && <SejamCodeInput dsCode={dsCode} value={code} onChange={setCode} />}
      <ConsentCommitment
        urls={fund}
        backgroundColor={Colors.shadow}
        selected={hasAgreed}
        showToggleButton={({ selected }) => setAgreed(selected)}
        style={styles.consent}
      />
      <FundDescription sheet={description} />
    </PaymentLayout>
  );
};

/**
 * The growing content gives the consent's automatic margin room to push it to the foot of the
 * screen.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACE_AROUND.medium },
  info: { marginTop: SPACE_AROUND.large, marginBottom: 0 },
  consent: { marginTop: 'auto' },
});

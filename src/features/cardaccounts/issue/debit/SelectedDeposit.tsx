import { useCallback, useEffect, useRef, useState } from 'react';
import {
  DepositPicker,
  FormContainer,
  FormLayout,
  GeneralInfoBox,
  TourGuideAuxiliaryStep,
  TourGuideElements,
  type SheetHandle,
} from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { DeliveryFields, type Delivery } from '../address/DeliveryFields';
import { CardIssueApi } from '../api';
import { CARD_ISSUE_TYPES } from '../constants';
import { issueStyles } from '../styles';
import type { Design } from '../types';
import { issueCardValidators } from '../validators';
import { CardPatterns } from './CardPatterns';
import { DepositCard } from './DepositCard';
import { TermOfCondition } from './TermOfCondition';
import { useDepositInquiry } from './useDepositInquiry';
import { useFittingDeposits } from './useFittingDeposits';

const tour = TourGuideElements.issueCards;

const USUAL = {
  info: 'در صورتی که با تاورو و برای اولین بار مشتری بانک دوراوی می‌شوید صدور کارت رایگان است و در غیر این صورت برای صدور کارت، کارمزد کسر می‌شود.',
  deposit:
    'در نظر داشته باشید صدور میروو کارت روی سپرده‌های جاری بدون دسته چک و در صورت نداشتن این نوع سپرده، برای سپرده‌ی قرض‌الحسنه مقدور است.',
  address: 'کارت صادر شده به این آدرس ارسال می‌گردد.',
};
const UNCHECKED = 'بررسی این سپرده انجام نشد. آن را دوباره انتخاب کنید.';

/** The order form of a debit or branded card: its deposit, and the delivery address. */
export const SelectedDeposit = ({ route: { params = {} } }: ScreenProps<'issueCards'>) => {
  const type = params.cardType || CARD_ISSUE_TYPES.debitCard;
  const title = params.firstPageTitle || 'صدور کارت نقدی';
  const sources = useFittingDeposits(type, params.deposits);
  const { deposit, verdict, ...inquiry } = useDepositInquiry(type);
  const designs = useLoad(
    useCallback(async () => recordsIn((await CardIssueApi.getCardIssueTemplates({ type })).data), [type]),
  );
  const [delivery, setDelivery] = useState<Delivery>({ postalCode: '' });
  const [isChecked, setChecked] = useState(false);
  const cardSheet = useRef<SheetHandle>(null);
  const nextSheet = useRef<SheetHandle>(null);

  const relatedCard = verdict?.relatedCard;
  useEffect(() => {
    if (relatedCard && Object.keys(relatedCard).length) cardSheet.current?.present();
  }, [relatedCard]);

  const isAccepted = !!verdict?.canIssue;
  const validation = issueCardValidators.validate({ address: undefined, ...delivery, deposit });
  const depositError = inquiry.failed
    ? { isInvalid: true, message: UNCHECKED }
    : { isInvalid: !!verdict && !isAccepted, message: verdict?.errorMessage ?? '' };

  const submit = () => {
    setChecked(true);
    if (!isAccepted || !validation.isValid) return;
    if (designs.failed) void designs.reload();
    nextSheet.current?.present();
  };

  const goOn = (selectedTemplate?: Design) => {
    if (!deposit || !isAccepted) return;
    const { address, postalCode } = delivery;
    // `params` may contain the `type` of the bank's record, which isn't the type of the card. So `type` is set again.
    navigate(ROUTE_NAMES.issuedCardPreview, {
      ...params,
      firstPageTitle: title,
      type,
      previewInfo: { ...address, deposit, postalCode, wage: verdict.wage, selectedTemplate },
    });
  };

  const acceptContract = () => {
    // Without the designs, the card would be ordered without its own.
    if (!designs.data) return designs.reload();
    nextSheet.current?.dismiss();
    goOn(designs.data.length === 1 ? designs.data[0] : undefined);
  };

  return (
    <FormLayout
      title={title}
      buttonLabel={params.firstPageButton || 'ادامه'}
      onPress={submit}
      disabled={!isAccepted}
      isLoading={inquiry.loading}
    >
      <GeneralInfoBox scale={0.8} message={params.firstPageInfo || USUAL.info} style={issueStyles.info} />
      <FormContainer style={issueStyles.stack}>
        <TourGuideAuxiliaryStep elementName={tour.selectDeposit}>
          <DepositPicker
            deposit={deposit}
            sources={sources}
            description={params.depositDescUi || USUAL.deposit}
            validation={depositError}
            onChange={(chosen) => (chosen ? inquiry.choose(chosen.accountNumber) : inquiry.clear())}
          />
        </TourGuideAuxiliaryStep>
        <DeliveryFields
          value={delivery}
          onChange={setDelivery}
          description={params.addressDescUi || USUAL.address}
          tour={{ postalCode: tour.postCode, address: tour.address }}
          validation={isChecked && isAccepted ? validation : undefined}
          disable={!isAccepted}
        />
      </FormContainer>
      <DepositCard modalRef={cardSheet} accountNumber={deposit} relatedCard={relatedCard ?? {}} />
      {type === CARD_ISSUE_TYPES.mirvoCard ? (
        <TermOfCondition modalRef={nextSheet} loading={designs.loading} onSubmit={acceptContract} />
      ) : (
        <CardPatterns modalRef={nextSheet} designs={designs} texts={params} onCardPatternSelect={goOn} />
      )}
    </FormLayout>
  );
};

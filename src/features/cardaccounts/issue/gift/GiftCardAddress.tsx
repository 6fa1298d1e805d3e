import { useCallback, useState } from 'react';
import { CustomText, FormContainer, FormLayout, TourGuideElements } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { SmallPrint } from '@/theme/fonts';
import { DeliveryFields, type Delivery } from '../address/DeliveryFields';
import { CardIssueApi } from '../api';
import { CARD_ISSUE_TYPES } from '../constants';
import { GiftCardTemplate } from '../DesignPicture';
import { issueStyles } from '../styles';

const type = CARD_ISSUE_TYPES.giftCard;

/** Asks for the delivery address of a gift card. Meanwhile its fee is loaded. */
export const GiftCardAddress = ({ route: { params }, navigation }: ScreenProps<'giftCardAddress'>) => {
  const { giftCard, deposit } = params;
  const [delivery, setDelivery] = useState<Delivery>({ postalCode: '' });

  const loadFee = useCallback(
    async () => (await CardIssueApi.inquiryCardIssue({ cardIssueType: type, accountNumber: deposit })).data?.wage,
    [deposit],
  );
  const fee = useLoad(loadFee);
  const [askAgain, isAskingAgain] = useLockedRequest(loadFee);

  const goOn = async () => {
    const wage = fee.failed ? await askAgain() : fee.data;
    if (!navigation.isFocused()) return;
    const { address, postalCode } = delivery;
    navigate(ROUTE_NAMES.issuedCardPreview, {
      ...params,
      type,
      previewInfo: { ...address, deposit, postalCode, wage, selectedTemplate: giftCard },
    });
  };

  return (
    <FormLayout
      title={`انتخاب آدرس کارت هدیه ${giftCard.title ?? ''}`}
      buttonLabel={params.firstPageButton || 'ادامه '}
      disabled={!delivery.postalCode || !delivery.address}
      loading={fee.loading}
      isLoading={isAskingAgain}
      onPress={goOn}
    >
      <GiftCardTemplate imageUrl={giftCard.imageUrl} title={giftCard.title} />
      <FormContainer style={issueStyles.stack}>
        <CustomText role="heading" textMessage="مشخصات ارسالی کارت هدیه" />
        <CustomText
          {...SmallPrint}
          textMessage="از این بخش می‌توانید اطلاعات پستی که می‌خواهید کارت هدیه به ادرس مورد نظر ارسال شود را وارد نمایید."
        />
        <DeliveryFields
          value={delivery}
          onChange={setDelivery}
          description={params.addressDescUi || 'کارت صادر شده به این آدرس پستی ارسال می‌گردد'}
          tour={TourGuideElements.giftCardAddress}
        />
      </FormContainer>
    </FormLayout>
  );
};

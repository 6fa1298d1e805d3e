import { View } from 'react-native';
import { CardPattern, CustomText, DashDivider, IsAllowed, TextButton, TitledSheet, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import { findBankCardPattern } from '@/core/util/cards/faces';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { issueStyles } from '../styles';
import type { RelatedCard } from '../types';

interface Props {
  modalRef: SheetRef;
  accountNumber?: string;
  relatedCard: RelatedCard;
}

const USUAL_MESSAGE = [
  'شما بر روی این سپرده دارای کارت فعال هستید.',
  'چنانچه در نظر دارید این کارت را مسدود و مجدد صادر نمایید، جهت مسدودسازی کارت می بایست از طریق مراجعه به شعب اقدام کنید.',
].join('\n');

/** Shows the card that the chosen deposit already has. */
export const DepositCard = ({ modalRef, accountNumber = '', relatedCard }: Props) => {
  const { id, color, template, title, expireYear, expireMonth, status, body } = relatedCard;
  const pan = relatedCard.pan ?? '';
  const openCard = (cardID: Id) => {
    modalRef.current?.dismiss();
    navigate(ROUTE_NAMES.cardDetails, { cardID });
  };

  return (
    <TitledSheet
      ref={modalRef}
      snapPoints={['70%']}
      title="سپرده انتخابی دارای کارت با مشخصات زیر است."
      subtitle={`شماره حساب ${accountNumber}`}
    >
      <View style={issueStyles.middle}>
        <CardPattern
          bankInfo={findBankCardPattern(pan, color || Colors.gold, template)}
          owner={title}
          {...{ pan, expireYear, expireMonth, status }}
        />
      </View>
      <DashDivider />
      <CustomText textMessage={body || USUAL_MESSAGE} />
      {id !== undefined && (
        <IsAllowed mustHave={PERMISSION_KEYS.REISSUE_CARD}>
          <TextButton
            label="جزئیات کارت شما"
            fontSize={FontSize.small}
            hasIcon={false}
            onPress={() => openCard(id)}
            style={issueStyles.middle}
          />
        </IsAllowed>
      )}
    </TitledSheet>
  );
};

/*
 * Gives the steps of sending a gift a common title, back button and link to the manual. SendHeader
 * is the header alone, for the list of designs, which brings its own frame. SendLayout wraps the
 * steps with fields and adds the button that leads on.
 */
import type { ReactNode } from 'react';
import { ChequeLayout, CloseButton, GreenHeader } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';

/** Opens the user manual. Not shown until the bank's configuration has its address. */
const GiftInfo = () => {
  // Read through a selector, so the icon can appear on the first step as soon as loadCategories
  // has stored the configuration.
  const uri = useAppSelector((state) => state.digitalGift.giftConfig?.userManual);
  if (!uri) return null;
  return (
    <CloseButton
      name="InfoCircle"
      size={20}
      color={Colors.light}
      stroke={Colors.light}
      accessibilityLabel="راهنما"
      onPress={() => navigate(ROUTE_NAMES.webView, { uri })}
    />
  );
};

const TITLE = 'ارسال هدیه';

export const SendHeader = () => <GreenHeader headerTitle={TITLE} hasBack hasLeftElement leftElement={<GiftInfo />} />;

interface Props {
  /**
   * Only enables the button. Judging the values is left to onGoOn, which may still refuse to go
   * on.
   */
  canGoOn: boolean;
  onGoOn: () => void;
  children: ReactNode;
}

/** The layout for the steps of sending a gift that have fields. */
export const SendLayout = ({ canGoOn, onGoOn, children }: Props) => (
  <ChequeLayout
    title={TITLE}
    hasBack
    hasCancel={false}
    hasLeftElement
    leftElement={<GiftInfo />}
    button
    buttonLabel="ادامه"
    disabled={!canGoOn}
    onPress={onGoOn}
    contentStyle={Common.spaced}
  >
    {children}
  </ChequeLayout>
);

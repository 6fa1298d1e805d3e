import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button, CloseButton, Frame, GreenHeader } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

/** Opens the manual, once the bank has named one. */
const GiftInfo = () => {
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

export const SendHeader = () => (
  <GreenHeader headerTitle="ارسال هدیه" hasBack hasLeftElement leftElement={<GiftInfo />} />
);

interface Props {
  canGoOn: boolean;
  onGoOn: () => void;
  children: ReactNode;
}

/** The page of a step in which the customer fills something in. */
export const SendLayout = ({ canGoOn, onGoOn, children }: Props) => (
  <Frame
    bar={<SendHeader />}
    scroll={{ bottomOffset: SPACE_AROUND.large, contentContainerStyle: styles.content }}
    footer={<Button buttonLabel="ادامه" disabled={!canGoOn} onSubmit={onGoOn} wrapperStyle={styles.button} />}
  >
    {children}
  </Frame>
);

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  button: { flex: 1 },
});

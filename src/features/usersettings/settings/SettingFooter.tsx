/*
 * Shows the version and the sign-out button. A press either calls logout directly or first opens
 * an action sheet with a question, depending on whether the store lists a one-time code type for
 * LOGOUT.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheet, Button, CustomText } from '@/components';
import { BUTTON_TYPES } from '@/core/constants/inputs';
import { APP_VERSION, VERSION } from '@/core/settings';
import { useAppSelector } from '@/core/statestore/store';
import { findOtpType } from '@/core/util/lookups';
import { readableOn } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/**
 * Also passed to readableOn, so that the label's colour is chosen for this background.
 */
const PALE_RED = '#f2dadb';

/** The app's version, and the only button that signs out. */
export const SettingFooter = ({ logout }: { logout: () => unknown }) => {
  // A code already makes the customer confirm, so a second question would be superfluous. As long
  // as otpTypes holds no LOGOUT entry, the question is used.
  const isConfirmedByCode = useAppSelector((state) => Boolean(findOtpType('LOGOUT', state.app.otpTypes)));
  // Undefined until the action sheet hands over its handle, and a press that needs the question
  // does nothing before that.
  const [question, setQuestion] = useState<{ show(): void }>();
  const openLogoutActionSheet = () => (isConfirmedByCode ? logout() : question?.show());

  return (
    <View style={styles.footer}>
      <CustomText
        textMessage={`نسخه تاورو ${VERSION}${APP_VERSION}`}
        color={Colors.lightDark}
        fontSize={FontSize.xSmall}
        centred
      />
      <Button
        type={BUTTON_TYPES.secondary}
        buttonLabel="خروج از تاورو"
        icon="Logout"
        iconSize={20}
        color={readableOn(PALE_RED, Colors.danger)}
        iconColor={Colors.danger}
        background={PALE_RED}
        underlayColor="rgba(244, 79, 90, 0.25)"
        onSubmit={openLogoutActionSheet}
      />
      <ActionSheet
        getRef={setQuestion}
        options={['خروج از برنامه', 'انصراف']}
        functions={[logout]}
        destructiveButtonIndex={0}
        cancelButtonIndex={1}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { gap: SPACE_AROUND.medium, marginTop: SPACE_AROUND.medium },
});

import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Confirmation, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { AROUND_FORM, ResetForm } from './ResetForm';
import { usePasswordReset } from './usePasswordReset';

interface Props {
  getRef?: (handle: SheetHandle) => void;
  /** Gets the new password once the bank has it. */
  getCurrentPassword?: (password: string) => void;
}

/** A new password for a customer who has forgotten the old one, proven by a code from an SMS. */
export const ResetPassword = ({ getRef, getCurrentPassword }: Props) => {
  const [showConfirmation, setShowConfirmation] = useState(false);
  const sheet = useRef<SheetHandle>(undefined);

  const close = () => {
    setShowConfirmation(false);
    sheet.current?.dismiss();
  };
  const { form, forget } = usePasswordReset((password) => {
    if (password) getCurrentPassword?.(password);
    close();
  });

  return (
    <>
      {/* Not the kit's titled sheet: its close button asks first, and Back does nothing. */}
      <NewModalSheet
        getRef={(handle) => {
          sheet.current = handle;
          getRef?.(handle);
        }}
        snapPoints={['90%']}
        indicator={false}
        backHandler={false}
        pressBehavior="none"
        enablePanDownToClose={false}
        scrollable
        style={styles.ground}
        headerComponent={<DetailHeader title={AROUND_FORM.title} onClose={() => setShowConfirmation(true)} />}
        footerButtons={
          <View style={styles.footer}>
            <Button buttonLabel={AROUND_FORM.save} onSubmit={form.resetPassword} isLoading={form.loading} />
          </View>
        }
      >
        <ResetForm {...form} />
      </NewModalSheet>
      <Confirmation
        modalVisible={showConfirmation}
        description={AROUND_FORM.leave}
        onPress={() => {
          close();
          forget();
        }}
        onClose={() => setShowConfirmation(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.background },
  footer: {
    padding: SPACE_AROUND.medium,
    paddingTop: SPACE_AROUND.xSmall,
  },
});

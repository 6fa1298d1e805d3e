/*
 * Shows the form for a referral code and runs one of two actions given by the parent: sending the
 * code or declining. Both pass through run, which remembers the running action so that the
 * matching loading sign appears, reports an error, and clears the state at the end. After a
 * failure the typed code is still there for another try.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, Loading, PasswordInput, TextButton } from '@/components';
import { useLocked } from '@/core/hooks/useLocked';
import { reportUnlessTold } from '@/core/net/errors';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  onSubmit: (code: string) => Promise<void>;
  onCancel: () => Promise<void>;
}

/** The code is sent as it was typed, since upper and lower case matter. */
export const EnterReferralCode = ({ onSubmit, onCancel }: Props) => {
  const [code, setCode] = useState('');
  const [running, setRunning] = useState<'submit' | 'cancel'>();
  // Both actions share this one lock, so that declining can't overlap with sending a code.
  const run = useLocked(async (what: 'submit' | 'cancel') => {
    setRunning(what);
    try {
      await (what === 'submit' ? onSubmit(code) : onCancel());
    } catch (error) {
      // The parent's functions may reject. The error is handled here and doesn't reach the
      // buttons.
      reportUnlessTold(error);
    } finally {
      setRunning(undefined);
    }
  });
  // An empty code sends nothing, even if the field submits while its button is disabled.
  const submit = () => code && run('submit');

  return (
    <View style={styles.page}>
      <CustomImage source={Images.referralCode} width={141} height={141} />
      <CustomText textMessage="کدمعرف خود را وارد کنید." />
      <CustomText
        {...SmallPrint}
        textMessage="با وارد کردن کدمعرف می توانید از هدیه ویژه تاورو برای خود و معرف بهره مند شوید."
        centred
      />
      <PasswordInput
        secureTextEntryProps
        hasIcon={false}
        hasSubmit
        aria-label="کد معرف"
        value={code}
        onChangeText={setCode}
        onSubmit={submit}
        disabled={!code}
        loading={running === 'submit'}
        description="کد وارد شده به حروف کوچک و بزرگ حساس است."
        descriptionColor={Colors.lightDark}
        style={styles.field}
      />
      <TextButton final label="کدمعرفی تاورویی ندارم" hasIcon={false} onPress={() => run('cancel')} />
      {running === 'cancel' && <Loading />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACE_AROUND.medium },
  field: { alignSelf: 'stretch', marginVertical: SPACE_AROUND.medium },
});

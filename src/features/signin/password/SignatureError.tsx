import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, TitledSheet, type SheetHandle } from '@/components';
import { reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { back } from '@/platform/back';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  getReference: (handle: SheetHandle) => void;
  /** Why, in the bank's words. */
  message?: string;
}

/** The bank doesn't know this device any more. Only a new start leads on. */
export const SignatureError = ({ getReference, message }: Props) => {
  const startAgain = () => {
    // An iPhone can't end an app, and Android may keep it as it was left.
    reset(ROUTE_NAMES.splash);
    back.endApp();
  };
  return (
    <TitledSheet
      accessibilityLabel="خطا در ورود"
      getRef={getReference}
      snapPoints={['60%']}
      scrollable={false}
      stays
      backHandler={false}
      onClose={startAgain}
    >
      <View role="alert" style={styles.content}>
        <CustomText
          textMessage="لطفا اپلیکشن خود را بسته و مجددا باز کنید."
          fontSize={FontSize.large}
          textStyle={styles.centred}
        />
        {message && <CustomText textMessage={message} fontFamily={VazirFont.thin} textStyle={styles.centred} />}
        <CustomImage source={Images.error} width="70%" height="70%" style={styles.picture} />
      </View>
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    gap: SPACE_AROUND.medium,
    paddingTop: SPACE_AROUND.large,
    paddingHorizontal: SPACE_AROUND.medium,
  },
  centred: { textAlign: 'center' },
  picture: { flexShrink: 1 },
});

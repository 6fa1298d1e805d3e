import { StyleSheet, View } from 'react-native';
import { CustomImage, CustomText, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { back } from '@/platform/back';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  getReference: (handle: SheetHandle) => void;
  /** The bank's explanation. */
  message?: string;
}

const startAgain = () => {
  // iPhones don't let an app end itself, and Android may restore it as it was. So the splash screen is opened first.
  reset(ROUTE_NAMES.splash);
  back.endApp();
};

/** Tells that the bank no longer recognises this device. The customer can only start the app again. */
export default function SignatureError({ getReference, message }: Props) {
  return (
    <NewModalSheet
      accessibilityLabel="خطا در ورود"
      getRef={getReference}
      snapPoints={['60%']}
      index={0}
      indicator={false}
      backHandler={false}
      enablePanDownToClose={false}
      pressBehavior="none"
      headerComponent={<DetailHeader hadDivider={false} onClose={startAgain} />}
    >
      <View role="alert" style={styles.content}>
        <CustomText textMessage="لطفا اپلیکشن خود را بسته و مجددا باز کنید." fontSize={FontSize.large} centred />
        {message && <CustomText textMessage={message} thin centred />}
        <CustomImage source={Images.error} width="70%" height="70%" style={styles.picture} />
      </View>
    </NewModalSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    gap: SPACE_AROUND.medium,
    paddingTop: SPACE_AROUND.large,
    paddingHorizontal: SPACE_AROUND.medium,
  },
  picture: { flexShrink: 1 },
});

import { StyleSheet, View } from 'react-native';
import { Button, CustomImage, CustomText, Divider, Modal, Press } from '@/components';
import { showToast } from '@/core/toast';
import type { AppUpdate } from '@/core/types/config';
import { choosePlatform, isForceUpdate } from '@/core/util/appUpdate';
import { useLocked } from '@/core/hooks/useLocked';
import { links } from '@/platform/links';
import { os } from '@/platform/os';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

interface Props {
  forceUpdate: readonly AppUpdate[] | undefined;
  /** Postpones the update; only offered if it is optional. */
  onCancel: () => unknown;
}

const TITLE = 'تاورو نیاز به نوسازی دارد!';

/** Offers an update or requires it. It stays open while the customer is in the app store, and after that. */
export default function ForceUpdate({ forceUpdate, onCancel }: Props) {
  const { latestVersion, minimumVersion, url = '' } = choosePlatform(forceUpdate) ?? {};
  const cancel = useLocked(onCancel);

  const update = async () => {
    try {
      if (!url) throw new Error('The bank names no place for the update.');
      await links.open(url);
    } catch {
      showToast('صفحه به‌روزرسانی باز نشد', 'تاورو را از فروشگاهی که آن را نصب کرده‌اید به‌روزرسانی کنید.');
    }
  };

  return (
    <Modal
      modalVisible
      accessibilityLabel={TITLE}
      blurEffect={false}
      content={
        <View role="alertdialog" aria-label={TITLE} tabIndex={-1} style={[Common.cardContainer, styles.card]}>
          <CustomImage source={Images.update} width={133} height={138} />
          <View style={styles.texts}>
            <CustomText role="heading" textMessage={TITLE} fontSize={FontSize.medium} centred />
            <CustomText
              textMessage="تاورو را به‌روزرسانی، و رخت نو بر تن کنید."
              color={Colors.lightDark}
              fontSize={FontSize.medium}
              centred
            />
          </View>
          {os === 'android' && (
            <>
              <Divider left={0} style={styles.stretched} />
              <CustomText
                textMessage="چنانچه در نصب اپ جدید با مشکل مواجه شدید، تاورو را حذف و دوباره نصب کنید."
                color={Colors.lightDark}
                centred
              />
            </>
          )}
          <Button buttonLabel="به‌روزرسانی نرم افزار" onSubmit={update} wrapperStyle={styles.stretched} />
          {!isForceUpdate(minimumVersion, latestVersion) && (
            <Press onPress={cancel} style={styles.cancel}>
              <CustomText textMessage="فعلا نیاز ندارم!" color={Colors.lightDark} />
            </Press>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: SPACE_AROUND.medium,
    marginHorizontal: SPACE_AROUND.large,
    paddingTop: INNER_CARD_SPACE.xLarge,
    paddingBottom: INNER_CARD_SPACE.large,
    boxShadow: 'none',
    // The card has the focus only for screen readers, so it needs no visible outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  texts: { gap: SPACE_AROUND.xSmall },
  stretched: { alignSelf: 'stretch' },
  cancel: {
    minHeight: 44,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: -SPACE_AROUND.xSmall,
  },
});

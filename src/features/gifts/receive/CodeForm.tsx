/*
 * Shows the form for a gift code: an input with the prefix drawn beside it, and links to scan a
 * code or to ask others for a gift. The parent owns the code: each edit goes through `codeIn`, the
 * result goes up by `onChange` and comes back as `code`. The link for asking appears only when the
 * configuration has a message to share.
 */
import { StyleSheet, View } from 'react-native';
import { CommonInput, CustomImage, CustomText, FormContainer, Phrase } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { shareText } from '@/core/util/shareText';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint, VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { codeIn } from './codeIn';

interface Props {
  code: string;
  /**
   * Gets the code that was found in the text, not the text as it was typed or pasted.
   */
  onChange: (code: string) => void;
  /**
   * Runs from the keyboard's submit key even when the field is empty, so the handler has to cope
   * with an empty code.
   */
  onSubmit: () => void;
  onScan: () => void;
}

export const CodeForm = ({ code, onChange, onSubmit, onScan }: Props) => {
  // The whole object is kept besides its parts, because `codeIn` reads both the prefix and the
  // expected length from it. With the prefix 'TG-', a pasted 'TG-AB1C2' becomes 'AB1C2', while a
  // typed 'ab1c2' counts as a bare code and goes without the search for a prefix.
  const digitalPresent = useAppSelector((state) => state.digitalGift.digitalPresent);
  const { prefix, requestMessage } = digitalPresent;
  return (
    <>
      <CustomImage source={Images.giftPresent} width={250} height={150} style={styles.picture} />
      <FormContainer title="دریافت هدیه دیجیتال">
        <CustomText {...SmallPrint}>
          برای دریافت هدیه، «کد هدیه» را وارد کنید یا بارکد آن را از روی موبایل فرستنده
          <Phrase onPress={onScan} style={styles.link}>
            {' اسکن کنید.'}
          </Phrase>
        </CustomText>
        <View style={styles.field}>
          <CommonInput
            testID="gift-code-input"
            label="کد هدیه را وارد کنید"
            description="کد شامل ۵ رقم و ترکیبی از حروف و اعداد است."
            value={code}
            onChangeText={(text) => onChange(codeIn(text, digitalPresent, code))}
            onSubmitEditing={onSubmit}
            numberOfLines={10}
            autoCapitalize="characters"
            autoCorrect={false}
            hasIcon={false}
            hasFontFamily={false}
            writingDirection="ltr"
            inputStyle={styles.code}
            leftIcon={
              <CustomText
                textMessage={prefix}
                color={Colors.lightDark}
                fontSize={FontSize.medium}
                customFontSizeRatio={1}
                hasFontFamily={false}
                writingDirection="ltr"
                style={styles.prefix}
              />
            }
          />
        </View>
      </FormContainer>
      {requestMessage ? (
        <CustomText {...SmallPrint} style={styles.request}>
          شما می‌توانید به مناسبت‌های مختلف، از دوستان و آشنایان خود «
          <Phrase onPress={() => void shareText({ title: '', message: requestMessage })} style={styles.link}>
            درخواست هدیه
          </Phrase>
          » کنید.
        </CustomText>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  link: { color: Colors.secondary, fontFamily: VazirFont.medium },
  field: { marginTop: INNER_CARD_SPACE.medium },
  code: { fontSize: FontSize.medium },
  prefix: { marginEnd: INNER_CARD_SPACE.xSmall },
  request: { marginHorizontal: INNER_CARD_SPACE.large },
});

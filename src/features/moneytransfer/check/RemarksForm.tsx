import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput, CustomText, FormContainer, Phrase, SwitchButton, TourGuideAuxiliaryStep } from '@/components';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { SmallPrint, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Remarks } from './rules';

interface Props {
  amount: number | string;
  /** The end of the sentence, after the amount: who pays, and who is paid. */
  route: string;
  remarks: Remarks;
  onChange: (remarks: Remarks) => void;
  descriptionLength: number;
  descriptionLines: number;
  /** The fields of this type of transfer. */
  children: ReactNode;
}

/**
 * What the forms for cards and for deposits have in common: a sentence that sums up the transfer, its description, and
 * the switch that saves the destination.
 */
export const RemarksForm = ({
  amount,
  route,
  remarks,
  onChange,
  descriptionLength,
  descriptionLines,
  children,
}: Props) => (
  <FormContainer title="اطلاعات تکمیلی">
    <View style={styles.fields}>
      <CustomText {...SmallPrint}>
        واریز مبلغ <Phrase style={styles.amount}>{wordifyRialsInTomans(amount)}</Phrase> {route}
      </CustomText>
      {children}
      <CommonInput
        label="شرح تراکنش"
        value={remarks.description}
        onChangeText={(description) => onChange({ ...remarks, description })}
        multiline
        numberOfLines={descriptionLines}
        maxLength={descriptionLength}
        height={64}
        hasIcon={false}
      />
      <TourGuideAuxiliaryStep elementName="favoriteContact" tooltipBottomOffset={100}>
        <SwitchButton
          isEnabled={remarks.saveContact}
          setIsEnabled={(saveContact) => onChange({ ...remarks, saveContact })}
          description="این مخاطب را به پُرکاربردها اضافه کن."
        />
      </TourGuideAuxiliaryStep>
    </View>
  </FormContainer>
);

const styles = StyleSheet.create({
  fields: { gap: SPACE_AROUND.medium },
  amount: { color: Colors.secondary, fontFamily: VazirFont.medium },
});

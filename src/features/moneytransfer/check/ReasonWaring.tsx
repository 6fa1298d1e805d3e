import { StyleSheet } from 'react-native';
import { ButtonSheet, CustomText, Svg, type SheetRef } from '@/components';
import { Colors } from '@/theme/colors';

interface Props {
  sheet: SheetRef;
  warning?: string | null;
  onSubmit: () => unknown;
}

/** A warning of the bank that has to be read before money is sent for the chosen reason. */
export const ReasonWaring = ({ sheet, warning, onSubmit }: Props) => {
  const onWarningPress = () => {
    sheet.current?.dismiss();
    return onSubmit();
  };

  return (
    <ButtonSheet
      final
      sheet={sheet}
      title="پذیرش نوع موضوع پرداخت"
      subtitle="با توجه به انتخاب موضوع پرداخت، متن زیر را بخوانید."
      height={500}
      buttonLabel="متوجه شدم"
      onButtonPress={onWarningPress}
    >
      <Svg name="Warning" size={56} color={Colors.gold} style={styles.icon} />
      <CustomText textMessage={warning ?? ''} thin />
    </ButtonSheet>
  );
};

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
});

import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, DetailHeader, NewModalSheet, Svg, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  warning?: string | null;
  onSubmit: () => unknown;
}

/** What the bank wants read before money is sent for the chosen reason. */
export const ReasonWaring = ({ sheet, warning, onSubmit }: Props) => {
  const inset = useAppSelector((state) => state.app.bottom);
  const close = () => sheet.current?.dismiss();

  const onWarningPress = () => {
    // The button acts a moment after its press; a sheet closed in that moment sends nothing.
    if (!sheet.current?.isOpen()) return undefined;
    close();
    return onSubmit();
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['60%']}
      indicator={false}
      scrollable
      headerComponent={
        <DetailHeader
          title="پذیرش نوع موضوع پرداخت"
          subtitle="با توجه به انتخاب موضوع پرداخت، متن زیر را بخوانید."
          onClose={close}
        />
      }
      footerButtons={
        <Button
          buttonLabel="متوجه شدم"
          onSubmit={onWarningPress}
          wrapperStyle={[styles.button, { marginBottom: SPACE_AROUND.medium + inset }]}
        />
      }
    >
      <View style={styles.body}>
        <Svg name="Warning" width={56} height={56} fill={Colors.gold} stroke={Colors.gold} style={styles.icon} />
        <CustomText textMessage={warning ?? ''} fontFamily={VazirFont.thin} />
      </View>
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  body: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  icon: { alignSelf: 'center' },
  button: { marginHorizontal: SPACE_AROUND.medium },
});

/*
 * Collects the amount and, depending on the kind of move, a deposit or a receiver's wallet id. It
 * holds no values itself: edits go through change into the state of useMove, and the button calls
 * proceed, which validates them and opens the confirmation. The titles object decides which fields
 * appear, and isFilled reads the same two entries, so the button does not wait for a field that is
 * hidden.
 */
import { StyleSheet, View } from 'react-native';
import { AmountField, ButtonSheet, CommonInput, CustomText, DepositPicker, Label, Press, Svg } from '@/components';
import { persianNumberToEnglish } from '@/core/util/digits';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { isFilled } from './rules';
import type { Move } from './useMove';

/**
 * Shared with the scan button, which is a square of this size beside the input.
 */
const FIELD_HEIGHT = 54;
const RECEIVER = 'آدرس کیف پول مقصد';

/**
 * The title is split at the space before a bracket, and the lookahead keeps the bracket itself: "A
 * (B)" gives "A" and "(B)". Without a bracket the subtitle is undefined. Typed receiver digits are
 * converted to English ones before they are stored, because the validators' \d matches 0 to 9 and
 * would refuse Persian digits. The receiver's input and scan button are disabled while isAsking,
 * so the id cannot be changed there during the inquiry.
 */
export const WithdrawDepositTransferModal = ({ move }: { move: Move }) => {
  const { actionTitles, form, change, validation, sources, isAsking } = move;
  // The whole title is too long for one line, so the part in brackets becomes the subtitle.
  const [title = '', subtitle] = actionTitles.modalTitle.split(/ (?=\()/);

  return (
    <ButtonSheet
      sheet={move.formSheet}
      title={title}
      subtitle={subtitle}
      height="75%"
      buttonLabel={actionTitles.submitTitle}
      onButtonPress={move.proceed}
      disabled={!isFilled(actionTitles, form)}
      busy={isAsking}
      stays
    >
      {!!actionTitles.desc && <CustomText textMessage={actionTitles.desc} fontSize={FontSize.xSmall} />}
      {actionTitles.activeDeposit && (
        <DepositPicker
          sources={sources}
          label={actionTitles.depositTitle}
          description="سپرده مورد نظر را انتخاب کنید."
          isRequiered={false}
          sheetSubtitle={actionTitles.modalSubtitle}
          deposit={form.selectedDeposit}
          onChange={(selectedDeposit) => change({ selectedDeposit })}
        />
      )}
      {!!actionTitles.receiverIdTitle && (
        <View>
          <Label label={RECEIVER} />
          <View style={styles.receiver}>
            <CommonInput
              aria-label={RECEIVER}
              description="آدرس ۱۴ رقمی را بدون فاصله وارد کنید."
              icon="Wallet"
              height={FIELD_HEIGHT}
              keyboardType="number-pad"
              maxLength={move.idLength}
              value={form.receiverID}
              onChangeText={(text) => change({ receiverID: persianNumberToEnglish(text) })}
              hasClose
              disable={isAsking}
              validation={validation.wallet_id}
              style={styles.field}
            />
            <Press
              onPress={move.receiverScan.start}
              disabled={isAsking}
              aria-label="اسکن بارکد کیف پول مقصد"
              style={styles.scan}
            >
              <Svg name="Scan" size={20} color={Colors.primary} />
            </Press>
          </View>
        </View>
      )}
      <AmountField
        label="مبلغ"
        description="مبلغ را به ریال وارد کنید."
        height={FIELD_HEIGHT}
        amount={form.amount}
        onChange={(amount) => change({ amount })}
        max={move.limits?.max}
        disable={isAsking}
        validation={validation.amount}
      />
    </ButtonSheet>
  );
};

/**
 * Aligning to flex-start keeps the scan button level with the top of the input when the input's
 * own content makes it taller than the button.
 */
const styles = StyleSheet.create({
  receiver: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE_AROUND.xSmall },
  field: { flex: 1 },
  scan: {
    width: FIELD_HEIGHT,
    height: FIELD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.small,
    backgroundColor: Colors.background,
  },
});

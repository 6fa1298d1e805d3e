/*
 * Draws one step of a service request and takes it from a press to the saved answers. A press runs
 * `goOn`, which checks the fields, then either opens the confirmation sheet or starts
 * `code.handleButtonAction` directly; confirming in the sheet starts the same action. `useOTP` is
 * given the step's type of code and a function that saves the answers. The values and the loading
 * state belong to `request`, while this component holds only whether errors are shown and the
 * count of taps.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  ActionHeader,
  CustomText,
  EmptyScreen,
  GeneralInfoBox,
  NewModalSheet,
  type SheetHandle,
  TextButton,
} from '@/components';
import { useChange } from '@/core/hooks/useChange';
import { goBack } from '@/core/navigation/navigation';
import { useOTP } from '@/core/net/useOTP';
import { showToast } from '@/core/toast';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/names';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { BPMSLayout } from '../BPMSLayout';
import { FormBuilder } from '../form/FormBuilder';
import { validateForm } from '../form/FormValidators';
import type { StepParameter } from '../requestTypes';
import { Retry } from '../Retry';
import { actionsOf, fieldsOf, getOTPType, isOneTap } from './rules';
import { StepDescription } from './StepDescription';
import type { useServiceRequest } from './useServiceRequest';

interface Props {
  /**
   * The hook runs in `BPMSForm`, so the request's state survives when the `key` there remounts
   * this component for a new step.
   */
  request: ReturnType<typeof useServiceRequest>;
  formType: string;
  icons: ReactNode;
  onBack: () => void;
}

/**
 * Must match the styles in `BPMSForm`: two icons of 44 less the margin of 10 make 2 × 44 − 10 =
 * 78.
 */
const TWO_ICONS_WIDTH = 78;
const CONFIRM_HEIGHT = ['35%'];
const MAY_BE_FILED = 'پاسخ بانک نرسید و ممکن است درخواست شما ثبت شده باشد.';
/**
 * Shown in the sheet before saving again, whereas the shorter text above stands on the page
 * itself.
 */
const FILE_AGAIN = `${MAY_BE_FILED} با ذخیره دوباره، ممکن است دو درخواست داشته باشید.`;

export const BpmsStepContainer = ({ request, formType, icons, onBack }: Props) => {
  const { step, formValues, isBusy, failed, mayBeFiled } = request;
  const fields = fieldsOf(step);
  // Only the first action of a type is used. If the step has neither this one nor a cancel action,
  // the page has no button.
  const [submit] = actionsOf(step, 'SUBMIT');
  const [cancel] = actionsOf(step, 'CANCEL');
  // After an unanswered attempt the customer is asked even if the step itself needs no
  // confirmation, because saving again may file a second request.
  const asksFirst = Boolean(submit?.needConfirm) || mayBeFiled;
  const confirmation = useRef<SheetHandle>(null);
  // The body and the saved answers both come from `request.answers` of the same render, so they
  // agree with each other.
  const code = useOTP(getOTPType(step), { body: request.answers, action: () => request.save(request.answers) });
  const [isChecked, setChecked] = useState(false);
  // Computed on every render but passed to the form only once `isChecked` is set. Errors therefore
  // stay hidden until the first press, and afterwards disappear as the fields are corrected.
  const faults = validateForm(fields, formValues);

  const goOn = () => {
    // Also stops a tap on an option while an earlier request is still running, as such a tap
    // doesn't go through the button.
    if (isBusy) return;
    // The first fault in the order of the fields, so the toast names one field although the form
    // marks all that are faulty.
    const faulty = fields.find(({ key }) => faults.has(key));
    setChecked(!!faulty);
    // The field may be scrolled out of view, or not be shown at all.
    if (faulty) return showToast(faulty.label || 'خطا', faults.get(faulty.key)?.message);
    // Reached only without faults, so neither the sheet nor the saving ever starts with invalid
    // values.
    keyboard.dismiss();
    if (asksFirst) confirmation.current?.present();
    else void code.handleButtonAction();
  };
  // The fields aren't checked again, since the sheet is opened only by `goOn` after it has found
  // no fault.
  const confirm = () => {
    confirmation.current?.dismiss();
    void code.handleButtonAction();
  };

  // If the step is a single list, choosing an option also saves the step. `taps` makes this happen after the next
  // render, which has the new value. It is a counter, so that the same option can be tapped again after a failure.
  const [taps, setTaps] = useState(0);
  // A tap takes the same path as the button, so the checks and the confirmation apply to it as
  // well.
  useChange(taps, goOn);
  // Two taps before the next render both set the same count, for example 0 to 1, so the step is
  // submitted once. On other steps the value is just stored.
  const setValue = (parameter: StepParameter, value: unknown) => {
    request.setValue(parameter, value);
    if (isOneTap(step)) setTaps(taps + 1);
  };

  return (
    <BPMSLayout
      title={step?.title ?? ''}
      headerIcon={(step?.headerIcon ?? undefined) as IconName | undefined}
      hasBack
      onBackPress={onBack}
      hasLeftElement
      leftElement={icons}
      leftElementWidth={TWO_ICONS_WIDTH}
      contentStyle={styles.content}
      button={!!(submit ?? cancel) && !isOneTap(step)}
      confirmAction={actionsOf(step, 'CONFIRM')}
      hasFirstButton={!!submit}
      final={!asksFirst}
      buttonLabel={submit?.title ?? ''}
      onPress={goOn}
      hasSecondButton={!!cancel}
      secondButtonLabel={cancel?.title ?? ''}
      onSecondPress={goBack}
      loading={isBusy || code.loading}
    >
      {failed && (
        <>
          <EmptyScreen
            hasLottie={false}
            source={Images.error}
            message="لطفا دقایقی بعد مجددا تلاش کنید."
            style={styles.failure}
          />
          <Retry onPress={request.reload} />
        </>
      )}
      {mayBeFiled && (
        <GeneralInfoBox icon="Danger" iconSize={20} infoColor={Colors.danger} style={styles.notice}>
          <CustomText role="alert" textMessage={MAY_BE_FILED} />
          <TextButton label="مشاهده درخواست‌ها" hasIcon={false} onPress={onBack} style={styles.centred} />
        </GeneralInfoBox>
      )}
      {step?.config && Object.keys(step.config).length > 0 && <StepDescription config={step.config} />}
      {!!step?.rejectReason && (
        <GeneralInfoBox icon="Danger" iconSize={20} infoColor={Colors.danger} style={styles.notice}>
          <CustomText role="heading" textMessage="برخی از اطلاعات به درستی وارد نشده‌اند." />
          <CustomText {...SmallPrint} textMessage={step.rejectReason} />
        </GeneralInfoBox>
      )}
      <FormBuilder
        parameters={fields}
        formValues={formValues}
        validations={isChecked ? faults : new Map()}
        formType={formType}
        final={isOneTap(step)}
        setValue={setValue}
        editStep={(stepId) => void request.editStep(stepId)}
      />
      <NewModalSheet
        ref={confirmation}
        accessibilityLabel={submit?.title ?? undefined}
        snapPoints={CONFIRM_HEIGHT}
        index={0}
        indicator={false}
        scrollable
        headerComponent={<ActionHeader save final onSave={confirm} onCancel={() => confirmation.current?.dismiss()} />}
      >
        {mayBeFiled && <CustomText textMessage={FILE_AGAIN} color={Colors.danger} style={styles.question} />}
        {submit?.needConfirm && <CustomText textMessage={submit.description ?? ''} style={styles.question} />}
      </NewModalSheet>
    </BPMSLayout>
  );
};

/**
 * The `gap` already separates the blocks, and the margins below are added to it.
 */
const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium },
  failure: { flex: 0, flexBasis: 'auto', marginTop: SPACE_AROUND.xLarge },
  centred: { alignSelf: 'center' },
  notice: { marginTop: SPACE_AROUND.large - SPACE_AROUND.xSmall, marginBottom: 0 },
  question: { padding: SPACE_AROUND.medium },
});

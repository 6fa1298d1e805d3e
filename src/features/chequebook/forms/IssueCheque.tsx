/*
 * Lays out the form for registering a written cheque and connects it to useChequeForm. The fields
 * read the form's values and write partial changes back, and on submit validateIssue and issueBody
 * get those values together with the inquired cheque. The number, the series and the type of the
 * cheque are shown but can't be changed.
 */
import { AmountField, Calender, ChequeLayout, ChoiceField, FormContainer } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { ChequeApi } from '../api';
import { AMOUNT_FIELD, DUE_DATE_FIELD, ORDINARY_CHEQUE } from '../constants';
import { seriesAndSerial } from '../result/summary';
import { DescriptionField, FixedField, formStyles, ReasonField, ShebaField } from './fields';
import { ReceiverInfo } from './ReceiverInfo';
import { issueBody, validateIssue } from './rules';
import { useChequeForm } from './useChequeForm';

/**
 * In rials. Smaller amounts have no whole toman to put into words: 9 gets no description, 10 does.
 * An empty amount gets none either, because Number('') is 0.
 */
const ONE_TOMAN = 10;

/** Registers a cheque that the customer has written. */
export const IssueCheque = ({ route: { params: cheque } }: ScreenProps<'chequeIssue'>) => {
  const { form, page, submit } = useChequeForm({
    sayadId: cheque.chequeData.title,
    validate: (values) => validateIssue(values, cheque),
    order: (values) => ChequeApi.chequeIssue(issueBody(values, cheque)),
    done: 'چک با موفقیت ثبت شد',
  });
  const { values, change, faultOf, lookup } = form;

  // The due date is kept as text, and clearing it sets '', which validateIssue refuses. Unlike in
  // a transfer, the purpose is offered throughout: the amount and the kind of receiver can still
  // change, and with them whether it is required. With a threshold of 2000 for persons, 2000 rials
  // need none and 2001 do.
  return (
    <ChequeLayout
      title={cheque.type.title}
      hasBack
      button
      final
      buttonLabel="ثبت چک"
      onPress={submit}
      layoutLoading={lookup.isRunning}
      scrollViewRef={page}
      contentStyle={formStyles.page}
    >
      <ReceiverInfo form={form} />
      <FormContainer description="اطلاعات تکمیلی چک" style={formStyles.card}>
        <FixedField label="شماره صیاد" value={cheque.chequeData.title} />
        <FixedField label="سری/سریال چک" value={seriesAndSerial(cheque.data)} />
        <ChoiceField<string>
          label="تاریخ سررسید چک"
          icon="Calender"
          snapPoints={['70%', '80%']}
          value={values.dueDate}
          onChoose={(dueDate) => change({ dueDate })}
          hasClose
          clear={() => change({ dueDate: '' })}
          {...faultOf(DUE_DATE_FIELD)}
        >
          {(choose) => <Calender selectedDate={values.dueDate} onDateSelect={choose} backgroundColor={Colors.light} />}
        </ChoiceField>
        <AmountField
          testID={AMOUNT_FIELD}
          label="مبلغ (ریال)"
          amount={values.amount}
          onChange={(amount) => change({ amount })}
          description={Number(values.amount) >= ONE_TOMAN ? wordifyRialsInTomans(values.amount) : undefined}
          {...faultOf(AMOUNT_FIELD)}
        />
        <ReasonField form={form} setting={cheque.setting} />
        <ShebaField form={form} />
        <FixedField label="نوع چک" value={ORDINARY_CHEQUE.title} />
        <DescriptionField form={form} />
      </FormContainer>
    </ChequeLayout>
  );
};

/*
 * Asks for the kind of receiver, the national code, the name and the Shahab id. It has no state of
 * its own: values, faults and the state of the lookup come from the form, and edits go back
 * through change. The lookup decides whether the name and the Shahab id can be edited, and while
 * it runs both show the values of an empty form.
 */
import { ChoiceField, CommonInput, DataList, FormContainer } from '@/components';
import { persianNumberToEnglish } from '@/core/util/digits';
import {
  CUSTOMER_TYPE_FIELD,
  customerTypes,
  LEGAL_ENTITY,
  NATIONAL_CODE_FIELD,
  PERSON,
  RECEIVER_NAME,
  SHAHAB_ID,
  type CustomerType,
} from '../constants';
import { formStyles } from './fields';
import { EMPTY_FORM } from './rules';
import type { ChequeForm } from './useChequeForm';

/** The fields for the receiver of a cheque. */
export const ReceiverInfo = ({ form: { values, change, faultOf, lookup } }: { form: ChequeForm }) => {
  // Undefined until a kind is chosen. The label is then the one for a person, but 11 characters
  // are allowed, so that the longer code of a company fits too; only PERSON limits the field to
  // 10.
  const type = values.customerType?.id;
  // While one receiver is looked up, the form still holds the one before.
  const { receiverName, shahabId } = lookup.isRunning ? EMPTY_FORM : values;
  // Both numeric fields convert Persian digits on each change, so the form holds ۱۲ as 12. The
  // Shahab id may stay empty and is then sent as ''.
  return (
    <FormContainer description="اطلاعات گیرنده چک" style={formStyles.card}>
      <ChoiceField<CustomerType>
        label="نوع مشتری"
        icon="Profile"
        snapPoints={['40%', '55%']}
        value={values.customerType?.title}
        onChoose={(customerType) => change({ customerType })}
        hasClose
        clear={() => change({ customerType: undefined })}
        {...faultOf(CUSTOMER_TYPE_FIELD)}
      >
        {(choose) => <DataList data={customerTypes} separate onPress={choose} />}
      </ChoiceField>
      <CommonInput
        testID={NATIONAL_CODE_FIELD}
        label={type === LEGAL_ENTITY ? 'شناسه ملی' : 'کد ملی'}
        icon="Profile"
        inputMode="numeric"
        maxLength={type === PERSON ? 10 : 11}
        value={values.nationalCode}
        onChangeText={(text) => change({ nationalCode: persianNumberToEnglish(text) })}
        hasClose
        {...faultOf(NATIONAL_CODE_FIELD)}
      />
      <CommonInput
        testID={RECEIVER_NAME}
        label="نام گیرنده"
        icon="Profile"
        maxLength={35}
        disable={lookup.isNameLocked}
        inputContainerStyle={lookup.isNameLocked && receiverName !== '' && formStyles.legible}
        value={receiverName}
        onChangeText={(name) => change({ receiverName: name })}
        {...faultOf(RECEIVER_NAME)}
      />
      <CommonInput
        testID={SHAHAB_ID}
        label="کد شهاب"
        icon="Profile"
        inputMode="numeric"
        maxLength={16}
        disable={lookup.isShahabLocked}
        value={shahabId}
        onChangeText={(text) => change({ shahabId: persianNumberToEnglish(text) })}
      />
    </FormContainer>
  );
};

/*
 * Takes a postal code and looks up its address while the sheet is still open. useCodeDraft passes
 * each change on as a draft, together with the check that the sheet runs. Once the code has its
 * full length an Address is mounted, which waits a moment, asks the bank and draws the answer.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonInput, Details, Loading } from '@/components';
import { useElapsed } from '@/core/hooks/useElapsed';
import { useLoad } from '@/core/hooks/useLoad';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import { CustomerDefinitionApi } from '../api';
import { createAddressDetails } from './applicant';
import { CODE_LENGTH, FIELDS, postalCodeValidators } from './fields';
import { useCodeDraft, type OnDraft } from './useCodeDraft';

const TYPING_PAUSE_MS = 300;

/** The parent passes the postal code as the `key` too, so that the address of another postal code is never shown. */
const Address = ({ postalCode }: { postalCode: string }) => {
  // A new key starts this wait again, so a code that is changed within 300 ms causes no request.
  const mayAsk = useElapsed(TYPING_PAUSE_MS);
  // Until the pause ends the loader gives null without asking. When mayAsk turns true, useCallback
  // yields a new loader, and that one sends the request.
  const { data: address, loading } = useLoad(
    useCallback(
      async () => (mayAsk ? (await CustomerDefinitionApi.inquiryPostalCode({ postalCode })).data?.postalAddress : null),
      [mayAsk, postalCode],
    ),
  );

  // The pause counts as waiting too; otherwise the early null would draw nothing before the
  // spinner appears.
  if (loading || !mayAsk) {
    return (
      <View style={styles.waiting}>
        <Loading />
      </View>
    );
  }
  // A missing address draws nothing and doesn't refuse the code, whose check covers only its
  // length.
  return address ? (
    <View style={styles.address}>
      <Details details={createAddressDetails(address)} />
    </View>
  ) : null;
};

/** Asks for the postal code and shows the address that belongs to it. */
export const PostalCodeComponent = ({ onPress }: { onPress: OnDraft<string> }) => {
  const input = useCodeDraft(onPress, (postalCode) => postalCodeValidators.validate({ postalCode }).postalCode);
  return (
    <View style={styles.sheet}>
      <CommonInput {...FIELDS.postalCode} {...input} keyboardType="numeric" />
      {input.value.length === CODE_LENGTH && <Address key={input.value} postalCode={input.value} />}
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  waiting: { height: 140 },
  address: {
    padding: INNER_CARD_SPACE.large,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
  },
});

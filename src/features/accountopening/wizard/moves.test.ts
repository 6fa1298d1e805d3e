/*
 * Checks the rules for moving between steps as pure functions, without rendering the wizard.
 * Tables cover where it opens, where an answer leads and where Back leads. The remaining tests
 * follow a request through `withSent` and `withAnswer`, in the order in which `useActions` applies
 * them, and on to the form's initial values.
 */
import { STEPS } from '../constants';
import { initialValues } from '../form/applicant';
import { moveAfter, moveBack, openingStep, withAnswer, withSent } from './moves';

// The stored state wins in some rows only: a stored wait for the back of the card overrides a
// request still waiting for the front, but a stored admin check does not override a request
// waiting for the user's confirmation. Without a request the stored state is ignored.
test.each([
  // the request's state, the stored state, where the wizard opens
  [undefined, 'WAITING_FOR_VIDEO', STEPS.stateOfCustomerRegistration],
  ['WAITING_FOR_VIDEO', null, STEPS.recordingVideoGuid],
  ['WAITING_FOR_CARD_FRONT_IMAGE', 'WAITING_FOR_CARD_BACK_IMAGE', STEPS.takeBackCardPic],
  ['REJECTED', 'WAITING_FOR_ADMIN_CHECK', STEPS.stateOfCustomerRegistration],
  ['WAITING_FOR_USER_CONFIRM', 'WAITING_FOR_ADMIN_CHECK', STEPS.previewOfCustomerData],
  ['WAITING_FOR_ADMIN_CHECK', 'WAITING_FOR_USER_CONFIRM', STEPS.resultOfRegistration],
  ['SENT_FOR_CARD_ISSUE', 'WAITING_FOR_VIDEO', STEPS.resultOfRegistration],
  ['EXPIRED', null, STEPS.stateOfCustomerRegistration],
])('a request in %s with %s stored opens at %s', (status, stored, step) => {
  expect(openingStep(status ? { status } : undefined, stored)).toBe(step);
});

// The columns are the step, the answered status, and the step, stored status and direction that
// follow. An unknown status counts as none. `isForward` is true only where the order chose the
// step, and only then does `useActions` log an event. The status is null where no waiting state
// opens the step.
test.each([
  [STEPS.stateOfCustomerRegistration, undefined, STEPS.userIdentifyInfo, null, true],
  [STEPS.takeBackCardPic, undefined, STEPS.takeCustomerSignature, 'WAITING_FOR_SIGNATURE_IMAGE', true],
  [STEPS.takeBackCardPic, 'UNHEARD_OF', STEPS.takeCustomerSignature, 'WAITING_FOR_SIGNATURE_IMAGE', true],
  [STEPS.takeBackCardPic, 'WAITING_FOR_USER_CONFIRM', STEPS.previewOfCustomerData, 'WAITING_FOR_USER_CONFIRM', false],
  [STEPS.recordingVideoGuid, undefined, STEPS.recordingVideo, 'WAITING_FOR_VIDEO', true],
  [STEPS.previewOfCustomerData, undefined, STEPS.resultOfRegistration, 'WAITING_FOR_ADMIN_CHECK', true],
  [STEPS.previewOfCustomerData, 'ACCEPTED', STEPS.resultOfRegistration, 'ACCEPTED', false],
])('%s answered with %s leads to %s', (from, answered, step, status, isForward) => {
  expect(moveAfter(from, { status: answered })).toEqual({ step, status, isForward });
});

// Undefined means that there is no Back. The preview is offered only from steps before it, so the
// preview itself and the result get none even while the bank waits for the confirmation.
test.each([
  [STEPS.stateOfCustomerRegistration, undefined, undefined],
  [STEPS.takeBackCardPic, 'WAITING_FOR_CARD_BACK_IMAGE', undefined],
  [STEPS.takeBackCardPic, 'WAITING_FOR_USER_CONFIRM', STEPS.previewOfCustomerData],
  [STEPS.recordingVideo, 'WAITING_FOR_VIDEO', STEPS.recordingVideoGuid],
  [STEPS.previewOfCustomerData, 'WAITING_FOR_USER_CONFIRM', undefined],
  [STEPS.resultOfRegistration, 'WAITING_FOR_USER_CONFIRM', undefined],
])('back from %s, with the request in %s, is %s', (from, status, step) => {
  expect(moveBack(from, status)?.step).toBe(step);
});

test('an answer replaces the information whole and keeps the ids of the stored files', () => {
  const request = { videoId: 7, nationalCode: '1', information: { birthDate: '1370/01/01', fatherName: 'علی' } };
  // `fatherName` is gone because the information is replaced whole, while the null `nationalCode`
  // is skipped. `withAnswer` also sets `videoMessage` to undefined here, which `toEqual` ignores
  // and `toStrictEqual` would not.
  expect(withAnswer(request, { nationalCode: null, information: { birthDate: '1371/02/02' } })).toEqual({
    videoId: 7,
    nationalCode: '1',
    information: { birthDate: '1371/02/02' },
  });
});

test('the sentence to read stays when an answer leaves it out, and a new one takes its place', () => {
  const request = withAnswer({ information: { videoMessage: 'first' } }, { information: { married: true } });
  expect(request.information).toEqual({ married: true, videoMessage: 'first' });
  expect(withAnswer(request, { information: { videoMessage: 'second' } }).information?.videoMessage).toBe('second');
});

test('a correction starts from what the form has sent, unless a later answer brings something else', () => {
  const misread = { married: false, serialNumber: '1A11111111', postalCode: '1234567890', address: 'تهران' };
  const sent = { married: true, serialNumber: '2B22222222', postalCode: '1234567811', depositGroup: null };
  const answered = withAnswer(withSent({ information: misread }, sent), { status: 'WAITING_FOR_USER_CONFIRM' });
  // `withSent` does not copy `depositGroup` into the request, so it is left out of the comparison.
  const { depositGroup, ...shown } = sent;
  expect(initialValues(answered)).toMatchObject(shown);
  // The postal code changed from 1234567890 to 1234567811, so the address that belonged to the old
  // one is dropped.
  expect(answered.information?.address).toBeUndefined();
  // This answer replaces the information whole, so `married` is no longer in it. That is why the
  // sent values are passed to `initialValues` as well; the newer serial number still has to win
  // over them.
  const photographed = withAnswer(answered, { information: { serialNumber: '3C33333333' } });
  expect(initialValues(photographed, sent)).toMatchObject({ ...shown, serialNumber: '3C33333333' });
});

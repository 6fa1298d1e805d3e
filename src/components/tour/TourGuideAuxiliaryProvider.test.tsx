/*
 * Checks TourGuideAuxiliaryProvider through its context, with both requests mocked. Screen copies
 * the context value into a variable at each render, so a test can call its functions from outside
 * and then read the new features. Each test starts with a newly mounted provider.
 */
import { act } from '@testing-library/react-native';
import { useContext } from 'react';
import { HttpError } from '@/core/net/transport';
import { session } from '@/core/session';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import type { TourFeature } from './features';
import { TourGuideApi } from './TourGuideApi';
import { TourGuideAuxiliaryContext } from './TourGuideAuxiliaryContext';
import { TourGuideAuxiliaryProvider } from './TourGuideAuxiliaryProvider';

jest.mock('./TourGuideApi', () => ({ TourGuideApi: { getUnseenFeatures: jest.fn(), updateUserStatus: jest.fn() } }));

/**
 * All features share the id 1, so only the name tells them apart.
 */
const feature = (featureName: string): TourFeature => ({
  id: 1,
  featureName,
  screenName: 'profile',
  modalName: null,
  steps: [{ elementName: 'avatar', stepNumber: 1, title: 'عکس شما' }],
});
const answer = (...names: string[]) => ({ data: names.map(feature), status: 200, headers: {} });

let tours: ReturnType<typeof useTours>;
const useTours = () => useContext(TourGuideAuxiliaryContext);
const Screen = () => {
  // Must be read anew after each act: a value kept from before would still hold the old features.
  tours = useTours();
  return null;
};
const names = () => tours.features.map(({ featureName }) => featureName);

beforeEach(() => {
  drawWithStore(
    <TourGuideAuxiliaryProvider>
      <Screen />
    </TourGuideAuxiliaryProvider>,
  );
});

test('what a customer has seen is not shown again, even when the bank could not be told', async () => {
  jest.mocked(TourGuideApi.getUnseenFeatures).mockResolvedValue(answer('avatar', 'gift'));
  // The report fails, but the feature must stay out of the list all the same: of "avatar" and
  // "gift" only "gift" remains.
  const tell = jest.mocked(TourGuideApi.updateUserStatus).mockRejectedValue(new HttpError('offline'));
  await act(async () => tours.getFeatures());
  expect(names()).toEqual(['avatar', 'gift']);

  const [avatar] = tours.features;
  // The check is for the type, as the first element could be undefined. If it were, the next
  // expectation would fail.
  await act(async () => avatar && tours.markAsRead(avatar));
  expect(tell).toHaveBeenCalledWith({ application: 'TAVORO', featureName: 'avatar' });
  expect(names()).toEqual(['gift']);
});

test('the next customer finds nothing of the last one', async () => {
  jest.mocked(TourGuideApi.getUnseenFeatures).mockResolvedValue(answer('avatar'));
  await act(async () => tours.getFeatures());
  expect(names()).toEqual(['avatar']);
  // Screen calls nothing here: the provider itself has to notice that the customer is gone and
  // empty its list.
  act(() => session.forgetCustomer());
  expect(names()).toEqual([]);
});

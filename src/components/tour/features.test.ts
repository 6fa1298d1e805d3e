/*
 * Checks which feature is found for a screen and a tour key, and which steps of a feature can be
 * shown. The features are compared with `toBe`, so the very object from the list must come back,
 * not an equal one.
 */
import { featureOf, stepOf, type TourFeature } from './features';

const feature = (values: Partial<TourFeature>): TourFeature => ({
  id: 1,
  featureName: 'details',
  screenName: 'TabScreens/Card/DepositDetail',
  modalName: null,
  steps: [],
  ...values,
});

/**
 * Undefined here and null in feature 4 both mean the screen's own tour. Both features match, and
 * this one is found because it comes earlier in the list.
 */
const own = feature({ modalName: undefined });
const ofBar = feature({ id: 2, modalName: 'horizontalMenuContent' });
const features = [feature({ id: 3, screenName: 'amount' }), ofBar, own, feature({ id: 4 })];

test.each([
  ['the first of a screen, whatever the capitals', 'depositDetail', undefined, own],
  ['the one of a bar on it', 'depositDetail', 'horizontalMenuContent', ofBar],
  ['none for a key with other capitals', 'depositDetail', 'HorizontalMenuContent', undefined],
  ['none for a screen that only holds it', 'Card', undefined, undefined],
  ['none where no screen is open', undefined, undefined, undefined],
])('a tour finds %s', (_, screen, tourKey, found) => expect(featureOf(features, screen, tourKey)).toBe(found));

test('an element is shown when the tour has a numbered step with words for it', () => {
  const steps = [
    { elementName: 'Chart', stepNumber: 2, title: 'نمودار' },
    { elementName: 'edit', stepNumber: 0, title: 'ویرایش' },
    { elementName: 'balance', stepNumber: 1, title: '', description: '' },
  ];
  // 'chart' finds 'Chart' in spite of the capital. The number 0 rules out 'edit', and the empty
  // words rule out 'balance'.
  const shown = ['chart', 'edit', 'balance', 'card', undefined].map(
    (element) => stepOf(feature({ steps }), element)?.title,
  );
  expect(shown).toEqual(['نمودار', undefined, undefined, undefined, undefined]);
});

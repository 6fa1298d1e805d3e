/*
 * Draws CustomText under a replaced Platform.OS and compares the exact characters, invisible
 * direction marks included. Each case gives the system, the direction, the content and what must
 * be drawn.
 */
import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { CustomText } from './CustomText';
import { Phrase } from './Phrase';

// Gives Platform.OS its real value back after each case.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 'ltr', '6037 9912 3456 7890', '\u200e6037 9912 3456 7890'],
  ['android', 'ltr', -1250, '\u200e-1250'],
  ['android', 'ltr', '0912***0001\n1406 / 05', '\u200e0912***0001\n\u200e1406 / 05'],
  ['android', 'ltr', <Phrase key="date">1406 / 05</Phrase>, '\u200e1406 / 05'],
  ['android', 'ltr', '', ''],
  ['android', 'rtl', 'CVV2 را وارد کنید', '\u200fCVV2 را وارد کنید'],
  ['android', 'rtl', 'کد CVV2 کارت', 'کد CVV2 کارت'],
  ['ios', 'ltr', '6037 9912', '6037 9912'],
] as const)('on %s a text that runs %s has a mark where it needs one: %#', (os, direction, text, drawn) => {
  jest.replaceProperty(Platform, 'OS', os);
  drawWithStore(
    <CustomText testID="text" writingDirection={direction}>
      {text}
    </CustomText>,
  );
  // The default normalizer trims and collapses whitespace, which would lose the line break of the
  // two-line case.
  expect(screen.getByTestId('text')).toHaveTextContent(drawn, { normalizer: (same) => same });
});

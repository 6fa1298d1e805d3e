import { screen } from '@testing-library/react-native';
import { Modal } from '@/components/dialog/Modal';
import { CustomText } from '@/components/text/CustomText';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { showToast } from '@/core/toast';
import { NewModalSheet } from './NewModalSheet';
import { SheetHost } from './SheetHost';
import { stack } from './stack';

jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));

const Broken = () => {
  throw new TypeError('A slide is null.');
};

test.each([
  [
    'sheet',
    (onClosed: () => void) => (
      <NewModalSheet getRef={(sheet) => sheet.present()} onDismiss={onClosed}>
        <Broken />
      </NewModalSheet>
    ),
  ],
  ['dialog', (onClosed: () => void) => <Modal modalVisible onRequestClose={onClosed} content={<Broken />} />],
])('a %s whose contents throw closes, tells its owner and the customer, and leaves the page usable', (_, layer) => {
  // React logs errors that an error boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.mocked(showToast).mockClear();
  const onClosed = jest.fn();
  drawWithStore(
    <SheetHost>
      <CustomText textMessage="خانه" />
      {layer(onClosed)}
    </SheetHost>,
  );
  expect(screen.getByText('خانه')).toBeOnTheScreen();
  expect(stack.read()).toEqual([]);
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(showToast).toHaveBeenCalledTimes(1);
});

import { sheets, stack } from './stack';

const shown = () => stack.read().map((layer) => [layer.key, layer.kind === 'sheet' && layer.props.headerComponent]);

test('each opening is answered once, though the sheet is opened again while it moves out of sight', () => {
  const refuse = jest.fn();
  stack.present('code', { headerComponent: 'کد انتقال', onDismiss: refuse });
  stack.dismiss('code');
  expect(refuse).not.toHaveBeenCalled();

  stack.present('code', { headerComponent: 'کد خرید', onDismiss: refuse });
  expect(refuse).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual([['code', 'کد خرید']]);

  stack.remove('code');
  stack.remove('code');
  expect(refuse).toHaveBeenCalledTimes(2);
});

test('Back goes to the top layer alone, and closing all sheets leaves the dialogs', () => {
  const onRequestClose = jest.fn();
  stack.presentDialog('popup', { onRequestClose });
  stack.present('code', {});
  expect([stack.goBack(), stack.isOpen('code')]).toEqual([true, false]);
  expect(onRequestClose).not.toHaveBeenCalled();

  sheets.dismissAll();
  stack.goBack();
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  ['code', 'popup'].forEach(stack.remove);
});

test('all sheets make way for a link, or none: not while a payment is on its way', () => {
  const keys = ['form', 'wait', 'code'];
  keys.forEach((key) => stack.present(key, { backHandler: key !== 'wait' }));
  expect([sheets.makeWay(), ...keys.map(stack.isOpen)]).toEqual([false, true, true, true]);
  stack.remove('wait');
  expect([sheets.makeWay(), ...keys.map(stack.isOpen)]).toEqual([true, false, false, false]);
  keys.forEach(stack.remove);
});

test('a dialog that makes way for a link does not lead back to its form', () => {
  stack.presentDialog('scanned', { content: null, onRequestClose: () => stack.present('form', {}) });
  sheets.makeWay();
  expect(stack.isOpen('form')).toBe(false);
  stack.goBack();
  expect(stack.isOpen('form')).toBe(true);
  ['scanned', 'form'].forEach(stack.remove);
});

test('sheets are closed from the top, or all at once', () => {
  ['account', 'branch', 'code'].forEach((key) => stack.present(key, {}));
  const open = () =>
    stack
      .read()
      .filter(({ closing }) => !closing)
      .map(({ key }) => key);
  expect(sheets.dismissTop()).toBe(true);
  expect(open()).toEqual(['account', 'branch']);
  sheets.dismissAll();
  expect(open()).toEqual([]);
  expect(sheets.dismissTop()).toBe(false);
});

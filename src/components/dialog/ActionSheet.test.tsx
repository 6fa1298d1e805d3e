import { render } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { session } from '@/core/session';
import { ActionSheet } from './ActionSheet.ios';
import type { ActionSheetHandle } from './actionSheet.types';

test('what an iPhone still offers over the lock is done only after the password', () => {
  const remove = jest.fn();
  const system = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
  let sheet: ActionSheetHandle | undefined;
  render(<ActionSheet options={['حذف کارت']} functions={[remove]} getRef={(handle) => (sheet = handle)} />);
  session.open();
  sheet?.show();
  const choose = system.mock.lastCall?.[1];

  session.lock();
  choose?.(0);
  expect(remove).not.toHaveBeenCalled();
  session.open();
  choose?.(0);
  expect(remove).toHaveBeenCalledTimes(1);
});

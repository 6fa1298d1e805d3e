import { memo, type ComponentProps } from 'react';
import { KeyboardAwareScrollView } from '@/components/keyboard/KeyboardAwareScrollView';

/** For contents that may be longer than their sheet. A drag scrolls them; the sheet is moved by its header. */
export const SheetScrollView = memo((props: ComponentProps<typeof KeyboardAwareScrollView>) => (
  <KeyboardAwareScrollView alwaysBounceVertical={false} {...props} />
));

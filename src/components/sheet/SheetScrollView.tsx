import { memo, type ComponentProps } from 'react';
import { KeyboardAwareScrollView } from '@/components/keyboard/KeyboardAwareScrollView';

/** For contents of a sheet that may be longer than it: a drag scrolls them, or moves the sheet when there is nothing to scroll. */
export const SheetScrollView = memo((props: ComponentProps<typeof KeyboardAwareScrollView>) => (
  <KeyboardAwareScrollView alwaysBounceVertical={false} {...props} />
));

import type { ComponentProps } from 'react';
import { Images } from '@/theme/images';
import { EmptyScreen } from './EmptyScreen';

type Props = Pick<ComponentProps<typeof EmptyScreen>, 'message' | 'message2' | 'style'>;

/** Shown to a customer without a deposit, in place of what needs one. */
export const NoDeposit = ({ message = 'سپرده‌ای برای نمایش وجود ندارد.', ...rest }: Props) => (
  <EmptyScreen
    {...rest}
    message={message}
    source={Images.noDeposit}
    width={217}
    height={206}
    lottieSize={40}
    top={59}
    left={0}
  />
);

import type { ReactNode } from 'react';
import { Boundary, Button } from '@/components';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { Notice } from '@/components/notice/Notice';
import { back } from '@/platform/back';

const failurePage = (retry: () => void) => {
  const startAgain = () => {
    // Rendering again is for iPhones, where an app can't end itself.
    retry();
    back.endApp();
  };
  return (
    <>
      <DarkStatusBar />
      <Notice
        title="تاورو به مشکلی برخورد."
        text="اگر پرداختی در جریان بود، پیش از تکرار آن، تراکنش‌های خود را ببینید."
      >
        <Button buttonLabel="شروع دوباره" onSubmit={startAgain} wrapperStyle={{ flex: 1 }} />
      </Notice>
    </>
  );
};

/** The outermost error boundary. Without it an error that nobody expected would leave an empty screen. */
export const Failure = ({ children }: { children: ReactNode }) => (
  <Boundary fallback={failurePage}>{children}</Boundary>
);

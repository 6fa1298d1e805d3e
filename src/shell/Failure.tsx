import { Component, type ReactNode } from 'react';
import { Button } from '@/components';
import { Notice } from '@/components/notice/Notice';
import { back } from '@/platform/back';
import { crashReports } from '@/platform/crashreports';

/** Without it an error that nobody expected would leave an empty screen. */
export class Failure extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReports.report(error);
  }

  private readonly startAgain = () => {
    // An iPhone can't end an app.
    this.setState({ hasFailed: false });
    back.endApp();
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Notice
        title="تاورو به مشکلی برخورد."
        text="اگر پرداختی در جریان بود، پیش از تکرار آن، تراکنش‌های خود را ببینید."
      >
        <Button buttonLabel="شروع دوباره" onSubmit={this.startAgain} wrapperStyle={{ flex: 1 }} />
      </Notice>
    );
  }
}

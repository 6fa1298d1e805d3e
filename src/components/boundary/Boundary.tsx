import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashreports';

interface Props {
  children?: ReactNode;
  /**
   * Rendered in place of the children once they have thrown; `retry` mounts them again. Without a fallback, nothing is
   * rendered.
   */
  fallback?: (retry: () => void) => ReactNode;
  /** When this changes, children that have thrown are mounted again. */
  resetKey?: unknown;
  onError?: () => void;
}

interface State {
  hasFailed: boolean;
  resetKey: unknown;
}

/** An error boundary: what throws while rendering the server's data is reported, and the rest of the app goes on. */
export class Boundary extends Component<Props, State> {
  override state = { hasFailed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ resetKey }: Props, state: State) =>
    Object.is(resetKey, state.resetKey) ? null : { hasFailed: false, resetKey };

  override componentDidCatch(error: unknown) {
    crashReports.report(error);
    this.props.onError?.();
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.hasFailed) return children;
    // The fallback may render the same faulty data and throw too, so it gets a boundary of its own.
    return fallback && <Boundary>{fallback(this.retry)}</Boundary>;
  }
}

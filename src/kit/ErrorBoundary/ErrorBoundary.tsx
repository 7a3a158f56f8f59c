import { Component, type ReactNode } from "react";
import { platform } from "../../../platform";

interface Props {
  children: ReactNode;
  /** What the children show. Something else is worth another try. */
  subject?: unknown;
  /** Stands for children that broke; nothing does without it. */
  renderFailure?: (retry: () => void) => ReactNode;
}

/** Reports what breaks in its children and keeps it from everything around them. */
export class ErrorBoundary extends Component<Props, { isBroken: boolean }> {
  static getDerivedStateFromError = () => ({ isBroken: true });

  override state = { isBroken: false };

  override componentDidCatch(error: unknown): void {
    platform.crashReporter.captureException(error);
  }

  override componentDidUpdate({ subject }: Props): void {
    if (this.state.isBroken && subject !== this.props.subject) this.retry();
  }

  private retry = () => this.setState({ isBroken: false });

  override render(): ReactNode {
    return this.state.isBroken ? this.props.renderFailure?.(this.retry) : this.props.children;
  }
}

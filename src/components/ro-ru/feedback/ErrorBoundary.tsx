import { Component, type ErrorInfo, type ReactNode } from "react";
import { captureException } from "@/lib/errors/report";
import { ErrorComponent } from "./ErrorComponent";

type ErrorBoundaryProps = {
  children: ReactNode;
  /** Stands in place of the children after a failure; by default the error page. */
  fallback?: ReactNode | (() => ReactNode);
  /** Another value means other content, the displayed page for instance: it is drawn afresh. */
  resetKey?: unknown;
};

type ErrorBoundaryState = { hasFailed: boolean; resetKey: unknown };

/** Reports a failure while its children are drawn, and keeps it from the rest of the page. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps(
    { resetKey }: ErrorBoundaryProps,
    state: ErrorBoundaryState,
  ): ErrorBoundaryState | null {
    return Object.is(resetKey, state.resetKey) ? null : { hasFailed: false, resetKey };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    captureException(error, { extra: { componentStack } });
  }

  override render() {
    const { children, fallback = <ErrorComponent pad /> } = this.props;
    if (!this.state.hasFailed) return children;
    return typeof fallback === "function" ? fallback() : fallback;
  }
}

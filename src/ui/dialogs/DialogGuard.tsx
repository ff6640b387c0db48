import { Component, type ReactNode } from 'react';

type DialogGuardProps = {
  onFailure: () => void;
  children: ReactNode;
};

/** Keeps a fault in one dialog from ending the whole app. */
export class DialogGuard extends Component<DialogGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch() {
    this.props.onFailure();
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

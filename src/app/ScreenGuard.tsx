import { Component, type ReactNode } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { reportError } from '@/platform/reportError';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { LoadFailure } from '@/ui/lists/LoadFailure';

function BrokenScreen({ retry }: { retry: () => Promise<void> }) {
  const { translations } = useTranslations();
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <LoadFailure text={translations['error.has.occurred']} retry={retry} />
    </AppearanceSafeArea>
  );
}

/** Keeps a fault in one screen from ending the whole app. The person can go back, or try again. */
export class ScreenGuard extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportError('A screen failed', error);
  }

  private readonly retry = async () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? <BrokenScreen retry={this.retry} /> : this.props.children;
  }
}

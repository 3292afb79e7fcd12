import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { reportError } from '@/platform/reportError';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { ErrorText } from '@/features/session/components/ErrorText';
import { stylize } from '@/features/session/components/networkErrorStyles';
import { TryAgainButton } from '@/features/session/components/TryAgainButton';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';

type Props = { page: ScreenProps; children: ReactNode };

/** A page that can't be drawn, because of a record without what it needs, say, doesn't take the app with it. */
export class PageBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    reportError(this.props.page.route.title, error);
  }

  override render() {
    const { page, children } = this.props;
    if (!this.state.failed) return children;
    return (
      <>
        {!page.route.defaultToolbar && <AppToolbar {...page} />}
        <View style={stylize('pageContainer')}>
          <ErrorText text={texts.loadDataError} />
          <TryAgainButton
            appStartDataLoading={false}
            reloadStartData={() => this.setState({ failed: false })}
          />
        </View>
      </>
    );
  }
}

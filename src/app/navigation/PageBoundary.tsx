import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { ErrorText } from '@/features/failedStart/components/ErrorText';
import { stylize } from '@/features/failedStart/components/networkErrorStyles';
import { TryAgainButton } from '@/features/failedStart/components/TryAgainButton';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';

/** A page that can't be drawn offers to try again. */
export const PageBoundary = ({ page, children }: { page: ScreenProps; children: ReactNode }) => (
  <ErrorBoundary
    place={page.route.title}
    fallback={retry => (
      <>
        {!page.route.defaultToolbar && <AppToolbar {...page} />}
        <View style={stylize('pageContainer')}>
          <ErrorText text={texts.loadDataError} />
          <TryAgainButton appStartDataLoading={false} reloadStartData={retry} />
        </View>
      </>
    )}
  >
    {children}
  </ErrorBoundary>
);

import type { InitialState } from '@react-navigation/native';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AfterFirstScreen } from '../components/AfterFirstScreen';
import { GlobalBottomSheetProvider } from '../components/sheets/GlobalBottomSheetProvider';
import { UnderSheets } from '../controls/BottomSheet/UnderSheets';
import { ToastContainer } from '../controls/Toast/ToastContainer';
import { useAuthRedirect } from '../features/auth/use-auth-redirect';
import { DeepLinkListener } from '../links/DeepLinkListener';
import { useIsLinkShown } from '../navigation/linked-screen';
import { NavigationContainer } from '../navigation/NavigationContainer';
import { CoreDataGate } from './CoreDataGate';
import { LateCompanions } from './LateCompanions';
import { AppNavigator } from './navigators/AppNavigator';
import { monitorScreen, trackView } from './usage-events/view-tracking';
import { readWindowMetrics } from './window-metrics';

type Props = { navigationInitialState?: InitialState };

/** All screens, and components such as messages that are shown above them. */
export const AppContent = ({ navigationInitialState }: Props) => {
  useAuthRedirect();
  const [metrics] = useState(readWindowMetrics);
  const isLinkShown = useIsLinkShown();

  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer
        initialState={navigationInitialState}
        onReady={monitorScreen}
        onScreenChange={trackView}
      >
        <CoreDataGate>
          <GlobalBottomSheetProvider>
            <UnderSheets>
              <AppNavigator />
            </UnderSheets>
            <ToastContainer isCalm={isLinkShown} />
            <DeepLinkListener />
            {isLinkShown && (
              <AfterFirstScreen>
                <LateCompanions />
              </AfterFirstScreen>
            )}
          </GlobalBottomSheetProvider>
        </CoreDataGate>
      </NavigationContainer>
    </SafeAreaProvider>
  );
};

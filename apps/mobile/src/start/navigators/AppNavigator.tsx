import { useIsLoggedIn } from '@korvane/auth';
import { NavigationBar } from '@korvane/platform';
import { useIsMeModerator } from '@korvane/profile';
import { useTheme } from '@korvane/ui-kit';
import { identifyPost } from '../../components/composer/open-composer';
import { loadAuthStack } from '../../features/auth/load-auth-stack';
import { makeLazyScreen } from '../../navigation/make-lazy-screen';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { NATIVE_SCREEN_OPTIONS } from '../../navigation/screen-options';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { INSTRUMENT_SHARED_SCREENS } from './shared/instrument-screens';
import { NOTIFICATIONS_SHARED_SCREENS } from './shared/notification-screens';
import { DASHBOARD_SHARED_SCREENS } from './shared/portfolio-screens';
import { ACTIVITY_SHARED_SCREENS } from './shared/post-screens';
import { PROFILE_SHARED_SCREENS } from './shared/profile-screens';
import { useInitialRouting } from './use-initial-routing';

// In development, this module runs again after an edit, and the list is filled already.
if (SHARED_SCREENS.length === 0) {
  SHARED_SCREENS.push(
    ...PROFILE_SHARED_SCREENS,
    ...ACTIVITY_SHARED_SCREENS,
    ...INSTRUMENT_SHARED_SCREENS,
    ...NOTIFICATIONS_SHARED_SCREENS,
    ...DASHBOARD_SHARED_SCREENS,
  );
}

const OnboardingStack = makeLazyScreen(async () => {
  const { OnboardingStack } = await import('../../features/onboarding/OnboardingStack');
  return OnboardingStack;
});

const TransactionCreationStack = makeLazyScreen(async () => {
  const { TransactionCreationStack } = await import(
    '../../features/transactions/form/TransactionCreationStack'
  );
  return TransactionCreationStack;
});

const PortfolioImportStack = makeLazyScreen(async () => {
  const { PortfolioImportStack } = await import(
    '../../features/portfolio-import/navigation/PortfolioImportStack'
  );
  return PortfolioImportStack;
});

const PostCreationStack = makeLazyScreen(async () => {
  const { PostCreationStack } = await import('../../features/composer/PostCreationStack');
  return PostCreationStack;
});

const CameraRollStack = makeLazyScreen(async () => {
  const { CameraRollStack } = await import('../../features/camera-roll/CameraRollStack');
  return CameraRollStack;
});

const SettingsStack = makeLazyScreen(async () => {
  const { SettingsStack } = await import('../../features/settings/SettingsStack');
  return SettingsStack;
});

const PortfolioAnalysisStack = makeLazyScreen(async () => {
  const { PortfolioAnalysisStack } = await import(
    '../../features/portfolio/analysis/PortfolioAnalysisStack'
  );
  return PortfolioAnalysisStack;
});

const DashboardSettingsStack = makeLazyScreen(async () => {
  const { DashboardSettingsStack } = await import(
    '../../features/portfolio-settings/DashboardSettingsStack'
  );
  return DashboardSettingsStack;
});

const BenchmarkingStack = makeLazyScreen(async () => {
  const { BenchmarkingStack } = await import('../../features/benchmarking/BenchmarkingStack');
  return BenchmarkingStack;
});

const ModerationStack = makeLazyScreen(async () => {
  const { ModerationStack } = await import('../../features/moderation/ModerationStack');
  return ModerationStack;
});

const RewindStack = makeLazyScreen(async () => {
  const { RewindStack } = await import('../../features/rewind/RewindStack');
  return RewindStack;
});

/** Its texts are among the first ones, so there are none to load. */
const AuthStack = makeLazyScreen(loadAuthStack, async () => {});

/** With `require`, so that only the code of the stack that opens first runs at the start. */
const FIRST_STACKS = {
  main: () => require('./MainStack').MainStack,
  explanatory: () => require('../../features/explanatory/ExplanatoryStack').ExplanatoryStack,
};

/** Only for signed-in users. A sign-out closes all of their screens. */
const MEMBERS_STACKS: ScreenDescription[] = [
  { name: ROUTE.POST_CREATION.stack, component: PostCreationStack, getId: identifyPost },
  { name: ROUTE.SETTINGS.stack, component: SettingsStack },
  { name: ROUTE.ONBOARDING.stack, component: OnboardingStack },
  { name: ROUTE.PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
  { name: ROUTE.TRANSACTION_CREATION.stack, component: TransactionCreationStack },
  { name: ROUTE.CAMERA_ROLL.stack, component: CameraRollStack },
  { name: ROUTE.DASHBOARD_SETTINGS.stack, component: DashboardSettingsStack },
  { name: ROUTE.BENCHMARKING.stack, component: BenchmarkingStack },
  { name: ROUTE.PORTFOLIO_ANALYSIS.stack, component: PortfolioAnalysisStack },
  { name: ROUTE.REWIND.stack, component: RewindStack },
];

const MODERATORS_STACKS: ScreenDescription[] = [
  { name: ROUTE.MODERATION.stack, component: ModerationStack },
];

/** The gallery of the design system. Releases leave it out. */
const BUILDERS_STACKS: ScreenDescription[] = process.env.EXPO_PUBLIC_GALLERY
  ? [
      {
        name: ROUTE.GALLERY.stack,
        component: makeLazyScreen(async () => {
          const { DesignSystemScreen } = await import('../../features/gallery/DesignSystemScreen');
          return DesignSystemScreen;
        }),
      },
    ]
  : [];

/** The stacks that this user may open, and the one that opens first. */
export const AppNavigator = () => {
  const { statusBar } = useTheme();
  const isLoggedIn = useIsLoggedIn();
  const isModerator = useIsMeModerator();
  const { stack, screen } = useInitialRouting();

  return (
    <>
      <NavigationBar style={statusBar} />
      <NativeStack
        initialRouteName={stack}
        options={{
          ...NATIVE_SCREEN_OPTIONS,
          headerShown: false,
          statusBarStyle: statusBar,
        }}
        screens={[
          {
            name: ROUTE.MAIN.stack,
            getComponent: FIRST_STACKS.main,
            initialParams: { initialRouteName: screen },
          },
          { name: ROUTE.EXPLANATORY.stack, getComponent: FIRST_STACKS.explanatory },
          { name: ROUTE.AUTH.stack, component: AuthStack },
          ...BUILDERS_STACKS,
          ...(isLoggedIn ? MEMBERS_STACKS : []),
          ...(isLoggedIn && isModerator ? MODERATORS_STACKS : []),
        ]}
      />
    </>
  );
};

/*
 * Creates a link when the screen opens, shows it in a web view and examines the addresses that the
 * view reports. An address that ends the sign-in goes to `completeFlow`, which connects with the
 * code and then runs the completion for a new or a renewed connection. An empty `link` stands for
 * waiting, both before the page and after it.
 */
import {
  FlanksConnectionFlow,
  type FlanksPayload,
  tryParseFlanksQuery,
  useCompleteFlanksOAuth,
  useFlanksController,
  useFlanksLogger,
  usePortfolioImportContext,
} from '@korvane/connections';
import { ConnectionType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { isObject, Toast, useMountEffect } from '@korvane/utils';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { WebView } from '../../../components/web-view/WebView';
import { Loader } from '../../../controls/Loader';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import {
  useCreationFlowCompletion,
  useOnRenewCompleteFlow,
} from '../completion/use-flow-completion';

type Props = { payload: FlanksPayload };

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.FLANKS_OAUTH_WEBVIEW]: Props;
  }
}

/** Shows the page of Flanks on which users sign in to their broker. */
const FlanksOAuthWebView = ({ payload }: Props) => {
  const { t } = useTranslation();
  const { ifStillHere, syntheticGoBack } = useNavigation();
  const [link, setLink] = useState('');
  const { logCancel, logError, logSuccess } = useFlanksLogger(payload);
  const { connect, createLink } = useFlanksController(payload);
  const complete = useCompletion(payload);
  // The step back is marked as synthetic, so `useCancellation` doesn't report it as the user's
  // decision.
  const leave = ifStillHere(() => syntheticGoBack());

  useMountEffect(() => {
    // The whole handler is guarded, so a failure after the user has left is neither logged nor
    // shown.
    createLink().then(
      setLink,
      ifStillHere((error: unknown) => {
        logError(error);
        Toast.error();
        syntheticGoBack();
      }),
    );
  });
  useCancellation(logCancel);

  const { completeFlow } = useCompleteFlanksOAuth({
    connect(code) {
      // Replaces the finished page with the loader while the code is being exchanged.
      setLink('');
      return connect(code);
    },
    async onSuccess() {
      logSuccess();
      await complete();
    },
    onCancel: logCancel,
    onError(error) {
      leave();
      logError(error);
    },
    onFailure: leave,
  });
  const follow = (address: string) => {
    // An ordinary address gives no result, so `follow` returns true. For one that ends the flow it
    // returns false, as the page behind it isn't needed.
    const end = tryParseFlanksQuery(address);
    if (end) completeFlow(end);
    return !end;
  };

  if (!link) {
    return (
      <View style={styles.waiting}>
        <Loader />
      </View>
    );
  }
  return (
    <WebView
      onNavigate={follow}
      opensApplications
      source={{ uri: link }}
      title={t('portfolio_import:import_via_flanks_title')}
    />
  );
};

export const FlanksOAuthWebViewScreen = makeScreen(FlanksOAuthWebView, { isWebPage: true });

/**
 * Both hooks run for either flow, because React requires the same hooks in each render. Only the
 * choice of the result depends on `flow`.
 */
const useCompletion = ({ flow, connectionId, dashboardUuid }: FlanksPayload) => {
  const { isOnboarding } = usePortfolioImportContext();
  const create = useCreationFlowCompletion({ isOnboarding });
  const renew = useOnRenewCompleteFlow({
    connectionId,
    connectionType: ConnectionType.FLANKS,
    portfolioUUID: dashboardUuid,
  });
  return flow === FlanksConnectionFlow.RENEW ? renew : create;
};

/**
 * Removals by other actions, such as a reset of the navigation, don't count as a cancellation.
 */
const BACK_ACTIONS = ['GO_BACK', 'POP'];

/**
 * Reports when the user goes back. If the screen closes itself, the action is marked as synthetic.
 */
const useCancellation = (report: () => void) => {
  const { addListener } = useNavigation();
  // The effect event calls the latest `report`, so the listener needn't be added again when that
  // function changes.
  const tell = useEffectEvent(report);
  useEffect(
    () =>
      addListener('beforeRemove', ({ data: { action } }) => {
        const isSynthetic = isObject(action.payload) && action.payload.synthetic === true;
        if (BACK_ACTIONS.includes(action.type) && !isSynthetic) tell();
      }),
    [addListener],
  );
};

const styles = RStyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

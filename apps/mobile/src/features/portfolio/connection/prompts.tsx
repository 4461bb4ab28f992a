import {
  FlanksConnectionFlow,
  isDashboardKindWebFormCompatible,
  OPENBANKING_ABORT_URL,
  OPENBANKING_ERROR_URL,
  OPENBANKING_REDIRECT_URL,
  useUpdateOpenBanking,
} from '@korvane/connections';
import {
  ConnectionFlow,
  type ConnectionOverviewFragment,
  DashboardKind,
  PlaidConnectionFlow,
} from '@korvane/gql';
import { BrokerSlug } from '@korvane/utils';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { useFlanksFlow } from '../../portfolio-import/flanks/use-flanks-flow';
import { useCreatePlaidLinkWithProcessing } from '../../portfolio-import/plaid/use-create-plaid-link';
import { type BannerProps, ReAuthenticationBanner, TradeRepublicRenewBanner } from './banners';

type Props = Omit<BannerProps, 'onPress' | 'processing'> & {
  connection: ConnectionOverviewFragment;
  /** The portfolio of the connection. */
  dashboardUuid: string;
  kind: DashboardKind | null;
  /** Logs that the user has started the renewal. */
  report: () => void;
};

const { PORTFOLIO_IMPORT } = ROUTE;

/** Opens the import's page with the broker's web form. */
export const WebFormPrompt = ({ connection, dashboardUuid, kind, report, ...banner }: Props) => {
  const slug = connection.slug ?? '';
  const open = (params: { flow: ConnectionFlow; connectionId?: number; portfolioUUID?: string }) =>
    navigate(PORTFOLIO_IMPORT.stack, {
      ...params,
      slug,
      screen: PORTFOLIO_IMPORT.WEB_FORM_API_CONNECTION_FORM,
      params: { ...params, slug },
    });
  const renew = () => {
    report();
    if (kind === DashboardKind.OPEN_BANKING) {
      // The portfolio was connected by open banking, but the broker has a web form now.
      open({ flow: ConnectionFlow.REATTACH, portfolioUUID: dashboardUuid });
    } else if (isDashboardKindWebFormCompatible(kind)) {
      open({ flow: ConnectionFlow.RENEW, connectionId: connection.id });
    }
  };
  const Prompt =
    slug === BrokerSlug.TRADEREPUBLIC ? TradeRepublicRenewBanner : ReAuthenticationBanner;
  return <Prompt {...banner} onPress={renew} />;
};

/** Requests the address of the bank's page first. */
export const OpenBankPrompt = ({
  connection,
  dashboardUuid,
  kind: _,
  report,
  ...banner
}: Props) => {
  const { ifStillHere } = useNavigation();
  const { processing, updateConnection } = useUpdateOpenBanking(connection);
  const renew = () =>
    updateConnection({
      redirectURL: OPENBANKING_REDIRECT_URL,
      onSuccess: ifStillHere(({ connection: { location, token } }) => {
        report();
        navigate(PORTFOLIO_IMPORT.stack, {
          flow: ConnectionFlow.RENEW,
          portfolioUUID: dashboardUuid,
          screen: PORTFOLIO_IMPORT.OPENBANKING_CONNECTION_FORM,
          params: {
            connection: connection.id,
            listenFor: OPENBANKING_REDIRECT_URL,
            listenForAbort: OPENBANKING_ABORT_URL,
            listenForError: OPENBANKING_ERROR_URL,
            slug: connection.slug,
            token,
            uri: location,
          },
        });
      }),
    });
  return <ReAuthenticationBanner {...banner} onPress={renew} processing={processing} />;
};

export const PlaidPrompt = ({ connection, dashboardUuid: _, kind, report, ...banner }: Props) => {
  const { processing, start } = useCreatePlaidLinkWithProcessing({
    connectionId: connection.id,
    flow: PlaidConnectionFlow.RENEW,
    slug: connection.slug ?? '',
  });
  const renew = () => {
    report();
    start();
  };
  return <ReAuthenticationBanner {...banner} onPress={renew} processing={processing} />;
};

export const FlanksPrompt = ({ connection, dashboardUuid, kind: _, report, ...banner }: Props) => {
  const open = useFlanksFlow({
    connectionId: connection.id,
    dashboardUuid,
    flow: FlanksConnectionFlow.RENEW,
    slug: connection.slug ?? '',
  });
  const renew = () => {
    report();
    open();
  };
  return <ReAuthenticationBanner {...banner} onPress={renew} />;
};

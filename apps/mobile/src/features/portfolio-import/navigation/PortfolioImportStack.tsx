/*
 * Joins the screens of the import into one nested stack and wraps them in a context built from the
 * parameters of its route. Callers navigate to the stack and name a screen inside it; the values
 * beside that name, such as `isOnboarding`, reach the screens through the context. From there, the
 * completion functions learn whether to finish the onboarding or open the portfolio tab.
 */
import { PortfolioImportContextProvider, type PortfolioImportParams } from '@korvane/connections';
import { makeStack } from '../../../navigation/make-stack';
import { NativeStack } from '../../../navigation/NativeStack';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';
import { useScreensTranslatedTitle } from '../../../navigation/use-screens-translated-title';
import { OpenbankingConnectionFormScreen } from '../bank/OpenbankingConnectionFormScreen';
import { SafetyDisclaimerScreen } from '../bank/SafetyDisclaimerScreen';
import { BinanceConnectionFormScreen } from '../binance/BinanceConnectionFormScreen';
import { CoinbaseConnectionFormScreen } from '../coinbase/CoinbaseConnectionFormScreen';
import { FlanksOAuthWebViewScreen } from '../flanks/FlanksOAuthWebViewScreen';
import { PortfolioImportSelectionScreen } from '../picker/PortfolioImportSelectionScreen';
import { AlternativeOptionsScreen } from '../review/AlternativeOptionsScreen';
import { RestrictionsOnAPIScreen } from '../review/RestrictionsOnAPIScreen';
import { ReviewScreen } from '../review/ReviewScreen';
import { FileImportScreen } from '../statements/FileImportScreen';
import { WalletsConnectionFormScreen } from '../wallet/WalletsConnectionFormScreen';
import { WebFormApiConnectionScreen } from '../web-form/WebFormApiConnectionScreen';

/**
 * Adds the stack to the shared type of route parameters by declaration merging, so the navigation
 * module needs no import from this feature.
 */
declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.stack]: PortfolioImportParams & { slug?: string | null };
  }
}

const {
  BROKER_SELECTION,
  REVIEW,
  ALTERNATIVE_OPTIONS,
  API_RESTRICTION_NOTES,
  COINBASE_CONNECTION_FORM,
  WALLET_CONNECTION_FORM,
  WEB_FORM_API_CONNECTION_FORM,
  BINANCE_CONNECTION_FORM,
  OPENBANKING_CONNECTION_FORM,
  SAFETY_DISCLAIMER,
  FILE,
  FLANKS_OAUTH_WEBVIEW,
} = ROUTE.PORTFOLIO_IMPORT;

/** The header has no background, so the screen starts at the top edge. */
const options = { headerTransparent: true };

/**
 * The list is built once, outside React, where no translation is at hand. Entries therefore carry
 * `i18nTitleKey`, and `useScreensTranslatedTitle` turns it into a title during rendering.
 */
const SCREENS: ScreenDescription[] = [
  { name: BROKER_SELECTION, component: PortfolioImportSelectionScreen },
  { name: REVIEW, component: ReviewScreen, options },
  { name: ALTERNATIVE_OPTIONS, component: AlternativeOptionsScreen, options },
  { name: API_RESTRICTION_NOTES, component: RestrictionsOnAPIScreen, options },
  { name: COINBASE_CONNECTION_FORM, component: CoinbaseConnectionFormScreen, options },
  { name: WALLET_CONNECTION_FORM, component: WalletsConnectionFormScreen, options },
  { name: WEB_FORM_API_CONNECTION_FORM, component: WebFormApiConnectionScreen },
  { name: BINANCE_CONNECTION_FORM, component: BinanceConnectionFormScreen, options },
  {
    name: OPENBANKING_CONNECTION_FORM,
    component: OpenbankingConnectionFormScreen,
    i18nTitleKey: 'portfolio_import:import_via_api',
  },
  { name: SAFETY_DISCLAIMER, component: SafetyDisclaimerScreen, options },
  { name: FILE, component: FileImportScreen, options },
  {
    name: FLANKS_OAUTH_WEBVIEW,
    component: FlanksOAuthWebViewScreen,
    i18nTitleKey: 'portfolio_import:import_via_flanks_bottom_sheet_title',
  },
];

/**
 * The inner `params` are those of the nested screen. Opening the wallet form with `params: { slug:
 * 'metamask' }` makes `params.params.slug` 'metamask' here.
 */
type Params = PortfolioImportParams & { params?: { slug?: string | null } };

/**
 * The screens that import a portfolio. The parameters of the stack replace the context of all its
 * screens each time it is opened.
 */
export const PortfolioImportStack = makeStack(function PortfolioImport({
  route: { params = {} },
}: {
  /**
   * A stack opened without parameters has none at all, hence the default of an empty object.
   */
  route: { params?: Params };
}) {
  // `slug` becomes null if the nested screen gets none, as with Flanks, whose parameters hold just
  // a `payload`. Screens can thus test for null alone.
  return (
    <PortfolioImportContextProvider value={{ ...params, slug: params.params?.slug ?? null }}>
      <NativeStack screens={useScreensTranslatedTitle(SCREENS)} />
    </PortfolioImportContextProvider>
  );
});

/*
 * Ties the literal source text of GraphQL queries, mutations and fragments to documents imported
 * from one module apiece, and exports what createLookup returns for that table as graphql. The
 * work happens once, at module load: the imports resolve first, then the table is built and handed
 * over. No request is sent from here; the entries are only data. Fragments have entries of their
 * own and operations refer to them by name, so getDashboards spreads DashboardOverview, which in
 * turn spreads ConnectionOverview. A change to a fragment therefore concerns the operations that
 * reach it, even where their own text stays the same.
 */
import { createLookup } from '../lookup';
import UPDATE_ACTIVITY_BY_MODERATOR from './documents/UPDATE_ACTIVITY_BY_MODERATOR';
import GET_USER_LANDING from './documents/GET_USER_LANDING';
import GET_USER_EMAIL from './documents/GET_USER_EMAIL';
import UPDATE_USER from './documents/UPDATE_USER';
import LOGOUT from './documents/LOGOUT';
import CHANGE_EMAIL from './documents/CHANGE_EMAIL';
import VERIFY_EMAIL from './documents/VERIFY_EMAIL';
import CHANGE_PASSWORD from './documents/CHANGE_PASSWORD';
import SEND_RESET_PASSWORD_LINK from './documents/SEND_RESET_PASSWORD_LINK';
import RESET_PASSWORD from './documents/RESET_PASSWORD';
import RESEND_EMAIL from './documents/RESEND_EMAIL';
import REGISTER_USER from './documents/REGISTER_USER';
import VERIFY_REGISTRATION from './documents/VERIFY_REGISTRATION';
import SOCIAL_LOGIN from './documents/SOCIAL_LOGIN';
import GET_SOCIAL_CONNECTIONS from './documents/GET_SOCIAL_CONNECTIONS';
import GET_CONNECTION from './documents/GET_CONNECTION';
import GET_CONNECTIONS from './documents/GET_CONNECTIONS';
import UPDATE_CONNECTION from './documents/UPDATE_CONNECTION';
import DELETE_ADAPTER_CONNECTION from './documents/DELETE_ADAPTER_CONNECTION';
import CREATE_CONNECTION from './documents/CREATE_CONNECTION';
import UPDATE_OPENBANKING_CONNECTION from './documents/UPDATE_OPENBANKING_CONNECTION';
import GET_OPENBANKING_CONNECTION_FORM from './documents/GET_OPENBANKING_CONNECTION_FORM';
import GET_OPENBANKING_BANK_ACCOUNTS from './documents/GET_OPENBANKING_BANK_ACCOUNTS';
import BIND_DASHBOARD_TO_CONNECTION from './documents/BIND_DASHBOARD_TO_CONNECTION';
import UPDATE_USER_MULTI_ACCOUNT_FIELD from './documents/UPDATE_USER_MULTI_ACCOUNT_FIELD';
import CREATE_FLANKS_WEBFORM from './documents/CREATE_FLANKS_WEBFORM';
import CREATE_FLANKS_CONNECTION from './documents/CREATE_FLANKS_CONNECTION';
import RENEW_FLANKS_CONNECTION from './documents/RENEW_FLANKS_CONNECTION';
import CREATE_BINANCE_CONNECTION from './documents/CREATE_BINANCE_CONNECTION';
import CREATE_COINBASE_CONNECTION from './documents/CREATE_COINBASE_CONNECTION';
import CREATE_LINK_TOKEN from './documents/CREATE_LINK_TOKEN';
import CREATE_PLAID_CONNECTION from './documents/CREATE_PLAID_CONNECTION';
import GET_PORTFOLIO_IMPORT_OPTIONS from './documents/GET_PORTFOLIO_IMPORT_OPTIONS';
import GET_PORTFOLIO_IMPORT_OPTION from './documents/GET_PORTFOLIO_IMPORT_OPTION';
import PARSE_BROKER_STATEMENT from './documents/PARSE_BROKER_STATEMENT';
import GET_DUPLICATED_TRANSACTIONS from './documents/GET_DUPLICATED_TRANSACTIONS';
import BULK_TRANSACTIONS_IMPORT from './documents/BULK_TRANSACTIONS_IMPORT';
import CHECK_WALLET_ADDRESS from './documents/CHECK_WALLET_ADDRESS';
import CREATE_WALLET_CONNECTION from './documents/CREATE_WALLET_CONNECTION';
import LOGIN_TRADE_REPUBLIC_LEGACY from './documents/LOGIN_TRADE_REPUBLIC_LEGACY';
import CONFIRM_2FA_TRADE_REPUBLIC_LEGACY from './documents/CONFIRM_2FA_TRADE_REPUBLIC_LEGACY';
import RESEND_TRADE_REPUBLIC_CODE_LEGACY from './documents/RESEND_TRADE_REPUBLIC_CODE_LEGACY';
import LOGIN_TR_BY_CONNECTION_LEGACY from './documents/LOGIN_TR_BY_CONNECTION_LEGACY';
import LOGIN_BITPANDA from './documents/LOGIN_BITPANDA';
import LOGIN_SCALABLE from './documents/LOGIN_SCALABLE';
import LOGIN_SCALABLE_BY_CONNECTION from './documents/LOGIN_SCALABLE_BY_CONNECTION';
import VALIDATE_2FA_SCALABLE from './documents/VALIDATE_2FA_SCALABLE';
import LOGIN_TRADE_REPUBLIC from './documents/LOGIN_TRADE_REPUBLIC';
import CONFIRM_2FA_TRADE_REPUBLIC from './documents/CONFIRM_2FA_TRADE_REPUBLIC';
import RESEND_TRADE_REPUBLIC_CODE from './documents/RESEND_TRADE_REPUBLIC_CODE';
import LOGIN_TR_BY_CONNECTION from './documents/LOGIN_TR_BY_CONNECTION';
import GET_ADAPTER_WEB_FORM from './documents/GET_ADAPTER_WEB_FORM';
import CREATE_ADAPTER_WEB_FORM from './documents/CREATE_ADAPTER_WEB_FORM';
import GET_DIVIDEND_YIELDS from './documents/GET_DIVIDEND_YIELDS';
import AD_CAMPAIGN from './documents/AD_CAMPAIGN';
import GET_AD_BANNERS from './documents/GET_AD_BANNERS';
import ANALYTICS_EVENT_TRACK from './documents/ANALYTICS_EVENT_TRACK';
import TAG_COUNTER from './documents/TAG_COUNTER';
import TAG from './documents/TAG';
import BLOCKED_TAG from './documents/BLOCKED_TAG';
import IS_TAG_BLOCKED from './documents/IS_TAG_BLOCKED';
import DETECT_BLOCKED_TAGS from './documents/DETECT_BLOCKED_TAGS';
import GET_USER_PORTFOLIO_COUNT from './documents/GET_USER_PORTFOLIO_COUNT';
import READ_NOTIFICATION from './documents/READ_NOTIFICATION';
import GET_HAS_UNVIEWED_NOTIFICATIONS from './documents/GET_HAS_UNVIEWED_NOTIFICATIONS';
import VIEW_AND_READ_ALL_NOTIFICATIONS from './documents/VIEW_AND_READ_ALL_NOTIFICATIONS';
import GET_TRANSACTION_FOR_NOTIFICATION from './documents/GET_TRANSACTION_FOR_NOTIFICATION';
import GET_ONBOARDING from './documents/GET_ONBOARDING';
import GET_INSTRUMENT_META from './documents/GET_INSTRUMENT_META';
import GET_PROFILE_META from './documents/GET_PROFILE_META';
import GET_INSTRUMENT_TIMESERIES from './documents/GET_INSTRUMENT_TIMESERIES';
import CREATE_REFERRAL_LINK from './documents/CREATE_REFERRAL_LINK';
import DECODE_REFERRAL_LINK from './documents/DECODE_REFERRAL_LINK';
import GET_REFERRALS from './documents/GET_REFERRALS';
import DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS from './documents/DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS';
import GET_SHARED_AGGREGATED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS from './documents/GET_SHARED_AGGREGATED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS';
import GET_SHARED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS from './documents/GET_SHARED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS';
import BEST_ASSET_CARD_DASHBOARD from './documents/BEST_ASSET_CARD_DASHBOARD';
import GET_BEST_ASSET_CARD_AGGREGATED_DASHBOARD from './documents/GET_BEST_ASSET_CARD_AGGREGATED_DASHBOARD';
import GET_BEST_ASSET_CARD_DASHBOARD from './documents/GET_BEST_ASSET_CARD_DASHBOARD';
import DASHBOARD_FOR_TOTAL_VALUE from './documents/DASHBOARD_FOR_TOTAL_VALUE';
import GET_AGGREGATED_DASHBOARD_FOR_TOTAL_VALUE from './documents/GET_AGGREGATED_DASHBOARD_FOR_TOTAL_VALUE';
import GET_DASHBOARD_FOR_TOTAL_VALUE from './documents/GET_DASHBOARD_FOR_TOTAL_VALUE';
import DIVIDEND_TOP_LIST_CARD_DASHBOARD from './documents/DIVIDEND_TOP_LIST_CARD_DASHBOARD';
import GET_DIVIDEND_TOP_LIST_CARD_AGGREGATED_DASHBOARD from './documents/GET_DIVIDEND_TOP_LIST_CARD_AGGREGATED_DASHBOARD';
import GET_DIVIDEND_TOP_LIST_CARD_DASHBOARD from './documents/GET_DIVIDEND_TOP_LIST_CARD_DASHBOARD';
import CREATE_SHORT_LINK from './documents/CREATE_SHORT_LINK';
import TOOLTIP from './documents/TOOLTIP';
import GET_TOOLTIP from './documents/GET_TOOLTIP';
import GET_TOOLTIPS from './documents/GET_TOOLTIPS';
import CREATE_TOOLTIP from './documents/CREATE_TOOLTIP';
import UPDATE_TOOLTIP from './documents/UPDATE_TOOLTIP';
import BENCHMARK from './documents/BENCHMARK';
import BASE_DIVIDEND from './documents/BASE_DIVIDEND';
import BASE_HOLDING from './documents/BASE_HOLDING';
import GET_INSTRUMENT_DETAILS_QUERY from './documents/GET_INSTRUMENT_DETAILS_QUERY';
import GET_TIMESERIES_QUERY from './documents/GET_TIMESERIES_QUERY';
import RATING_UP from './documents/RATING_UP';
import BASE_INSTRUMENT from './documents/BASE_INSTRUMENT';
import INSTRUMENT_VALUES from './documents/INSTRUMENT_VALUES';
import INSTRUMENT_WITH_EOD from './documents/INSTRUMENT_WITH_EOD';
import INSTRUMENT_PRICES from './documents/INSTRUMENT_PRICES';
import GET_INSTRUMENT_NOTIFIED from './documents/GET_INSTRUMENT_NOTIFIED';
import CREATE_NOTIFICATION_INSTRUMENT from './documents/CREATE_NOTIFICATION_INSTRUMENT';
import DELETE_NOTIFICATION_INSTRUMENT from './documents/DELETE_NOTIFICATION_INSTRUMENT';
import MOST_TRADED_SCORE_WITH_EOD from './documents/MOST_TRADED_SCORE_WITH_EOD';
import GET_BASE_COMMUNITY_TOP from './documents/GET_BASE_COMMUNITY_TOP';
import GET_MOST_TRADED_LIST_WITH_EOD from './documents/GET_MOST_TRADED_LIST_WITH_EOD';
import PORTFOLIO_ANALYSIS from './documents/PORTFOLIO_ANALYSIS';
import GET_ANALYSIS_INFO from './documents/GET_ANALYSIS_INFO';
import GET_ANALYSIS from './documents/GET_ANALYSIS';
import GET_HAS_ANALYSIS from './documents/GET_HAS_ANALYSIS';
import CREATE_ANALYSIS from './documents/CREATE_ANALYSIS';
import BASE_DASHBOARD from './documents/BASE_DASHBOARD';
import FULL_DASHBOARD from './documents/FULL_DASHBOARD';
import DASHBOARD_PROFILE from './documents/DASHBOARD_PROFILE';
import GET_DASHBOARD from './documents/GET_DASHBOARD';
import GET_AGGREGATED_DASHBOARD from './documents/GET_AGGREGATED_DASHBOARD';
import GET_SHARED_DASHBOARD from './documents/GET_SHARED_DASHBOARD';
import GET_SHARED_AGGREGATED_DASHBOARD from './documents/GET_SHARED_AGGREGATED_DASHBOARD';
import CONNECTION_OVERVIEW from './documents/CONNECTION_OVERVIEW';
import DASHBOARD_OVERVIEW from './documents/DASHBOARD_OVERVIEW';
import GET_DASHBOARDS from './documents/GET_DASHBOARDS';
import GET_DASHBOARDS_META from './documents/GET_DASHBOARDS_META';
import CREATE_DASHBOARD from './documents/CREATE_DASHBOARD';
import UPDATE_DASHBOARD from './documents/UPDATE_DASHBOARD';
import DELETE_DASHBOARD from './documents/DELETE_DASHBOARD';
import BASE_DASHBOARD_DIVIDEND from './documents/BASE_DASHBOARD_DIVIDEND';
import GET_DASHBOARD_DIVIDENDS from './documents/GET_DASHBOARD_DIVIDENDS';
import GET_AGGREGATED_DASHBOARD_DIVIDENDS from './documents/GET_AGGREGATED_DASHBOARD_DIVIDENDS';
import GET_SHARED_AGGREGATED_DIVIDENDS from './documents/GET_SHARED_AGGREGATED_DIVIDENDS';
import GET_TIMESERIES from './documents/GET_TIMESERIES';
import GET_AGGREGATED_TIMESERIES from './documents/GET_AGGREGATED_TIMESERIES';
import GET_SHARED_AGGREGATED_TIMESERIES from './documents/GET_SHARED_AGGREGATED_TIMESERIES';
import GET_PORTFOLIO_PERFORMANCE from './documents/GET_PORTFOLIO_PERFORMANCE';
import INTRADAY_PERFORMANCE from './documents/INTRADAY_PERFORMANCE';
import BASE_POSITION from './documents/BASE_POSITION';
import POSITION from './documents/POSITION';
import GET_DASHBOARD_FOR_INSTRUMENT_SELECT from './documents/GET_DASHBOARD_FOR_INSTRUMENT_SELECT';
import GET_DASHBOARD_POSITION_BY_INSTRUMENT from './documents/GET_DASHBOARD_POSITION_BY_INSTRUMENT';
import SHARE_DASHBOARD from './documents/SHARE_DASHBOARD';
import SHARE_AGGREGATED_DASHBOARD from './documents/SHARE_AGGREGATED_DASHBOARD';
import GET_AGGREGATED_SHARING_CODE from './documents/GET_AGGREGATED_SHARING_CODE';
import GET_SHARED_DASHBOARD_EVENTS_COUNT from './documents/GET_SHARED_DASHBOARD_EVENTS_COUNT';
import TRANSACTION from './documents/TRANSACTION';
import TRANSACTION_EVENT_PARAMS from './documents/TRANSACTION_EVENT_PARAMS';
import GET_DASHBOARD_TRANSACTIONS from './documents/GET_DASHBOARD_TRANSACTIONS';
import GET_AGGREGATED_DASHBOARD_TRANSACTIONS from './documents/GET_AGGREGATED_DASHBOARD_TRANSACTIONS';
import GET_DASHBOARD_TRANSACTIONS_COUNT from './documents/GET_DASHBOARD_TRANSACTIONS_COUNT';
import CREATE_TRANSACTION from './documents/CREATE_TRANSACTION';
import UPDATE_TRANSACTION from './documents/UPDATE_TRANSACTION';
import DELETE_TRANSACTION from './documents/DELETE_TRANSACTION';
import DELETE_ALL_TRANSACTIONS from './documents/DELETE_ALL_TRANSACTIONS';
import DELETE_DASHBOARD_TRANSACTIONS from './documents/DELETE_DASHBOARD_TRANSACTIONS';
import GET_PRICE_AT from './documents/GET_PRICE_AT';
import GET_BOND_FUNDAMENTALS from './documents/GET_BOND_FUNDAMENTALS';
import BASE_BLOCKED_PROFILE_NESTED from './documents/BASE_BLOCKED_PROFILE_NESTED';
import BLOCKED_PROFILE from './documents/BLOCKED_PROFILE';
import FOLLOWER from './documents/FOLLOWER';
import FOLLOW from './documents/FOLLOW';
import UPDATE_FOLLOW from './documents/UPDATE_FOLLOW';
import UNFOLLOW from './documents/UNFOLLOW';
import REMOVE_SUBSCRIBER from './documents/REMOVE_SUBSCRIBER';
import BULK_CREATE_FOLLOWER from './documents/BULK_CREATE_FOLLOWER';
import BLOCK_PROFILE from './documents/BLOCK_PROFILE';
import UPDATE_BLOCKED_PROFILE from './documents/UPDATE_BLOCKED_PROFILE';
import UNBLOCK_PROFILE from './documents/UNBLOCK_PROFILE';
import REPORT from './documents/REPORT';
import REPORT_CONTENT from './documents/REPORT_CONTENT';
import GET_MOST_SEARCHED from './documents/GET_MOST_SEARCHED';
import GET_DAILY_TOP from './documents/GET_DAILY_TOP';
import GET_TOP_MOVERS from './documents/GET_TOP_MOVERS';
import UPDATE_USER_SETTINGS from './documents/UPDATE_USER_SETTINGS';
import CREATE_FEEDBACK from './documents/CREATE_FEEDBACK';
import DELETE_USER from './documents/DELETE_USER';
import UPDATE_USER_CURRENCY from './documents/UPDATE_USER_CURRENCY';
import GET_USER_FEED_SETTINGS from './documents/GET_USER_FEED_SETTINGS';
import UPDATE_USER_FEED_SETTINGS from './documents/UPDATE_USER_FEED_SETTINGS';
import UPDATE_USER_LANGUAGE from './documents/UPDATE_USER_LANGUAGE';
import GET_LOCATION from './documents/GET_LOCATION';
import GET_USER_LOCATION from './documents/GET_USER_LOCATION';
import UPDATE_USER_LOCATION from './documents/UPDATE_USER_LOCATION';
import IN_APP_NOTIFICATION_SETTINGS from './documents/IN_APP_NOTIFICATION_SETTINGS';
import PUSH_NOTIFICATION_SETTINGS from './documents/PUSH_NOTIFICATION_SETTINGS';
import GET_NOTIFICATION_SETTINGS from './documents/GET_NOTIFICATION_SETTINGS';
import UPDATE_NOTIFICATION_SETTINGS from './documents/UPDATE_NOTIFICATION_SETTINGS';
import GET_USER_TAX_SETTINGS from './documents/GET_USER_TAX_SETTINGS';
import UPDATE_USER_TAX_SETTINGS from './documents/UPDATE_USER_TAX_SETTINGS';

/**
 * Keys are exact source text, so whitespace counts: the createdFollower key starts with a newline,
 * a line of two spaces and another newline, and trimming it would give a different key. Import
 * names can't be derived from operation names: updateNotification maps to READ_NOTIFICATION, and
 * loginTradeRepublic to LOGIN_TRADE_REPUBLIC_LEGACY. Fragments use variables they can't declare,
 * so the operation must declare them: getDashboard takes $lang without using it directly, because
 * FullDashboard spreads BaseDashboard, which spreads Position, whose fundamentals field needs
 * $lang. Dropping that variable from the operation would make the query invalid.
 */
export const graphql = createLookup({
  "\n  mutation updateActivityByModerator($code: String!, $payload: ActivityUpdateInput!) {\n    activity: updateActivity(code: $code, payload: $payload) {\n      code\n      id\n      description\n      description_delta\n      media {\n        id\n        file\n      }\n    }\n  }\n": UPDATE_ACTIVITY_BY_MODERATOR,
  "\n  query userLanding {\n    me {\n      landing\n    }\n  }\n": GET_USER_LANDING,
  "\n  query getUserEmail {\n    me {\n      email\n    }\n  }\n": GET_USER_EMAIL,
  "\n  mutation updaterUser($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      id\n    }\n  }\n": UPDATE_USER,
  "\n  query logout {\n    logout {\n      success\n    }\n  }\n": LOGOUT,
  "\n  mutation changeEmail($payload: ChangeEmailInput!) {\n    changeEmail(payload: $payload) {\n      detail\n    }\n  }\n": CHANGE_EMAIL,
  "\n  mutation verifyChangedEmail($payload: VerifyChangedEmailInput!) {\n    verifyChangedEmail(payload: $payload) {\n      detail\n    }\n  }\n": VERIFY_EMAIL,
  "\n  mutation changePassword($payload: ChangePasswordInput!) {\n    changePassword(payload: $payload) {\n      detail\n    }\n  }\n": CHANGE_PASSWORD,
  "\n  mutation sendResetPasswordLink($payload: SendResetPasswordLinkInput!) {\n    sendResetPasswordLink(payload: $payload) {\n      detail\n    }\n  }\n": SEND_RESET_PASSWORD_LINK,
  "\n  mutation resetPassword($payload: ResetPasswordInput!) {\n    resetPassword(payload: $payload) {\n      detail\n    }\n  }\n": RESET_PASSWORD,
  "\n  mutation resendEmail($payload: ResendEmailInput!) {\n    resendEmail(payload: $payload) {\n      detail\n    }\n  }\n": RESEND_EMAIL,
  "\n  mutation registerUser($payload: RegisterInput!) {\n    registerUser(payload: $payload) {\n      id\n    }\n  }\n": REGISTER_USER,
  "\n  mutation verifyRegistration($payload: VerifyRegistrationInput!) {\n    verifyRegistration(payload: $payload) {\n      detail\n      token\n    }\n  }\n": VERIFY_REGISTRATION,
  "\n  mutation socialLogin($provider: String!, $payload: SocialLoginInput!) {\n    socialLogin(provider: $provider, payload: $payload) {\n      key\n      is_new_user\n    }\n  }\n": SOCIAL_LOGIN,
  "\n  query getSocialConnections {\n    result: getSocialConnections {\n      count\n    }\n  }\n": GET_SOCIAL_CONNECTIONS,
  "\n  query getAdapterConnection($id: Int!, $connection_type: ConnectionType!) {\n    connection: getAdapterConnection(id: $id, connection_type: $connection_type) {\n      id\n      type\n      is_ready\n    }\n  }\n": GET_CONNECTION,
  "\n  query getPortfolioConnections {\n    connections: getAdapterConnections {\n      ...ConnectionOverview\n    }\n  }\n": GET_CONNECTIONS,
  "\n  mutation updateAdapterConnection(\n    $connection_id: Int!\n    $connection_type: ConnectionType!\n  ) {\n    connection: updateAdapterConnection(\n      connection_id: $connection_id\n      connection_type: $connection_type\n    ) {\n      id\n      type\n      broker_name\n      extra {\n        type\n      }\n    }\n  }\n": UPDATE_CONNECTION,
  "\n  mutation deleteAdapterConnection(\n    $connection_id: Int!\n    $connection_type: ConnectionType!\n    $deleteDashboard: Boolean\n  ) {\n    deleteAdapterConnection(\n      connection_id: $connection_id\n      connection_type: $connection_type\n      deleteDashboard: $deleteDashboard\n    )\n  }\n": DELETE_ADAPTER_CONNECTION,
  "\n  mutation createOpenbankingConnection($payload: OpenbankingConnectionCreateInput!) {\n    connection: createOpenbankingConnection(payload: $payload) {\n      token\n      location\n    }\n  }\n": CREATE_CONNECTION,
  "\n  mutation updateOpenbankingConnection($payload: OpenbankingConnectionUpdateInput!) {\n    connection: updateOpenbankingConnection(payload: $payload) {\n      location\n      token\n    }\n  }\n": UPDATE_OPENBANKING_CONNECTION,
  "\n  query getOpenbankingConnectionForm($token: String) {\n    form: getOpenbankingConnectionForm(token: $token) {\n      id\n      created\n      dashboard_id\n      connection_id\n      modified\n      token\n      form_id\n      status\n      service_response_code\n      service_response_body\n    }\n  }\n": GET_OPENBANKING_CONNECTION_FORM,
  "\n  query getOpenbankingBankAccounts {\n    accounts: getOpenbankingBankAccounts {\n      account_id\n      account_name\n      connection_id\n      broker_name\n    }\n  }\n": GET_OPENBANKING_BANK_ACCOUNTS,
  "\n  mutation bindDashboard($payload: OBConnectionBindToDashboardInput!) {\n    connection: bindDashboard(payload: $payload) {\n      connection_status\n    }\n  }\n": BIND_DASHBOARD_TO_CONNECTION,
  "\n  mutation updaterUserMultiAccountsField($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      multi_accounts\n      id\n    }\n  }\n": UPDATE_USER_MULTI_ACCOUNT_FIELD,
  "\n  mutation createFlanksWebform($payload: createFlanksWebformInput) {\n    createFlanksWebform(payload: $payload) {\n      link\n    }\n  }\n": CREATE_FLANKS_WEBFORM,
  "\n  mutation createFlanksConnection($payload: createFlanksConnectionInput) {\n    createFlanksConnection(payload: $payload) {\n      slug\n    }\n  }\n": CREATE_FLANKS_CONNECTION,
  "\n  mutation renewFlanksConnection {\n    createFlanksConnection {\n      slug\n    }\n  }\n": RENEW_FLANKS_CONNECTION,
  "\n  mutation createBinanceConnection($payload: createBinanceConnectionInput!) {\n    connection: createBinanceConnection(payload: $payload) {\n      id\n    }\n  }\n": CREATE_BINANCE_CONNECTION,
  "\n  mutation createCoinbaseConnection($payload: ConnectionCreateInput!) {\n    connection: createCoinbaseConnection(payload: $payload) {\n      id\n    }\n  }\n": CREATE_COINBASE_CONNECTION,
  "\n  mutation createLinkToken($payload: createLinkTokenInput) {\n    createLinkToken(payload: $payload) {\n      token\n    }\n  }\n": CREATE_LINK_TOKEN,
  "\n  mutation createPlaidConnection($payload: createPlaidConnectionInput) {\n    createPlaidConnection(payload: $payload) {\n      dashboard_id\n      id\n      is_synced\n    }\n  }\n": CREATE_PLAID_CONNECTION,
  "\n  query getPortfolioImportOptions(\n    $category: PortfolioImportCategory\n    $location: String\n    $search: String\n    $type: PortfolioImportType\n    $limit: Int\n    $page: Int\n  ) {\n    options: getPortfolioImportOptions(\n      category: $category\n      location: $location\n      search: $search\n      page: $page\n      limit: $limit\n      type: $type\n    ) {\n      name\n      slug\n      category\n      features {\n        type\n        ... on WalletFeature {\n          recommended\n        }\n        ... on APIFeature {\n          recommended\n        }\n        ... on OpenbankingFeature {\n          is_supported\n          recommended\n          location\n          bics {\n            id\n            bic\n          }\n        }\n        ... on PlaidFeature {\n          recommended\n        }\n      }\n    }\n  }\n": GET_PORTFOLIO_IMPORT_OPTIONS,
  "\n  query getPortfolioImportOption(\n    $location: String\n    $slug: String!\n    $type: PortfolioImportType\n  ) {\n    option: getPortfolioImportOption(slug: $slug, location: $location, type: $type) {\n      name\n      slug\n      category\n      features {\n        type\n        ... on WalletFeature {\n          recommended\n          overview {\n            access {\n              balance\n              transactions {\n                count\n                period\n              }\n            }\n            updates {\n              count\n              period\n            }\n          }\n        }\n        ... on APIFeature {\n          recommended\n          overview {\n            access {\n              balance\n              transactions {\n                count\n                period\n              }\n            }\n            updates {\n              count\n              period\n            }\n          }\n        }\n        ... on OpenbankingFeature {\n          is_supported\n          recommended\n          location\n          bics {\n            id\n            bic\n          }\n          overview {\n            access {\n              balance\n              transactions {\n                count\n                period\n              }\n            }\n            updates {\n              count\n              period\n            }\n          }\n        }\n        ... on PlaidFeature {\n          recommended\n          overview {\n            updates {\n              count\n              period\n            }\n            access {\n              balance\n              transactions {\n                count\n                period\n              }\n            }\n          }\n        }\n      }\n    }\n  }\n": GET_PORTFOLIO_IMPORT_OPTION,
  "\n  mutation parseBrokerStatement($file: UploadID!) {\n    parseBrokerStatement(file: $file) {\n      activities\n      errorMessage\n      status\n    }\n  }\n": PARSE_BROKER_STATEMENT,
  "\n  query checkDuplicatesTransactions($payload: TransactionCheckDuplicatesInput!) {\n    result: checkDuplicatesTransactions(payload: $payload) {\n      duplicates {\n        isin\n        units\n        transaction_type\n        timestamp\n      }\n    }\n  }\n": GET_DUPLICATED_TRANSACTIONS,
  "\n  mutation importTransactions($payload: TransactionImportInput!) {\n    importTransactions(payload: $payload) {\n      id\n    }\n  }\n": BULK_TRANSACTIONS_IMPORT,
  "\n  query checkWalletAddress($walletAddress: String!) {\n    address: checkWalletAddress(walletAddress: $walletAddress) {\n      wallet_type\n    }\n  }\n": CHECK_WALLET_ADDRESS,
  "\n  mutation createWalletConnection($payload: createWalletConnectionInput) {\n    connection: createWalletConnection(payload: $payload) {\n      id\n    }\n  }\n": CREATE_WALLET_CONNECTION,
  "\n  mutation loginTradeRepublic($payload: LoginTradeRepublicInput) {\n    loginTradeRepublic(payload: $payload) {\n      errorCode\n      countdownInSeconds\n    }\n  }\n": LOGIN_TRADE_REPUBLIC_LEGACY,
  "\n  mutation confirm2faTradeRepublic($payload: Confirm2FATradeRepublicInput) {\n    confirm2FATradeRepublic(payload: $payload) {\n      errorCode\n      connection {\n        id\n        is_synced\n        dashboard_id\n        credentials_saved\n      }\n    }\n  }\n": CONFIRM_2FA_TRADE_REPUBLIC_LEGACY,
  "\n  mutation resend2FATradeRepublic {\n    resend2FATradeRepublic {\n      errorCode\n      countdownInSeconds\n    }\n  }\n": RESEND_TRADE_REPUBLIC_CODE_LEGACY,
  "\n  mutation loginByConnectionTradeRepublic($payload: LoginByConnectionTradeRepublicInput) {\n    loginByConnectionTradeRepublic(payload: $payload) {\n      errorCode\n      countdownInSeconds\n    }\n  }\n": LOGIN_TR_BY_CONNECTION_LEGACY,
  "\n  mutation LoginBitpanda($payload: LoginBitpandaInput!) {\n    loginBitpanda(payload: $payload) {\n      dashboard_id\n      id\n      is_synced\n      last_update\n      user_action_required\n    }\n  }\n": LOGIN_BITPANDA,
  "\n  mutation loginScalable($payload: LoginScalableInput!) {\n    loginScalable(payload: $payload) {\n      id\n      is_synced\n      dashboard_id\n      user_action_required\n    }\n  }\n": LOGIN_SCALABLE,
  "\n  mutation loginByConnectionScalable($payload: LoginByConnectionScalableInput!) {\n    loginByConnectionScalable(payload: $payload) {\n      id\n      is_synced\n      dashboard_id\n      user_action_required\n    }\n  }\n": LOGIN_SCALABLE_BY_CONNECTION,
  "\n  mutation validate2FaScalable($payload: Validate2fAScalableInput!) {\n    validate2FAScalable(payload: $payload) {\n      connection {\n        user_action_required\n        is_synced\n        last_update\n        id\n        dashboard_id\n      }\n      status\n    }\n  }\n": VALIDATE_2FA_SCALABLE,
  "\n  mutation loginByWebformTradeRepublic($payload: LoginByWebformTradeRepublicInput) {\n    loginByWebformTradeRepublic(payload: $payload) {\n      errorCode\n      countdownInSeconds\n    }\n  }\n": LOGIN_TRADE_REPUBLIC,
  "\n  mutation confirm2FAByWebformTradeRepublic(\n    $payload: ConfirmByWebform2FATradeRepublicInput\n  ) {\n    confirm2FAByWebformTradeRepublic(payload: $payload) {\n      errorCode\n      connection {\n        id\n        is_synced\n        dashboard_id\n        credentials_saved\n      }\n    }\n  }\n": CONFIRM_2FA_TRADE_REPUBLIC,
  "\n  mutation resend2FAByWebformTradeRepublic($payload: ResendByWebformTradeRepublicInput) {\n    resend2FAByWebformTradeRepublic(payload: $payload) {\n      errorCode\n      countdownInSeconds\n    }\n  }\n": RESEND_TRADE_REPUBLIC_CODE,
  "\n  mutation loginByConnectionWebformTradeRepublic(\n    $payload: LoginByWebformConnectionTradeRepublicInput\n  ) {\n    loginByConnectionWebformTradeRepublic(payload: $payload) {\n      errorCode\n      countdownInSeconds\n    }\n  }\n": LOGIN_TR_BY_CONNECTION,
  "\n  query getAdapterWebForm($uuid: String!, $connectionType: ConnectionType!) {\n    getAdapterWebform(uuid: $uuid, connection_type: $connectionType) {\n      connection_id\n      dashboard_id\n      dashboard_uuid\n      flow_type\n      integration_type\n      status\n    }\n  }\n": GET_ADAPTER_WEB_FORM,
  "\n  mutation createAdapterWebForm($payload: CreateWebformInput!) {\n    createAdapterWebform(payload: $payload) {\n      url\n      uuid\n    }\n  }\n": CREATE_ADAPTER_WEB_FORM,
  "\n  query getDividendYields($query: DividendYieldQuery) {\n    yields: getDividendYields(query: $query) {\n      count\n      next\n      previous\n      results {\n        amount\n        date\n        id\n        isin\n        status\n        type\n      }\n    }\n  }\n": GET_DIVIDEND_YIELDS,
  "\n  fragment ADCampaign on ADCampaign {\n    id\n    campaign_name\n    advertiser_name\n    target_link\n    activity_id\n    link_preview\n    link_description\n  }\n": AD_CAMPAIGN,
  "\n  query getADBanners(\n    $limit: Int\n    $offset: Int\n    $session: String!\n    $page: ADBannerPage!\n    $instrument_category: String\n    $instrument_symbol: String\n  ) {\n    banners: getADBanners(\n      limit: $limit\n      offset: $offset\n      page: $page\n      instrument_category: $instrument_category\n      session: $session\n      instrument_symbol: $instrument_symbol\n    ) {\n      results {\n        advertiser_name\n        campaign_name\n        id\n        target_link\n        activity {\n          code\n          activity_type\n          profile {\n            username\n            id\n            thumbnail @client {\n              avatar {\n                small {\n                  height\n                  url\n                  width\n                }\n              }\n            }\n            avatarThumbnails(configs: [{width: 115, height: 115, mode: CROP, crop: CENTER}]) {\n              url\n              width\n              height\n              config {\n                width\n                height\n                mode\n                crop\n              }\n            }\n            user_id\n          }\n          description\n          description_delta\n        }\n      }\n    }\n  }\n": GET_AD_BANNERS,
  "\n  mutation analyticsEventTrack($payload: AnalyticsEventInput) {\n    analyticsEventTrack(payload: $payload)\n  }\n": ANALYTICS_EVENT_TRACK,
  "\n  fragment TagCounter on TagCounter {\n    activities\n    profiles\n    total\n  }\n": TAG_COUNTER,
  "\n  fragment Tag on Tag {\n    name\n    counter {\n      ...TagCounter\n    }\n  }\n": TAG,
  "\n  fragment BlockedTag on BlockedTag {\n    name\n  }\n": BLOCKED_TAG,
  "\n  query isTagBlocked($name: String!) {\n    blocked: isTagBlocked(name: $name)\n  }\n": IS_TAG_BLOCKED,
  "\n  query detectBlockedTags($tags: [String]!) {\n    blocked: detectBlockedTags(tags: $tags) {\n      results {\n        ...BlockedTag\n      }\n    }\n  }\n": DETECT_BLOCKED_TAGS,
  "\n  query getUserPortfolioCount($username: String!) {\n    profile: getProfile(username: $username) {\n      aggregatedDashboard {\n        is_sample\n        positions {\n          isin\n          units\n        }\n      }\n    }\n  }\n": GET_USER_PORTFOLIO_COUNT,
  "\n  mutation updateNotification($id: Int!, $payload: NotificationUpdateInput!) {\n    updateNotification(id: $id, payload: $payload) {\n      id\n      read\n    }\n  }\n": READ_NOTIFICATION,
  "\n  query getHasUnviewedNotifications {\n    notifications: getNotifications(limit: 1, offset: 0, viewed: false) {\n      count\n    }\n    followers: getPendingFollowers(limit: 1, offset: 0) {\n      count\n    }\n  }\n": GET_HAS_UNVIEWED_NOTIFICATIONS,
  "\n  mutation viewAndReadAllNotifications($payload: ViewAndReadAllNotificationsInput!) {\n    viewAndReadAllNotifications(payload: $payload)\n  }\n": VIEW_AND_READ_ALL_NOTIFICATIONS,
  "\n  query getTransactionForNotification($id: Int!) {\n    transaction: getTransaction(id: $id) {\n      id\n      transaction_type\n      instrument {\n        symbol\n        logo\n        logo_dark\n        short_name\n      }\n    }\n  }\n": GET_TRANSACTION_FOR_NOTIFICATION,
  "\n  query getOnboarding {\n    onboarding: getOnboarding {\n      status\n    }\n  }\n": GET_ONBOARDING,
  "\n  query getInstrumentMeta($symbol: String!) {\n    meta: getInstrument(symbol: $symbol, useFallback: false) {\n      name\n      short_name\n      category\n      ticker\n      symbol\n    }\n  }\n": GET_INSTRUMENT_META,
  "\n  query getProfileMeta($username: String!) {\n    profile: getProfile(username: $username) {\n      description\n      first_name\n      username\n    }\n  }\n": GET_PROFILE_META,
  "\n  query InstrumentTimeseries($isin: String!, $period: String!, $currency: String!) {\n    timeseries: timeSeries(isin: $isin, period: $period, currency: $currency) {\n      timestamp\n      value\n    }\n  }\n": GET_INSTRUMENT_TIMESERIES,
  "\n  mutation createReferralLink($url: String!) {\n    data: createReferralLink(url: $url) {\n      url\n    }\n  }\n": CREATE_REFERRAL_LINK,
  "\n  mutation decodeReferralLink($url: String!) {\n    decodeReferralLink(url: $url) {\n      url\n    }\n  }\n": DECODE_REFERRAL_LINK,
  "\n  query getReferral {\n    referrals: getReferral {\n      accepted_invites\n    }\n  }\n": GET_REFERRALS,
  "\n  fragment DashboardForOgDashboardDividends on AggregatedDashboard {\n    dividends\n    positions {\n      isin\n      instrument {\n        symbol\n        category\n        logo\n        logo_dark\n      }\n    }\n  }\n": DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS,
  "\n  query getSharedAggregatedDashboardForOgDashboardDividends(\n    $code: String!\n    $currency: String!\n  ) {\n    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {\n      ...DashboardForOgDashboardDividends\n    }\n  }\n": GET_SHARED_AGGREGATED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS,
  "\n  query getSharedDashboardForOgDashboardDividends($code: String!, $currency: String!) {\n    dashboard: getDashboard(uuid: $code, currency: $currency) {\n      ...DashboardForOgDashboardDividends\n    }\n  }\n": GET_SHARED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS,
  "\n  fragment BestAssetCardDashboard on AggregatedDashboard {\n    positions {\n      units\n      unrealized_gain_purchase_price\n      security_name\n      lastValue {\n        value\n      }\n      quote {\n        value\n      }\n      instrument {\n        name\n        short_name\n        logo\n        logo_dark\n        category\n        symbol\n      }\n    }\n  }\n": BEST_ASSET_CARD_DASHBOARD,
  "\n  query getBestAssetCardAggregatedDashboard($code: String!, $currency: String!) {\n    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {\n      ...BestAssetCardDashboard\n    }\n  }\n": GET_BEST_ASSET_CARD_AGGREGATED_DASHBOARD,
  "\n  query getBestAssetCardDashboard($code: String!, $currency: String!) {\n    dashboard: getDashboard(uuid: $code, currency: $currency) {\n      ...BestAssetCardDashboard\n    }\n  }\n": GET_BEST_ASSET_CARD_DASHBOARD,
  "\n  fragment DashboardForTotalValue on AggregatedDashboard {\n    positions {\n      units\n      lastValue {\n        value\n      }\n      quote {\n        value\n      }\n    }\n  }\n": DASHBOARD_FOR_TOTAL_VALUE,
  "\n  query getAggregatedDashboardForTotalValue($code: String!, $currency: String!) {\n    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {\n      ...DashboardForTotalValue\n    }\n  }\n": GET_AGGREGATED_DASHBOARD_FOR_TOTAL_VALUE,
  "\n  query getDashboardForTotalValue($code: String!, $currency: String!) {\n    dashboard: getDashboard(uuid: $code, currency: $currency) {\n      ...DashboardForTotalValue\n    }\n  }\n": GET_DASHBOARD_FOR_TOTAL_VALUE,
  "\n  fragment DividendTopListCardDashboard on AggregatedDashboard {\n    positions {\n      instrument {\n        name\n        short_name\n        logo\n        logo_dark\n        category\n        symbol\n      }\n    }\n  }\n": DIVIDEND_TOP_LIST_CARD_DASHBOARD,
  "\n  query getDividendTopListCardAggregatedDashboard($code: String!, $currency: String!) {\n    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {\n      ...DividendTopListCardDashboard\n    }\n  }\n": GET_DIVIDEND_TOP_LIST_CARD_AGGREGATED_DASHBOARD,
  "\n  query getDividendTopListCardDashboard($code: String!, $currency: String!) {\n    dashboard: getDashboard(uuid: $code, currency: $currency) {\n      ...DividendTopListCardDashboard\n    }\n  }\n": GET_DIVIDEND_TOP_LIST_CARD_DASHBOARD,
  "\n  mutation createShortLink($url: String!) {\n    data: createShortLink(url: $url) {\n      url\n    }\n  }\n": CREATE_SHORT_LINK,
  "\n  fragment Tooltip on Tooltip {\n    name\n    viewed\n    category\n  }\n": TOOLTIP,
  "\n  query getTooltip($name: String!) {\n    getTooltip(name: $name) {\n      ...Tooltip\n    }\n  }\n": GET_TOOLTIP,
  "\n  query getTooltips(\n    $limit: Int\n    $offset: Int\n    $name: String\n    $names: [String]\n    $viewed: Boolean\n    $category: String\n    $categories: [String]\n  ) {\n    getTooltips(\n      limit: $limit\n      offset: $offset\n      name: $name\n      name__in: $names\n      viewed: $viewed\n      category: $category\n      category__in: $categories\n    ) {\n      count\n      results {\n        ...Tooltip\n      }\n    }\n  }\n": GET_TOOLTIPS,
  "\n  mutation createTooltip($payload: TooltipCreateInput!) {\n    createTooltip(payload: $payload) {\n      ...Tooltip\n    }\n  }\n": CREATE_TOOLTIP,
  "\n  mutation updateTooltip($name: String!, $payload: TooltipUpdateInput!) {\n    updateTooltip(name: $name, payload: $payload) {\n      ...Tooltip\n    }\n  }\n": UPDATE_TOOLTIP,
  "\n  query getBenchmark(\n    $symbols: [String]!\n    $currency: String!\n    $uuids: [String]\n    $includeAggregated: Boolean\n  ) {\n    benchmark: getBenchmark(\n      symbols: $symbols\n      currency: $currency\n      uuids: $uuids\n      include_aggregated: $includeAggregated\n    ) {\n      timestamp\n      values\n    }\n  }\n": BENCHMARK,
  "\n  fragment BaseDividend on Dividend {\n    amount\n    currency\n    id\n    pay_date\n    ex_date\n    isin\n    dividend_type\n    yield_amount\n  }\n": BASE_DIVIDEND,
  "\n  fragment BaseHolding on Holding {\n    name\n    value\n  }\n": BASE_HOLDING,
  "\n  query getInstrumentDetails(\n    $symbol: String!\n    $lang: String!\n    $currency: String!\n    $useFallback: Boolean\n    $dividend_type: [DividendType!]\n  ) {\n    details: getInstrument(symbol: $symbol, useFallback: $useFallback) {\n      ...InstrumentWithEOD\n      dividend_frequency\n      performance(currency: $currency) {\n        currency\n        periods\n      }\n      tags\n      fundamentals(currency: $currency, lang: $lang) {\n        ... on Crypto {\n          circulating_supply\n          description\n          dominance\n          market_cap\n          market_cap_currency\n          max_supply\n          rank\n        }\n        ... on ETF {\n          asset_class\n          currency\n          description\n          fund_size\n          is_distributing\n          kiid_ongoing_charge\n          region\n          replication_method\n          invest_countries {\n            name\n            value\n          }\n          sectors {\n            name\n            rank\n            value\n          }\n          dividends(currency: $currency, dividend_type: $dividend_type) {\n            ...BaseDividend\n          }\n          holdings {\n            ...BaseHolding\n          }\n        }\n        ... on Stock {\n          asset_class\n          beta\n          buy\n          currency\n          description\n          ebitda\n          free_float\n          hold\n          industry\n          market_capitalization\n          number_employees\n          region\n          sector\n          sell\n          shares_outstanding\n          strong_buy\n          strong_sell\n          target_price\n          price_earnings_ratio\n          earnings_per_share\n          dividend_yield_ttm\n          revenue\n          free_cashflow\n          dividends(currency: $currency, dividend_type: $dividend_type) {\n            ...BaseDividend\n          }\n          holdings {\n            ...BaseHolding\n          }\n        }\n        ... on Index {\n          country\n          total_holdings\n          holdings {\n            ...BaseHolding\n          }\n        }\n        ... on Bond {\n          description\n          isin\n          name\n          country\n          coupon_rate\n          last_coupon\n          base_currency\n          region\n          duration\n          issuer\n          issue_date\n          maturity\n          wkn\n        }\n        ... on MutualFund {\n          description\n          issuer\n          invest_countries {\n            name\n            value\n          }\n          sectors {\n            name\n            rank\n            value\n          }\n          holdings {\n            ...BaseHolding\n          }\n          dividends(currency: $currency, dividend_type: $dividend_type) {\n            ...BaseDividend\n          }\n        }\n      }\n    }\n  }\n": GET_INSTRUMENT_DETAILS_QUERY,
  "\n  query timeSeries($isin: String!, $period: String!, $currency: String!) {\n    eod: getEODValue(isin: $isin, currency: $currency) {\n      timestamp\n      value\n    }\n    instrument: getInstrument(symbol: $isin) {\n      category\n      symbol\n    }\n    timeseries: timeSeries(isin: $isin, period: $period, currency: $currency) {\n      timestamp\n      value\n    }\n  }\n": GET_TIMESERIES_QUERY,
  "\n  mutation ratingUp($symbol: String) {\n    ratingUp(symbol: $symbol)\n  }\n": RATING_UP,
  "\n  fragment BaseInstrument on Instrument {\n    category\n    logo\n    logo_dark\n    name\n    short_name\n    symbol\n    ticker\n  }\n": BASE_INSTRUMENT,
  "\n  fragment InstrumentValues on Instrument {\n    eodValue(currency: $currency) {\n      value\n      timestamp\n      currency\n    }\n    lastValue(currency: $currency) {\n      currency\n      value\n      timestamp\n    }\n    currency @client\n    noIntradayData @client\n  }\n": INSTRUMENT_VALUES,
  "\n  fragment InstrumentWithEOD on Instrument {\n    ...BaseInstrument\n    ...InstrumentValues\n  }\n": INSTRUMENT_WITH_EOD,
  "\n  fragment InstrumentPrices on Instrument {\n    eodValue(currency: $currency) {\n      value\n    }\n    lastValue(currency: $currency) {\n      value\n    }\n  }\n": INSTRUMENT_PRICES,
  "\n  query getInstrument($symbol: String!) {\n    getInstrument(symbol: $symbol) {\n      notified\n      symbol\n    }\n  }\n": GET_INSTRUMENT_NOTIFIED,
  "\n  mutation createNotificationInstrument($symbol: String!) {\n    createNotificationInstrument(symbol: $symbol) {\n      symbol\n    }\n  }\n": CREATE_NOTIFICATION_INSTRUMENT,
  "\n  mutation deleteNotificationInstrument($symbol: String!) {\n    deleteNotificationInstrument(symbol: $symbol)\n  }\n": DELETE_NOTIFICATION_INSTRUMENT,
  "\n  fragment MostTradedScoreWithEod on MostTradedScore {\n    isin\n    score\n    rank\n    instrument {\n      ...InstrumentWithEOD\n    }\n  }\n": MOST_TRADED_SCORE_WITH_EOD,
  "\n  query getCommunityTop {\n    communityTop: getCommunityTop {\n      stock {\n        instrument {\n          ...BaseInstrument\n        }\n      }\n      etf {\n        instrument {\n          ...BaseInstrument\n        }\n      }\n      crypto {\n        instrument {\n          ...BaseInstrument\n        }\n      }\n    }\n  }\n": GET_BASE_COMMUNITY_TOP,
  "\n  query getMostTradedListWithEod(\n    $category: String!\n    $type: String!\n    $period: String\n    $offset: Int\n    $limit: Int\n    $currency: String!\n  ) {\n    mostTradedList(\n      category: $category\n      type: $type\n      period: $period\n      offset: $offset\n      limit: $limit\n      currency: $currency\n    ) {\n      ...MostTradedScoreWithEod\n    }\n  }\n": GET_MOST_TRADED_LIST_WITH_EOD,
  "\n  fragment PortfolioAnalysis on PortfolioAnalysis {\n    allocation {\n      score\n      sectors {\n        name\n        value\n      }\n      countries {\n        code\n        value\n      }\n      currencies {\n        code\n        value\n      }\n      assets {\n        name\n        value\n      }\n    }\n    risk {\n      score\n      instruments_category {\n        name\n        count\n      }\n    }\n    fees {\n      score\n      fee_amount\n    }\n    macro_economic_factors {\n      score\n      categories {\n        category\n        explanation\n      }\n    }\n    recommendations {\n      category\n      recommendation\n    }\n    overview {\n      score\n      normal_distribution\n    }\n  }\n": PORTFOLIO_ANALYSIS,
  "\n  query getAnalysisInfo {\n    info: getAnalysisInfo {\n      total\n      used: analysis\n    }\n  }\n": GET_ANALYSIS_INFO,
  "\n  query getLastAnalysis($uuid: String) {\n    analysis: getLastAnalysis(dashboard_uuid: $uuid) {\n      created_at\n      status\n      analysis {\n        ...PortfolioAnalysis\n      }\n    }\n  }\n": GET_ANALYSIS,
  "\n  query getHasAnalysis($uuid: String) {\n    analysis: getLastAnalysis(dashboard_uuid: $uuid) {\n      created_at\n      status\n    }\n  }\n": GET_HAS_ANALYSIS,
  "\n  mutation createAnalysis($payload: RequestAnalysisInput) {\n    createAnalysis(payload: $payload) {\n      created_at\n      status\n    }\n  }\n": CREATE_ANALYSIS,
  "\n  fragment BaseDashboard on AggregatedDashboard {\n    is_covered\n    is_covered_author\n    capital_invested\n    max_unrealized_purchase_price\n    dividends_received: dividends\n    interests_received: interests\n    positions {\n      ...Position\n    }\n  }\n": BASE_DASHBOARD,
  "\n  fragment FullDashboard on AggregatedDashboard {\n    ...BaseDashboard\n    is_sample\n    taxes\n    costs\n    count_views\n  }\n": FULL_DASHBOARD,
  "\n  fragment ProfileDashboard on Profile {\n    id\n    username\n    first_name\n    last_name\n    verified\n    is_moderator\n    is_public\n    description\n    followers_count\n    thumbnail @client {\n      avatar {\n        small {\n          height\n          url\n          width\n        }\n      }\n      background {\n        small {\n          height\n          url\n          width\n        }\n      }\n    }\n    avatarThumbnails(configs: [{width: 115, height: 115, mode: CROP, crop: CENTER}]) {\n      url\n      width\n      height\n      config {\n        width\n        height\n        mode\n        crop\n        _note\n      }\n    }\n    backgroundThumbnails(configs: [{width: 1400, height: 350}]) {\n      url\n      width\n      height\n      config {\n        width\n        height\n        mode\n        crop\n        _note\n      }\n    }\n    country {\n      code\n      name\n    }\n  }\n": DASHBOARD_PROFILE,
  "\n  query getDashboard($uuid: String!, $currency: String!, $lang: String!) {\n    dashboard: getDashboard(uuid: $uuid, currency: $currency) {\n      ...FullDashboard\n    }\n    intraday: getDashboardIntradayPerformance(uuid: $uuid, currency: $currency) {\n      ...IntradayPerformance\n    }\n  }\n": GET_DASHBOARD,
  "\n  query getAggregatedDashboard(\n    $symbol: String\n    $currency: String!\n    $lang: String!\n    $withIntradayPerformance: Boolean!\n  ) {\n    dashboard: getAggregatedDashboard(isin: $symbol, currency: $currency) {\n      ...FullDashboard\n    }\n    intraday: getAggregatedDashboardIntradayPerformance(\n      isin: $symbol\n      currency: $currency\n    ) @include(if: $withIntradayPerformance) {\n      ...IntradayPerformance\n    }\n  }\n": GET_AGGREGATED_DASHBOARD,
  "\n  query getSharedDashboard($code: String!, $lang: String!, $currency: String!) {\n    dashboard: getDashboard(uuid: $code, currency: $currency) {\n      ...FullDashboard\n      profile {\n        ...ProfileDashboard\n      }\n    }\n    intraday: getDashboardIntradayPerformance(uuid: $code, currency: $currency) {\n      ...IntradayPerformance\n    }\n  }\n": GET_SHARED_DASHBOARD,
  "\n  query getSharedAggregatedDashboard($code: String!, $lang: String!, $currency: String!) {\n    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {\n      ...FullDashboard\n      profile {\n        ...ProfileDashboard\n      }\n    }\n    intraday: getSharedAggregatedDashboardIntradayPerformance(\n      currency: $currency\n      code: $code\n    ) {\n      ...IntradayPerformance\n    }\n  }\n": GET_SHARED_AGGREGATED_DASHBOARD,
  "\n  fragment ConnectionOverview on AdapterConnection {\n    id\n    slug\n    type\n    broker_name\n    is_ready\n    extra {\n      __typename\n      ... on OpenbankingAdapterConnectionExtra {\n        user_action_required\n        bic\n        bank_id\n        last_update\n        is_supported\n        is_manual_update_available\n        last_flow\n      }\n      ... on BinanceAdapterConnectionExtra {\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n      ... on CoinbaseAdapterConnectionExtra {\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n      ... on WalletAdapterConnectionExtra {\n        last_update\n        is_manual_update_available\n        wallet_address\n        last_flow\n      }\n      ... on TradeRepublicAdapterConnectionExtra {\n        user_action_required\n        credentials_saved\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n      ... on ScalableAdapterConnectionExtra {\n        user_action_required\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n      ... on BitpandaAdapterConnectionExtra {\n        user_action_required\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n      ... on PlaidAdapterConnectionExtra {\n        user_action_required\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n      ... on FlanksAdapterConnectionExtra {\n        user_action_required\n        last_update\n        is_manual_update_available\n        last_flow\n      }\n    }\n  }\n": CONNECTION_OVERVIEW,
  "\n  fragment DashboardOverview on Dashboard {\n    __typename\n    broker\n    uuid\n    id\n    name\n    use_for_aggregation\n    is_sample\n    kind\n    order\n    created\n    is_pdf_import_available\n    tax_allowance\n    tax_allowance_enabled\n    connection {\n      ...ConnectionOverview\n    }\n  }\n": DASHBOARD_OVERVIEW,
  "\n  query getDashboards {\n    dashboards: getDashboards {\n      ...DashboardOverview\n    }\n  }\n": GET_DASHBOARDS,
  "\n  query getDashboardsMeta {\n    dashboards: getDashboards {\n      id\n      uuid\n      use_for_aggregation\n    }\n  }\n": GET_DASHBOARDS_META,
  "\n  mutation createDashboard($payload: DashboardCreateInput!) {\n    dashboard: createDashboard(payload: $payload) {\n      ...DashboardOverview\n    }\n  }\n": CREATE_DASHBOARD,
  "\n  mutation updateDashboard($uuid: String!, $payload: DashboardUpdateInput!) {\n    updateDashboard(uuid: $uuid, payload: $payload) {\n      uuid\n      name\n      use_for_aggregation\n      order\n      tax_allowance\n      tax_allowance_enabled\n    }\n  }\n": UPDATE_DASHBOARD,
  "\n  mutation deleteDashboard($uuid: String!) {\n    deleteDashboard(uuid: $uuid)\n  }\n": DELETE_DASHBOARD,
  "\n  fragment BaseDashboardDividend on DashboardDividend {\n    isin\n    pay_date\n    amount\n    price\n    units\n    growth\n    dividend_type\n    ex_date\n    yield_amount\n    taxes\n  }\n": BASE_DASHBOARD_DIVIDEND,
  "\n  query getDashboardDividends(\n    $uuid: String!\n    $currency: String!\n    $dividend_type: [DividendType!]!\n  ) {\n    dividends: getDashboardDividends(\n      uuid: $uuid\n      currency: $currency\n      dividend_type: $dividend_type\n    ) {\n      ...BaseDashboardDividend\n    }\n  }\n": GET_DASHBOARD_DIVIDENDS,
  "\n  query getAggregatedDashboardDividends(\n    $currency: String!\n    $dividend_type: [DividendType!]!\n    $isin: String\n  ) {\n    dividends: getAggregatedDashboardDividends(\n      currency: $currency\n      dividend_type: $dividend_type\n      isin: $isin\n    ) {\n      ...BaseDashboardDividend\n    }\n  }\n": GET_AGGREGATED_DASHBOARD_DIVIDENDS,
  "\n  query getSharedAggregatedDashboardDividends(\n    $code: String!\n    $currency: String!\n    $dividend_type: [DividendType!]!\n  ) {\n    dividends: getSharedAggregatedDashboardDividends(\n      code: $code\n      currency: $currency\n      dividend_type: $dividend_type\n    ) {\n      ...BaseDashboardDividend\n    }\n  }\n": GET_SHARED_AGGREGATED_DIVIDENDS,
  "\n  query getDashboardTimeSeries($uuid: String!, $period: String, $currency: String!) {\n    timeseries: getDashboardTimeSeries(\n      uuid: $uuid\n      period: $period\n      currency: $currency\n    ) {\n      value\n      cash_in\n      timestamp\n    }\n  }\n": GET_TIMESERIES,
  "\n  query getDashboardAggregatedTimeSeries($period: String, $currency: String!) {\n    timeseries: getDashboardAggregatedTimeSeries(\n      period: $period\n      currency: $currency\n    ) {\n      value\n      cash_in\n      timestamp\n    }\n  }\n": GET_AGGREGATED_TIMESERIES,
  "\n  query getSharedAggregatedDashboardTimeSeries(\n    $code: String!\n    $period: String\n    $currency: String!\n  ) {\n    timeseries: getSharedAggregatedDashboardTimeSeries(\n      code: $code\n      period: $period\n      currency: $currency\n    ) {\n      value\n      cash_in\n      timestamp\n    }\n  }\n": GET_SHARED_AGGREGATED_TIMESERIES,
  "\n  query getPortfolioPerformance(\n    $currency: String!\n    $interval: PortfolioPerformanceInterval\n    $uuid: String\n    $shared_aggregated: Boolean\n  ) {\n    performance: getPortfolioPerformance(\n      currency: $currency\n      interval: $interval\n      uuid: $uuid\n      shared_aggregated: $shared_aggregated\n    ) {\n      real_time {\n        beginning_value\n        sells\n        buys\n        twr\n      }\n      timeseries {\n        costs\n        coupons\n        date\n        dividends\n        interests\n        invested_capital\n        price_gains\n        realized_gains\n        relative_return\n        taxes\n      }\n    }\n  }\n": GET_PORTFOLIO_PERFORMANCE,
  "\n  fragment IntradayPerformance on PositionPerformance {\n    isin\n    simple_base\n    eodValue {\n      value\n      timestamp\n    }\n    quote {\n      value\n      timestamp\n    }\n  }\n": INTRADAY_PERFORMANCE,
  "\n  fragment BasePosition on Position {\n    capital_invested\n    original_currency\n    isin\n    realized_gain_purchase_price\n    realized_gain_selling_price\n    simple_base\n    units\n    unrealized_gain_purchase_price\n    quote {\n      value\n      timestamp\n    }\n    lastValue {\n      value\n      timestamp\n    }\n  }\n": BASE_POSITION,
  "\n  fragment Position on Position {\n    name: security_name\n    opened\n    closed\n    trades\n    original_currency\n    ...BasePosition\n    instrument {\n      ...InstrumentWithEOD\n      fundamentals(currency: $currency, lang: $lang, is_v2_analytics_enabled: true) {\n        ... on ETF {\n          asset_class\n          assets {\n            name\n            rank\n            value\n          }\n          currencies {\n            code\n            name\n            value\n          }\n          currency\n          invest_countries {\n            code\n            name\n            value\n          }\n          invest_regions {\n            region\n            percentage\n          }\n          sectors {\n            name\n            rank\n            value\n          }\n        }\n        ... on Stock {\n          asset_class\n          country\n          currency\n          home_exchange_currency\n          invest_regions {\n            region\n            percentage\n          }\n          region\n          sector\n        }\n        ... on MutualFund {\n          asset_class\n          assets {\n            name\n            rank\n            value\n          }\n          currencies {\n            code\n            name\n            value\n          }\n          currency\n          invest_countries {\n            code\n            name\n            value\n          }\n          invest_regions {\n            percentage\n            region\n          }\n          region\n          sectors {\n            name\n            rank\n            value\n          }\n        }\n        ... on Bond {\n          base_currency\n          country\n          region\n        }\n      }\n    }\n    splits {\n      start_date\n      ratio\n    }\n  }\n": POSITION,
  "\n  query getDashboardForInstrumentSelect($uuid: String!) {\n    dashboard: getDashboard(uuid: $uuid, currency: \"EUR\") {\n      positions {\n        isin\n        security_name\n        units\n        splits {\n          start_date\n          ratio\n        }\n        instrument {\n          ...BaseInstrument\n        }\n      }\n    }\n  }\n": GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  "\n  query getDashboardPositionByInstrument(\n    $isin: String\n    $currency: String!\n    $withIntradayPerformance: Boolean!\n  ) {\n    dashboard: getAggregatedDashboard(isin: $isin, currency: $currency) {\n      is_sample\n      taxes\n      costs\n      dividends\n      positions {\n        ...BasePosition\n        splits {\n          start_date\n          ratio\n        }\n      }\n    }\n    intraday: getAggregatedDashboardIntradayPerformance(\n      isin: $isin\n      currency: $currency\n    ) @include(if: $withIntradayPerformance) {\n      ...IntradayPerformance\n    }\n  }\n": GET_DASHBOARD_POSITION_BY_INSTRUMENT,
  "\n  mutation shareDashboard($uuid: String!, $payload: ShareDashboardInput) {\n    shared: shareDashboard(uuid: $uuid, payload: $payload) {\n      code\n    }\n  }\n": SHARE_DASHBOARD,
  "\n  mutation shareAggregatedDashboard($payload: ShareAggregatedDashboardInput!) {\n    shared: shareAggregatedDashboard(payload: $payload) {\n      code\n    }\n  }\n": SHARE_AGGREGATED_DASHBOARD,
  "\n  mutation getSharedAggregatedDashboardCode {\n    shareAggregatedDashboard(payload: {covered: false, covered_author: false}) {\n      code\n    }\n  }\n": GET_AGGREGATED_SHARING_CODE,
  "\n  query getSharedDashboardEventsCount($code: String!, $eventName: String!) {\n    count: getSharedDashboardEventsCount(code: $code, event_name: $eventName)\n  }\n": GET_SHARED_DASHBOARD_EVENTS_COUNT,
  "\n  fragment Transaction on Transaction {\n    id\n    description\n    is_price_estimated\n    is_timestamp_estimated\n    isin\n    price\n    security_name\n    source\n    costs\n    taxes\n    timestamp\n    transaction_type\n    units\n    dashboard\n    destination {\n      ... on BlockchainDestination {\n        address\n      }\n    }\n    costs_currency\n    price_currency\n    taxes_currency\n    instrument {\n      ...BaseInstrument\n    }\n  }\n": TRANSACTION,
  "\n  fragment TransactionEventParams on Transaction {\n    id\n    isin\n    dashboard\n    transaction_type\n    instrument {\n      symbol\n      category\n    }\n  }\n": TRANSACTION_EVENT_PARAMS,
  "\n  query getDashboardTransactions(\n    $uuid: String!\n    $limit: Int\n    $offset: Int\n    $transaction_type__in: [String]\n    $isin__in: [String]\n  ) {\n    transactions: getDashboardTransactions(\n      uuid: $uuid\n      limit: $limit\n      offset: $offset\n      transaction_type__in: $transaction_type__in\n      isin__in: $isin__in\n    ) {\n      count\n      results {\n        ...Transaction\n      }\n      hasMore @client\n    }\n  }\n": GET_DASHBOARD_TRANSACTIONS,
  "\n  query getDashboardAggregatedTransactions(\n    $limit: Int\n    $offset: Int\n    $transaction_type__in: [String]\n    $isin__in: [String]\n  ) {\n    transactions: getDashboardAggregatedTransactions(\n      limit: $limit\n      offset: $offset\n      transaction_type__in: $transaction_type__in\n      isin__in: $isin__in\n    ) {\n      count\n      results {\n        ...Transaction\n      }\n      hasMore @client\n    }\n  }\n": GET_AGGREGATED_DASHBOARD_TRANSACTIONS,
  "\n  query getTransactionsCount($uuid: String!) {\n    getDashboardTransactions(uuid: $uuid, limit: 0, offset: 0) {\n      count\n    }\n  }\n": GET_DASHBOARD_TRANSACTIONS_COUNT,
  "\n  mutation createTransaction($payload: TransactionCreateInput!) {\n    transaction: createTransaction(payload: $payload) {\n      ...TransactionEventParams\n    }\n  }\n": CREATE_TRANSACTION,
  "\n  mutation updateTransaction($id: Int!, $payload: TransactionUpdateInput!) {\n    updateTransaction(id: $id, payload: $payload) {\n      ...TransactionEventParams\n    }\n  }\n": UPDATE_TRANSACTION,
  "\n  mutation deleteTransaction($id: Int!) {\n    deleteTransaction(id: $id)\n  }\n": DELETE_TRANSACTION,
  "\n  mutation cleanUpAllTransactions($payload: deleteDashboardsSecurityInput!) {\n    cleanUpAllTransactions(payload: $payload)\n  }\n": DELETE_ALL_TRANSACTIONS,
  "\n  mutation cleanUpDashboardTransactions($payload: deleteDashboardSecurityInput!) {\n    cleanUpDashboardTransactions(payload: $payload)\n  }\n": DELETE_DASHBOARD_TRANSACTIONS,
  "\n  query getPriceAt($symbol: String!, $currency: String!, $timestamp: String!) {\n    quote: getPriceAt(symbol: $symbol, currency: $currency, timestamp: $timestamp) {\n      value\n    }\n  }\n": GET_PRICE_AT,
  "\n  query getBondFundamentals($symbol: String!, $lang: String!) {\n    getInstrument(symbol: $symbol) {\n      symbol\n      fundamentals(lang: $lang) {\n        ... on Bond {\n          par_value\n          base_currency\n        }\n      }\n    }\n  }\n": GET_BOND_FUNDAMENTALS,
  "\n  fragment BaseBlockedProfileNested on BlockedProfileNested {\n    id\n    created\n    is_hard\n  }\n": BASE_BLOCKED_PROFILE_NESTED,
  "\n  fragment BlockedProfile on BlockedProfile {\n    id\n    created\n    is_hard\n  }\n": BLOCKED_PROFILE,
  "\n  fragment Follower on Follower {\n    id\n    followee\n    send_notification\n    status\n  }\n": FOLLOWER,
  "\n  \n  mutation createdFollower($payload: FollowerCreateInput!) {\n    result: createdFollower(payload: $payload) {\n      ...Follower\n    }\n  }\n": FOLLOW,
  "\n  \n  mutation updateFollower($id: Int!, $payload: FollowerUpdateInput!) {\n    result: updateFollower(id: $id, payload: $payload) {\n      ...Follower\n    }\n  }\n": UPDATE_FOLLOW,
  "\n  mutation deleteFollower($id: Int!) {\n    result: deleteFollower(id: $id)\n  }\n": UNFOLLOW,
  "\n  mutation deleteSubscriber($id: Int!) {\n    result: deleteSubscriber(id: $id)\n  }\n": REMOVE_SUBSCRIBER,
  "\n  mutation bulkCreateFollower($payload: FollowerBulkCreateInput) {\n    followers: bulkCreateFollower(payload: $payload) {\n      id\n      followee\n      send_notification\n      status\n    }\n  }\n": BULK_CREATE_FOLLOWER,
  "\n  \n  mutation createBlockedProfile($payload: BlockedProfileCreateInput!) {\n    blocked: createBlockedProfile(payload: $payload) {\n      ...BlockedProfile\n    }\n  }\n": BLOCK_PROFILE,
  "\n  \n  mutation updateBlockedProfile($id: Int!, $payload: BlockedProfileUpdateInput!) {\n    blocked: updateBlockedProfile(id: $id, payload: $payload) {\n      ...BlockedProfile\n    }\n  }\n": UPDATE_BLOCKED_PROFILE,
  "\n  mutation deleteBlockedProfile($id: Int) {\n    result: deleteBlockedProfile(id: $id)\n  }\n": UNBLOCK_PROFILE,
  "\n  fragment Report on Report {\n    content_type\n    content_id\n    status\n  }\n": REPORT,
  "\n  mutation reportContent($payload: ReportCreateInput!) {\n    result: reportContent(payload: $payload) {\n      content_type\n    }\n  }\n": REPORT_CONTENT,
  "\n  query getMostSearched(\n    $category: InstrumentCategoryEnum\n    $withPrices: Boolean! = false\n    $currency: String! = \"EUR\"\n  ) {\n    mostSearched: getDailyRating(category: $category) {\n      category\n      items {\n        rating\n        instrument {\n          ...BaseInstrument\n          ...InstrumentPrices @include(if: $withPrices)\n        }\n      }\n    }\n  }\n": GET_MOST_SEARCHED,
  "\n  query getDailyRating($categories: [InstrumentCategoryEnum]) {\n    getDailyRating(categories: $categories) {\n      category\n      items {\n        rating\n        instrument {\n          ...BaseInstrument\n        }\n      }\n    }\n  }\n": GET_DAILY_TOP,
  "\n  query getTopMovers(\n    $ordering: TopMoversOrdering!\n    $limit: Int\n    $offset: Int\n    $currency: String!\n  ) {\n    getTopMovers(ordering: $ordering, limit: $limit, offset: $offset) {\n      items {\n        symbol\n        instrument {\n          ...BaseInstrument\n          ...InstrumentPrices\n        }\n      }\n    }\n  }\n": GET_TOP_MOVERS,
  "\n  mutation updateUserSettings($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      id\n      settings\n    }\n  }\n": UPDATE_USER_SETTINGS,
  "\n  mutation createFeedback($payload: FeedbackCreateInput!) {\n    createFeedback(payload: $payload)\n  }\n": CREATE_FEEDBACK,
  "\n  mutation deleteUser($payload: UserDeleteInput!) {\n    deleteUser(payload: $payload)\n  }\n": DELETE_USER,
  "\n  mutation updateUserCurrency($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      currency\n      id\n    }\n  }\n": UPDATE_USER_CURRENCY,
  "\n  query getFeedSettings {\n    feedSettings: getFeedSettings {\n      languages\n    }\n  }\n": GET_USER_FEED_SETTINGS,
  "\n  mutation updateFeedSettings($payload: FeedSettingsInput!) {\n    feedSettings: updateFeedSettings(payload: $payload) {\n      languages\n    }\n  }\n": UPDATE_USER_FEED_SETTINGS,
  "\n  mutation updateUserLanguage($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      id\n      language\n    }\n  }\n": UPDATE_USER_LANGUAGE,
  "\n  query getLocale {\n    location: getLocale {\n      country\n      currency\n    }\n  }\n": GET_LOCATION,
  "\n  query getUserLocation {\n    location: getLocale {\n      country\n    }\n    me {\n      country {\n        code\n      }\n    }\n  }\n": GET_USER_LOCATION,
  "\n  mutation updateUserLocation($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      country {\n        code\n        name\n      }\n      id\n    }\n  }\n": UPDATE_USER_LOCATION,
  "\n  fragment InAppNotificationSettings on NotificationSettings {\n    in_app_instruments\n  }\n": IN_APP_NOTIFICATION_SETTINGS,
  "\n  fragment PushAppNotificationSettings on NotificationSettings {\n    accepted_following\n    comments\n    mentions\n    reactions\n    dividends_ex_date\n    dividends_pay_date\n  }\n": PUSH_NOTIFICATION_SETTINGS,
  "\n  query getNotificationSettings($includePush: Boolean = false) {\n    settings: getNotificationSettings {\n      __typename\n      ...PushAppNotificationSettings @include(if: $includePush)\n      ...InAppNotificationSettings\n    }\n  }\n": GET_NOTIFICATION_SETTINGS,
  "\n  mutation updateNotificationSettings(\n    $payload: NotificationSettingsUpdateInput!\n    $includePush: Boolean = false\n  ) {\n    updateNotificationSettings(payload: $payload) {\n      __typename\n      ...PushAppNotificationSettings @include(if: $includePush)\n      ...InAppNotificationSettings\n    }\n  }\n": UPDATE_NOTIFICATION_SETTINGS,
  "\n  query getUserTaxSettings {\n    me {\n      tax_rate\n      taxes_enabled\n    }\n  }\n": GET_USER_TAX_SETTINGS,
  "\n  mutation updateUserTaxSettings($payload: UserUpdateInput!) {\n    updateUser(payload: $payload) {\n      id\n      tax_rate\n      taxes_enabled\n    }\n  }\n": UPDATE_USER_TAX_SETTINGS,
});

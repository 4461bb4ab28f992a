/*
 * Gives compile-time shapes to the GraphQL traffic of the app; nothing here runs, and the imports
 * are erased as well. Payload types come first, followed by pairs in which a Variables type says
 * what goes out and a Query or Mutation type says what comes back. Fragment types describe
 * reusable selections, and their fields are written out again inside the results that use them, so
 * a changed selection shows up in several places. Results nest nullable levels, so a caller has to
 * check the root field before reading inside it. Property names are the keys sent and received,
 * which makes renaming one here a break with the running data.
 */
import type { AdBannerPage } from './enumerations';
import type { ConnectionFlow } from './enumerations';
import type { ConnectionType } from './enumerations';
import type { CropMode } from './enumerations';
import type { DashboardKind } from './enumerations';
import type { DividendFrequency } from './enumerations';
import type { DividendType } from './enumerations';
import type { DividendYieldType } from './enumerations';
import type { EmailType } from './enumerations';
import type { FeatureType } from './enumerations';
import type { FeedbackType } from './enumerations';
import type { InstrumentCategoryEnum } from './enumerations';
import type { OptionCategory } from './enumerations';
import type { OverviewPeriod } from './enumerations';
import type { ParseTransactionsStatus } from './enumerations';
import type { PlaidConnectionFlow } from './enumerations';
import type { PortfolioAnalysisStatus } from './enumerations';
import type { PortfolioImportCategory } from './enumerations';
import type { PortfolioImportType } from './enumerations';
import type { PortfolioPerformanceInterval } from './enumerations';
import type { ResizeMode } from './enumerations';
import type { TopMoversOrdering } from './enumerations';
import type { TradeRepublicErrorCode } from './enumerations';
import type { TwoFaStatus } from './enumerations';
import type { UserLanding } from './enumerations';
import type { WalletType } from './enumerations';
import type { WebformStatus } from './enumerations';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Travels as the transaction part of ActivityUpdateInput. Both fields may be left out, so an empty
 * object satisfies the type although it names no transaction.
 */
export type ActivityTransactionInput = {
  covered_amount?: boolean | null | undefined;
  id?: number | null | undefined;
};

/** What isn't named stays as it is. */
export type ActivityUpdateInput = {
  access_type?: string | null | undefined;
  /**
   * Being unknown, this takes null, a string or a nested object alike, and the compiler checks
   * nothing about it. The caller has to make sure of the structure before sending.
   */
  data?: unknown;
  /**
   * Untyped here and again in UpdateActivityByModeratorMutation, where it comes back beside the
   * plain description. Code that reads it has to narrow it first.
   */
  description_delta?: unknown;
  is_time_sensitive?: boolean | null | undefined;
  /**
   * The list itself may be null or left out, but its entries may not be null. An empty array is a
   * third case, a list that was given and holds nothing, so don't swap it for null without
   * thought.
   */
  isins?: Array<string> | null | undefined;
  preview_links?: Array<string> | null | undefined;
  tags?: Array<string> | null | undefined;
  transaction?: ActivityTransactionInput | null | undefined;
  untrended?: boolean | null | undefined;
};

/**
 * The event name is the one required field. It is a free string, so a misspelt name compiles and
 * is sent as written; data is likewise unchecked.
 */
export type AnalyticsEventInput = {
  data?: unknown;
  event_name: string;
  /** -1 for a guest. */
  user_id?: number | null | undefined;
};

/**
 * Names the profile by its number. Leaving out is_hard is allowed here, yet BlockedProfileFragment
 * returns it as a plain boolean, so a block ends up with a definite value even when none was sent.
 */
export type BlockedProfileCreateInput = {
  is_hard?: boolean | null | undefined;
  profile: number;
};

/**
 * Unlike at creation, is_hard is required, so an update has to state true or false. The block
 * itself is picked by the id in UpdateBlockedProfileMutationVariables, not by the profile number.
 */
export type BlockedProfileUpdateInput = {
  is_hard: boolean;
};

/**
 * Asks for the password together with the address. ChangeEmailMutation answers with no more than a
 * detail text; the signed values that confirm an address go through VerifyChangedEmailInput in a
 * separate call.
 */
export type ChangeEmailInput = {
  email: string;
  password: string;
};

/**
 * The type sees three unrelated strings. It can't express that password and password_confirm
 * should agree, so a form that wants to report a mismatch early has to compare them itself.
 */
export type ChangePasswordInput = {
  old_password: string;
  password: string;
  password_confirm: string;
};

/**
 * The code is a string so that leading zeros survive: "0042" stays four characters, while a number
 * would turn into 42. Connection and dashboard are both optional and are named in different ways,
 * one by number and the other by uuid.
 */
export type Confirm2FaTradeRepublicInput = {
  code: string;
  connection_id?: number | null | undefined;
  dashboard_uuid?: string | null | undefined;
};

/**
 * Takes a uuid where Confirm2FaTradeRepublicInput takes connection_id and dashboard_uuid. Those
 * two are fields of CreateWebformInput instead, so in this flow they are given when the form is
 * created and not at confirmation.
 */
export type ConfirmByWebform2FaTradeRepublicInput = {
  code: string;
  uuid: string;
};

/** What the exchange answered to its authorisation code. */
export type ConnectionCreateInput = {
  access_token: string;
  /**
   * This and the refresh token may both be absent, so an access token alone is a valid payload.
   * Keep the value a number; a text such as "3600" doesn't compile.
   */
  expires_in?: number | null | undefined;
  refresh_token?: string | null | undefined;
};

/**
 * Kind of connection and flow have to be chosen up front, while the existing connection and the
 * dashboard may be left out. GetAdapterWebFormQuery gives these values back later, with
 * connection_type under the key integration_type.
 */
export type CreateWebformInput = {
  connection_id?: number | null | undefined;
  connection_type: ConnectionType;
  dashboard_uuid?: string | null | undefined;
  flow_type: ConnectionFlow;
};

/**
 * A name is enough. DashboardOverviewFragment has a kind that can't be null, so a dashboard made
 * without one still comes back with one; broker, by contrast, may stay null.
 */
export type DashboardCreateInput = {
  broker?: string | null | undefined;
  kind?: DashboardKind | null | undefined;
  name: string;
};

/**
 * Holds what can be changed; the dashboard itself is named by uuid beside the payload.
 * UpdateDashboardMutation returns these same five fields as non-null values, so read the outcome
 * from there when null was sent.
 */
export type DashboardUpdateInput = {
  name?: string | null | undefined;
  order?: number | null | undefined;
  /**
   * Kept apart from the switch below it, so an amount can be stored while the allowance is turned
   * off. Sending one of the two says nothing about the other.
   */
  tax_allowance?: number | null | undefined;
  tax_allowance_enabled?: boolean | null | undefined;
  use_for_aggregation?: boolean | null | undefined;
};

/**
 * Despite its name this is a filter that goes out, not a result. GetDividendYieldsQuery is the
 * answer, and GetDividendYieldsQueryVariables lets the whole filter be left out.
 */
export type DividendYieldQuery = {
  isin__in?: Array<string> | null | undefined;
  limit?: number | null | undefined;
};

/**
 * Units are text here but a number in TransactionCreateInput, so a row meant for import needs
 * converting before the check: 1.5 becomes "1.5". CheckDuplicatesTransactionsQuery returns text
 * too, so compare in that form.
 */
export type DuplicateTransactionInput = {
  isin: string;
  timestamp: string;
  transaction_type: string;
  units: string;
};

/**
 * Null is allowed for the list and also for single entries, and the settings come back with the
 * same freedom. Code that shows the languages has to skip null entries as well as handle a null
 * list.
 */
export type FeedSettingsInput = {
  languages?: Array<string | null | undefined> | null | undefined;
};

export type FeedbackCreateInput = {
  feedback_type: FeedbackType;
  message: string;
};

/**
 * Carries bare profile numbers, with no place for a notification choice per followee as in
 * FollowerCreateInput. Where that choice matters, use the single call or follow up with
 * FollowerUpdateInput.
 */
export type FollowerBulkCreateInput = {
  followees: Array<number>;
};

/**
 * The followee is a profile number, whereas later updates and deletions go by the id of the follow
 * relation. Both are plain numbers, so the compiler won't notice if they are swapped.
 */
export type FollowerCreateInput = {
  followee: number;
  send_notification?: boolean | null | undefined;
};

/**
 * Notification is the one thing that can be changed. The status in FollowerFragment can be read
 * but has no counterpart here.
 */
export type FollowerUpdateInput = {
  send_notification: boolean;
};

/**
 * Needs one key and a uuid, while CreateBinanceConnectionInput takes a key and a secret without a
 * uuid. The two payloads can't share a form model as they are.
 */
export type LoginBitpandaInput = {
  api_key: string;
  uuid: string;
};

/**
 * Identifies by uuid, although the similarly named LoginByConnectionTradeRepublicInput takes a
 * numeric connection_id. Several inputs here consist of a lone uuid string, and TypeScript
 * compares by shape, so passing one in place of another compiles.
 */
export type LoginByConnectionScalableInput = {
  uuid: string;
};

/**
 * Sends no phone or pin, just the number of an existing connection. The credentials_saved flag in
 * that connection's extra data tells whether login details were kept, and it may be null.
 */
export type LoginByConnectionTradeRepublicInput = {
  connection_id: number;
};

export type LoginByWebformConnectionTradeRepublicInput = {
  uuid: string;
};

/**
 * The webform counterpart of LoginTradeRepublicInput: the same login fields plus the uuid of the
 * form. Phone and pin are text, so a leading plus sign or a zero such as in "0123" is preserved.
 */
export type LoginByWebformTradeRepublicInput = {
  phone: string;
  pin: string;
  save?: boolean | null | undefined;
  uuid: string;
};

/**
 * Logs in with an email address and password instead of phone and pin. The uuid is required here,
 * even though nothing in the name mentions a webform.
 */
export type LoginScalableInput = {
  email: string;
  password: string;
  save?: boolean | null | undefined;
  uuid: string;
};

export type LoginTradeRepublicInput = {
  phone: string;
  pin: string;
  /**
   * May be left out. Confirm2faTradeRepublicMutation later returns credentials_saved on the
   * connection, and that is where to read what was kept, not from the value sent.
   */
  save?: boolean | null | undefined;
};

/** What isn't named stays as it is. */
export type NotificationSettingsUpdateInput = {
  accepted_following?: boolean | null | undefined;
  comments?: boolean | null | undefined;
  dividends_ex_date?: boolean | null | undefined;
  dividends_pay_date?: boolean | null | undefined;
  /**
   * Stands apart from its neighbours: this one belongs to InAppNotificationSettingsFragment, while
   * the other six are those of PushAppNotificationSettingsFragment. The split matters when reading
   * back, since the push group arrives on request alone.
   */
  in_app_instruments?: boolean | null | undefined;
  mentions?: boolean | null | undefined;
  reactions?: boolean | null | undefined;
};

/**
 * Takes false as well as true, so the type allows a notification to be set back to unread. The
 * notification is chosen by the id passed next to the payload.
 */
export type NotificationUpdateInput = {
  read: boolean;
};

/**
 * Wants three numbers, including the numeric id of the dashboard and not its uuid. Account and
 * connection numbers come as a pair in one row of GetOpenbankingBankAccountsQuery; take both from
 * the same row, because the compiler can't tell them apart.
 */
export type ObConnectionBindToDashboardInput = {
  account_id: number;
  connection_id: number;
  dashboard_id: number;
};

/**
 * Starts from a bank and needs an address to return to. Compare OpenbankingConnectionUpdateInput,
 * which names an existing connection and has neither bank nor flow.
 */
export type OpenbankingConnectionCreateInput = {
  bank_id: number;
  flow?: ConnectionFlow | null | undefined;
  redirect_url: string;
};

export type OpenbankingConnectionUpdateInput = {
  /**
   * The number of the connection itself, not of the bank. The field is called connection here but
   * connection_id in the bind payload, so the two objects aren't interchangeable.
   */
  connection: number;
  redirect_url: string;
};

/**
 * Name and referral are optional. RegisterUserMutation answers with an id and no token; a token
 * comes with VerifyRegistrationMutation, so registering by itself doesn't hand the caller one.
 */
export type RegisterInput = {
  email: string;
  name?: string | null | undefined;
  password: string;
  referral?: string | null | undefined;
};

/**
 * The pair of type and id names the reported thing, which lets one payload serve several kinds of
 * content. The id is text, so a numeric id has to be converted first: 42 becomes "42".
 */
export type ReportCreateInput = {
  content_id: string;
  content_type: string;
};

/**
 * An empty object is valid and names no dashboard. The uuid in GetLastAnalysisQueryVariables is
 * optional in the same way, so ask for the result with the same choice that was made in the
 * request.
 */
export type RequestAnalysisInput = {
  dashboard_uuid?: string | null | undefined;
};

export type ResendByWebformTradeRepublicInput = {
  uuid: string;
};

/**
 * The same mutation serves several kinds of mail, and email_type chooses between them. It is an
 * enumeration, so an unknown kind fails to compile, unlike the free strings used for types
 * elsewhere.
 */
export type ResendEmailInput = {
  email: string;
  email_type: EmailType;
};

/**
 * Carries the new password along with signature, timestamp and user_id, and asks for no old
 * password. The user_id is text here but a number in VerifyChangedEmailInput, so code that reads
 * these values from a link has to convert for the one and not for the other.
 */
export type ResetPasswordInput = {
  password: string;
  signature: string;
  /**
   * A number, whereas timestamps of transactions and prices are strings. A value taken from a
   * query string therefore needs parsing: "1700" has to become 1700.
   */
  timestamp: number;
  user_id: string;
};

export type SendResetPasswordLinkInput = {
  email: string;
};

export type ShareAggregatedDashboardInput = {
  covered?: boolean | null | undefined;
  covered_author?: boolean | null | undefined;
};

/**
 * Has the same shape as ShareAggregatedDashboardInput. What was chosen can be seen again as
 * is_covered and is_covered_author on the shared dashboard.
 */
export type ShareDashboardInput = {
  covered?: boolean | null | undefined;
  covered_author?: boolean | null | undefined;
};

/** Each provider fills what it has. */
export type SocialLoginInput = {
  /**
   * No field is required, so the compiler accepts an empty object. The provider's name isn't part
   * of this payload; it goes beside it in SocialLoginMutationVariables.
   */
  access_token?: string | null | undefined;
  first_name?: string | null | undefined;
  id_token?: string | null | undefined;
  last_name?: string | null | undefined;
};

/**
 * Name and category are both needed to create an entry. Later calls find it by name alone, which
 * is why the name has to be kept exactly as sent.
 */
export type TooltipCreateInput = {
  category: string;
  name: string;
  viewed?: boolean | null | undefined;
};

export type TooltipUpdateInput = {
  viewed?: boolean | null | undefined;
};

/**
 * Wraps the rows because the check is made for a batch. The rows need four fields, so build them
 * from the import rows instead of passing those on unchanged: there units is a number.
 */
export type TransactionCheckDuplicatesInput = {
  transactions: Array<DuplicateTransactionInput>;
};

/**
 * Seven fields are required: dashboard, isin, price with its currency, timestamp, type and units.
 * The rest may be left out. Because transaction_type is a free string, a misspelt type gets past
 * the compiler.
 */
export type TransactionCreateInput = {
  /**
   * Amount and currency are optional separately, so the type accepts costs without a currency.
   * TransactionFragment returns both as non-null, which means an omitted amount still reads back
   * as a number.
   */
  costs?: number | null | undefined;
  costs_currency?: string | null | undefined;
  /** What one unit is worth now, for things without a market. */
  current_price?: number | null | undefined;
  /**
   * Belongs to current_price and is separate from price_currency, so the two prices may be in
   * different currencies. Neither current price field is part of TransactionFragment, so they
   * can't be read back through it.
   */
  current_price_currency?: string | null | undefined;
  /**
   * The numeric id, not the uuid that dashboard queries use. It can be set at creation only, since
   * TransactionUpdateInput has no such field.
   */
  dashboard: number;
  description?: string | null | undefined;
  destination?: TransactionDestinationInput | null | undefined;
  /**
   * Marks a price that isn't exactly known. It has its own flag next to the one for the time, so
   * either can be estimated without the other.
   */
  is_price_estimated?: boolean | null | undefined;
  is_timestamp_estimated?: boolean | null | undefined;
  isin: string;
  price: number;
  price_currency: string;
  security_name?: string | null | undefined;
  /**
   * Follows the same pattern as costs: an amount with a currency of its own. One transaction can
   * thus name separate currencies for price, costs, taxes and current price.
   */
  taxes?: number | null | undefined;
  taxes_currency?: string | null | undefined;
  timestamp: string;
  transaction_type: string;
  units: number;
};

/**
 * Both parts may be missing. Note that TransactionFragment reads back the address but not the
 * type, so an edit form filled from it has no type to send again.
 */
export type TransactionDestinationInput = {
  address?: string | null | undefined;
  type?: string | null | undefined;
};

/**
 * Has no dashboard for the whole batch; the number sits in each row. Three rows may therefore
 * carry the dashboards 7, 7 and 9 and still satisfy the type, so set it on every row.
 */
export type TransactionImportInput = {
  transactions: Array<TransactionCreateInput>;
};

/**
 * Offers the fields of TransactionCreateInput except dashboard, and makes them optional. An empty
 * object is valid. Moving a transaction to another dashboard can't be expressed with this payload.
 */
export type TransactionUpdateInput = {
  costs?: number | null | undefined;
  costs_currency?: string | null | undefined;
  current_price?: number | null | undefined;
  current_price_currency?: string | null | undefined;
  description?: string | null | undefined;
  destination?: TransactionDestinationInput | null | undefined;
  is_price_estimated?: boolean | null | undefined;
  is_timestamp_estimated?: boolean | null | undefined;
  isin?: string | null | undefined;
  price?: number | null | undefined;
  price_currency?: string | null | undefined;
  security_name?: string | null | undefined;
  taxes?: number | null | undefined;
  taxes_currency?: string | null | undefined;
  timestamp?: string | null | undefined;
  transaction_type?: string | null | undefined;
  units?: number | null | undefined;
};

/**
 * The reason may be left out, but DeleteUserMutationVariables requires the payload itself. Without
 * a reason, send an empty object.
 */
export type UserDeleteInput = {
  reason?: string | null | undefined;
};

/**
 * Shared by seven mutations in this module, which differ in the fields they read back and not in
 * what they accept. UpdateUserCurrencyMutation, for instance, would take a language as well but
 * returns the currency and the id.
 */
export type UserUpdateInput = {
  /** A code of two letters. */
  country?: string | null | undefined;
  currency?: string | null | undefined;
  first_name?: string | null | undefined;
  /**
   * One of the UserLanding values, and the field UserLandingQuery reads. The other preferences
   * nearby, such as currency and language, are free strings, so a wrong code there isn't caught
   * while compiling.
   */
  landing?: UserLanding | null | undefined;
  language?: string | null | undefined;
  last_name?: string | null | undefined;
  multi_accounts?: boolean | null | undefined;
  /**
   * Goes out and comes back as unknown in UpdateUserSettingsMutation. Callers own its structure,
   * so code that writes it and code that reads it have to be changed together.
   */
  settings?: unknown;
  tags?: Array<string> | null | undefined;
  /**
   * Separate from taxes_enabled, so a rate can be kept while taxes are switched off. Reading it
   * back can give null, which isn't the same as a rate of 0.
   */
  tax_rate?: number | null | undefined;
  taxes_enabled?: boolean | null | undefined;
};

/**
 * Carries no code, unlike the confirm inputs above. Progress is told by the status in
 * Validate2FaScalableMutation, so look at that and not just at whether the call returned.
 */
export type Validate2fAScalableInput = {
  uuid: string;
};

/**
 * Repeats the address beside the signed values, which VerifyRegistrationInput doesn't. The user_id
 * is a number here.
 */
export type VerifyChangedEmailInput = {
  email: string;
  signature: string;
  timestamp: number;
  user_id: number;
};

/** What the link in the mail carried. */
export type VerifyRegistrationInput = {
  signature: string;
  timestamp: number;
  /**
   * Text, although RegisterUserMutation returns the id as a number. Comparing the two with strict
   * equality fails even for the same user: "15" is not 15.
   */
  user_id: string;
};

export type ViewAndReadAllNotificationsInput = {
  viewed?: boolean | null | undefined;
};

/**
 * Key and secret are both required here, and both are plain strings next to each other. Swapping
 * them compiles, so pass them by name from clearly labelled inputs.
 */
export type CreateBinanceConnectionInput = {
  api_key: string;
  api_secret: string;
};

/**
 * The code may be missing, and so may the payload around it. RenewFlanksConnectionMutation uses
 * the same result field without sending variables at all.
 */
export type CreateFlanksConnectionInput = {
  code?: string | null | undefined;
};

/**
 * A connection, a dashboard and a slug can be named, none of them required. The answer is a link
 * that may be null, so it needs a check before it is opened.
 */
export type CreateFlanksWebformInput = {
  connection_id?: number | null | undefined;
  dashboard_uuid?: string | null | undefined;
  slug?: string | null | undefined;
};

/**
 * Flow is the one required field. The token that comes back is what Plaid Link is opened with;
 * Plaid Link then hands the client a public token, which goes on to CreatePlaidConnectionInput.
 */
export type CreateLinkTokenInput = {
  android_package_name?: string | null | undefined;
  connection_id?: number | null | undefined;
  flow: PlaidConnectionFlow;
  redirect_uri?: string | null | undefined;
  slug?: string | null | undefined;
};

/**
 * The public token is produced on the client by Plaid Link, so it isn't the token returned by
 * CreateLinkTokenMutation. Both are strings, and the compiler won't catch one used for the other.
 */
export type CreatePlaidConnectionInput = {
  connection_id?: number | null | undefined;
  public_token: string;
};

/**
 * Also names a dashboard by the text to call it, not by an id. CheckWalletAddressQuery can supply
 * the wallet type, but there it may be null while here it is required, so a null has to be settled
 * first.
 */
export type CreateWalletConnectionInput = {
  dashboard_name: string;
  wallet_address: string;
  wallet_type: WalletType;
};

/**
 * Limits the removal to one dashboard by its numeric id. DeleteDashboardsSecurityInput differs by
 * one letter and has no dashboard at all.
 */
export type DeleteDashboardSecurityInput = {
  dashboard_id: number;
  isin: string;
};

/**
 * Names an isin without a dashboard and is used by CleanUpAllTransactionsMutation. A variable of
 * type DeleteDashboardSecurityInput also fits this shape, and its dashboard_id would go unnoticed
 * by the compiler, so check which mutation a caller really wants.
 */
export type DeleteDashboardsSecurityInput = {
  isin: string;
};

/**
 * The activity is named by its code, a string, even though the answer also has a numeric id. Exact
 * copies the properties one by one and leaves their types and optional marks as they are.
 */
export type UpdateActivityByModeratorMutationVariables = Exact<{
  code: string;
  payload: ActivityUpdateInput;
}>;


/**
 * Media can be null, an empty list or a list whose entries have a null file. A caller that shows
 * pictures has to handle those cases apart from a null activity.
 */
export type UpdateActivityByModeratorMutation = { activity: { code: string, id: number, description: string | null, description_delta: unknown, media: Array<{ id: number, file: string | null }> | null } | null };

/**
 * The index signature with never says that the query takes no variables: an empty object fits,
 * while an object with a property such as id does not. The other queries without variables use the
 * same form.
 */
export type UserLandingQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Null can occur at two depths: me itself may be null, or me may be there with no landing chosen.
 * Optional chaining merges the two, so test me separately where the difference matters.
 */
export type UserLandingQuery = { me: { landing: UserLanding | null } | null };

export type GetUserEmailQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserEmailQuery = { me: { email: string } | null };

export type UpdaterUserMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


/**
 * Returns the id alone, so nothing that was changed is echoed. A screen that needs the new value
 * should use a sibling that selects it, such as UpdateUserLanguageMutation, or fetch again.
 */
export type UpdaterUserMutation = { updateUser: { id: number } | null };

export type LogoutQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Typed as a query, so it is sent through the client's query path and not its mutation path. A
 * null logout isn't the same as success being false; a check for success has to cover both.
 */
export type LogoutQuery = { logout: { success: boolean } | null };

export type ChangeEmailMutationVariables = Exact<{
  payload: ChangeEmailInput;
}>;


/**
 * The detail is a text that may be null even when changeEmail isn't. Take the presence of
 * changeEmail, not of the text, as the sign that an answer came.
 */
export type ChangeEmailMutation = { changeEmail: { detail: string | null } | null };

export type VerifyChangedEmailMutationVariables = Exact<{
  payload: VerifyChangedEmailInput;
}>;


export type VerifyChangedEmailMutation = { verifyChangedEmail: { detail: string | null } | null };

export type ChangePasswordMutationVariables = Exact<{
  payload: ChangePasswordInput;
}>;


/**
 * Same answer shape as the other account mails and password calls: a nullable detail in a nullable
 * root. A shared handler can read them, provided it is given the right root key for the call.
 */
export type ChangePasswordMutation = { changePassword: { detail: string | null } | null };

export type SendResetPasswordLinkMutationVariables = Exact<{
  payload: SendResetPasswordLinkInput;
}>;


export type SendResetPasswordLinkMutation = { sendResetPasswordLink: { detail: string | null } | null };

export type ResetPasswordMutationVariables = Exact<{
  payload: ResetPasswordInput;
}>;


/**
 * Returns a detail and no token, so signing in isn't part of this answer.
 * VerifyRegistrationMutation is the one of these account calls that adds a token.
 */
export type ResetPasswordMutation = { resetPassword: { detail: string | null } | null };

export type ResendEmailMutationVariables = Exact<{
  payload: ResendEmailInput;
}>;


export type ResendEmailMutation = { resendEmail: { detail: string | null } | null };

export type RegisterUserMutationVariables = Exact<{
  payload: RegisterInput;
}>;


/**
 * The id is a number, which has to be turned into text before it can serve as user_id in
 * VerifyRegistrationInput.
 */
export type RegisterUserMutation = { registerUser: { id: number } | null };

export type VerifyRegistrationMutationVariables = Exact<{
  payload: VerifyRegistrationInput;
}>;


/**
 * Once verifyRegistration is non-null the token is there for certain, while the detail beside it
 * may be null. Narrowing the root is enough before using the token.
 */
export type VerifyRegistrationMutation = { verifyRegistration: { detail: string | null, token: string } | null };

/**
 * The provider is a free string outside the payload, so the compiler doesn't tie it to the tokens
 * given. Keep the choice of provider and of token fields together in the caller.
 */
export type SocialLoginMutationVariables = Exact<{
  provider: string;
  payload: SocialLoginInput;
}>;


/**
 * One mutation covers first-time and returning users, and is_new_user tells them apart. The string
 * is called key here but token in VerifyRegistrationMutation, so code that handles both has to map
 * the names.
 */
export type SocialLoginMutation = { socialLogin: { key: string, is_new_user: boolean } | null };

export type GetSocialConnectionsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The key result is a name chosen by the operation. Mutations in this module use the same key for
 * a boolean and for a follower object, so it says nothing about the type; take that from the
 * operation at hand.
 */
export type GetSocialConnectionsQuery = { result: { count: number } | null };

/**
 * The id goes together with the connection type, and both are required. Keep the pair intact when
 * passing a connection around, since the id alone isn't enough for this query.
 */
export type GetAdapterConnectionQueryVariables = Exact<{
  id: number;
  connection_type: ConnectionType;
}>;


export type GetAdapterConnectionQuery = { connection: { id: number, type: ConnectionType, is_ready: boolean } | null };

export type GetPortfolioConnectionsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The extra part is a union told apart by __typename. Last update, manual update and last flow are
 * in all nine branches, but user_action_required is missing from the Binance, Coinbase and wallet
 * ones, so it can't be read before narrowing. Extra itself may be null as well, which is a
 * separate check from narrowing.
 */
export type GetPortfolioConnectionsQuery = { connections: Array<{ id: number, slug: string | null, type: ConnectionType, broker_name: string | null, is_ready: boolean, extra:
      | { __typename: 'BinanceAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'BitpandaAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'CoinbaseAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'FlanksAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'OpenbankingAdapterConnectionExtra', user_action_required: boolean | null, bic: string | null, bank_id: number | null, last_update: string | null, is_supported: boolean | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'PlaidAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'ScalableAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'TradeRepublicAdapterConnectionExtra', user_action_required: boolean | null, credentials_saved: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'WalletAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, wallet_address: string | null, last_flow: ConnectionFlow | null }
     | null }> | null };

/**
 * Here the number is called connection_id, while GetAdapterConnectionQueryVariables calls it id.
 * An object built for one therefore doesn't fit the other even though the values are the same.
 */
export type UpdateAdapterConnectionMutationVariables = Exact<{
  connection_id: number;
  connection_type: ConnectionType;
}>;


/**
 * The nine branches of extra look the same because nothing but the type is selected. Without
 * __typename they can't be narrowed by branch; compare the type value instead, and fetch the
 * details with GetPortfolioConnectionsQuery.
 */
export type UpdateAdapterConnectionMutation = { connection: { id: number, type: ConnectionType, broker_name: string | null, extra:
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
      | { type: ConnectionType }
     | null } | null };

export type DeleteAdapterConnectionMutationVariables = Exact<{
  connection_id: number;
  connection_type: ConnectionType;
  /**
   * Optional, and written in camel case beside two names in snake case. The spelling has to stay
   * as it is, since it is the key sent with the request. Leaving it out makes no statement about
   * the dashboard.
   */
  deleteDashboard?: boolean | null | undefined;
}>;


/**
 * Three outcomes are possible: true, false and null. A plain truth test puts false and null
 * together, so compare with false where a refusal has to be told from an absent answer.
 */
export type DeleteAdapterConnectionMutation = { deleteAdapterConnection: boolean | null };

export type CreateOpenbankingConnectionMutationVariables = Exact<{
  payload: OpenbankingConnectionCreateInput;
}>;


/**
 * Token and location may each be null, so both need a check before the user is sent on.
 * GetOpenbankingConnectionFormQuery accepts such a token to look up the form later.
 */
export type CreateOpenbankingConnectionMutation = { connection: { token: string | null, location: string | null } | null };

export type UpdateOpenbankingConnectionMutationVariables = Exact<{
  payload: OpenbankingConnectionUpdateInput;
}>;


/**
 * Has the same shape as the answer to creation, so one handler can take the user onward in both
 * cases. The key connection is the operation's own name for the field; other mutations use it for
 * quite different objects.
 */
export type UpdateOpenbankingConnectionMutation = { connection: { token: string | null, location: string | null } | null };

export type GetOpenbankingConnectionFormQueryVariables = Exact<{
  token?: string | null | undefined;
}>;


/**
 * A form may exist without a dashboard or connection, since both numbers can be null. Status is
 * free text and the response body is unknown, so narrow them before branching on their content.
 */
export type GetOpenbankingConnectionFormQuery = { form: { id: number, created: string | null, dashboard_id: number | null, connection_id: number | null, modified: string | null, token: string | null, form_id: string | null, status: string | null, service_response_code: number | null, service_response_body: unknown } | null };

export type GetOpenbankingBankAccountsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Has one row for an account, not for a connection, so don't use connection_id as a list key. The
 * names may be null and need a fallback, while the two numbers needed by BindDashboardMutation are
 * there in any row.
 */
export type GetOpenbankingBankAccountsQuery = { accounts: Array<{ account_id: number, account_name: string | null, connection_id: number, broker_name: string | null }> | null };

export type BindDashboardMutationVariables = Exact<{
  payload: ObConnectionBindToDashboardInput;
}>;


/**
 * Returns the connection's status and no ids, so the caller has to remember which account and
 * dashboard it bound.
 */
export type BindDashboardMutation = { connection: { connection_status: string | null } | null };

export type UpdaterUserMultiAccountsFieldMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


/**
 * Reads multi_accounts back as a plain boolean. Its variables accept the full UserUpdateInput, so
 * the name describes the selection and not a limit on what can be sent.
 */
export type UpdaterUserMultiAccountsFieldMutation = { updateUser: { multi_accounts: boolean, id: number } | null };

/**
 * The payload can be left out altogether, set to null or given as an empty object, and the type
 * accepts all three. Pick one way in the callers so that requests stay comparable.
 */
export type CreateFlanksWebformMutationVariables = Exact<{
  payload?: CreateFlanksWebformInput | null | undefined;
}>;


export type CreateFlanksWebformMutation = { createFlanksWebform: { link: string | null } | null };

export type CreateFlanksConnectionMutationVariables = Exact<{
  payload?: CreateFlanksConnectionInput | null | undefined;
}>;


export type CreateFlanksConnectionMutation = { createFlanksConnection: { slug: string | null } | null };

/**
 * Takes no variables, so it can't say which connection is meant. The answer has the same key and
 * shape as CreateFlanksConnectionMutation, which lets both share a handler.
 */
export type RenewFlanksConnectionMutationVariables = Exact<{ [key: string]: never; }>;


export type RenewFlanksConnectionMutation = { createFlanksConnection: { slug: string | null } | null };

export type CreateBinanceConnectionMutationVariables = Exact<{
  payload: CreateBinanceConnectionInput;
}>;


export type CreateBinanceConnectionMutation = { connection: { id: number } | null };

/**
 * Takes tokens, whereas the Binance variant takes a key and a secret. Both answer with the id of a
 * connection under the same key, so the step after creation can be common to them.
 */
export type CreateCoinbaseConnectionMutationVariables = Exact<{
  payload: ConnectionCreateInput;
}>;


export type CreateCoinbaseConnectionMutation = { connection: { id: number } | null };

export type CreateLinkTokenMutationVariables = Exact<{
  payload?: CreateLinkTokenInput | null | undefined;
}>;


export type CreateLinkTokenMutation = { createLinkToken: { token: string } | null };

export type CreatePlaidConnectionMutationVariables = Exact<{
  payload?: CreatePlaidConnectionInput | null | undefined;
}>;


/**
 * The id is certain but the dashboard number and the sync flag may be null. Don't open the
 * dashboard straight from this answer without checking that it is there.
 */
export type CreatePlaidConnectionMutation = { createPlaidConnection: { dashboard_id: number | null, id: number, is_synced: boolean | null } | null };

/**
 * Pages are picked by number here, while transactions and tooltips use an offset. With a limit of
 * 20, the third stretch of rows is page 3 if counting starts at 1, but offset 40 in those other
 * queries, so don't pass one as the other.
 */
export type GetPortfolioImportOptionsQueryVariables = Exact<{
  category?: PortfolioImportCategory | null | undefined;
  location?: string | null | undefined;
  search?: string | null | undefined;
  type?: PortfolioImportType | null | undefined;
  limit?: number | null | undefined;
  page?: number | null | undefined;
}>;


/**
 * The features form a union without __typename. Three branches hold no more than a type, so test
 * for a property, such as whether bics is in the feature, before reading it. The value of type
 * alone doesn't narrow, because it has the same declared type in the branches.
 */
export type GetPortfolioImportOptionsQuery = { options: Array<{ name: string, slug: string, category: OptionCategory | null, features: Array<
      | { recommended: boolean | null, type: FeatureType }
      | { type: FeatureType }
      | { type: FeatureType }
      | { type: FeatureType }
      | { is_supported: boolean | null, recommended: boolean | null, location: string | null, type: FeatureType, bics: Array<{ id: number, bic: string }> | null }
      | { recommended: boolean | null, type: FeatureType }
      | { recommended: boolean | null, type: FeatureType }
    > }> | null };

/**
 * Needs the slug from a row of GetPortfolioImportOptionsQuery. Location and type can be repeated
 * here, so pass on the same filter if the details are to match the list.
 */
export type GetPortfolioImportOptionQueryVariables = Exact<{
  location?: string | null | undefined;
  slug: string;
  type?: PortfolioImportType | null | undefined;
}>;


/**
 * Adds an overview to the four feature branches that have recommended; the list query leaves it
 * out. The overview, its access part, the transactions and the updates can each be null on their
 * own, so a read such as overview.access.transactions.count needs a guard at each step.
 */
export type GetPortfolioImportOptionQuery = { option: { name: string, slug: string, category: OptionCategory | null, features: Array<
      | { recommended: boolean | null, type: FeatureType, overview: { access: { balance: boolean | null, transactions: { count: number | null, period: OverviewPeriod | null } | null } | null, updates: { count: number | null, period: OverviewPeriod | null } | null } | null }
      | { type: FeatureType }
      | { type: FeatureType }
      | { type: FeatureType }
      | { is_supported: boolean | null, recommended: boolean | null, location: string | null, type: FeatureType, bics: Array<{ id: number, bic: string }> | null, overview: { access: { balance: boolean | null, transactions: { count: number | null, period: OverviewPeriod | null } | null } | null, updates: { count: number | null, period: OverviewPeriod | null } | null } | null }
      | { recommended: boolean | null, type: FeatureType, overview: { access: { balance: boolean | null, transactions: { count: number | null, period: OverviewPeriod | null } | null } | null, updates: { count: number | null, period: OverviewPeriod | null } | null } | null }
      | { recommended: boolean | null, type: FeatureType, overview: { access: { balance: boolean | null, transactions: { count: number | null, period: OverviewPeriod | null } | null } | null, updates: { count: number | null, period: OverviewPeriod | null } | null } | null }
    > } | null };

export type ParseBrokerStatementMutationVariables = Exact<{
  /**
   * Declared as a string, so a browser File object doesn't compile here. The conversion has to
   * happen before the call.
   */
  file: string;
}>;


/**
 * The status is the one value that is sure to be there, so branch on it first. Activities are
 * unknown and have to be validated before they become import rows, and the error message may be
 * null whatever the status.
 */
export type ParseBrokerStatementMutation = { parseBrokerStatement: { activities: unknown, errorMessage: string | null, status: ParseTransactionsStatus } | null };

export type CheckDuplicatesTransactionsQueryVariables = Exact<{
  payload: TransactionCheckDuplicatesInput;
}>;


/**
 * Returns matching rows without an id or a position in the batch. To mark rows, the caller
 * compares isin, units, type and timestamp as text: units of 10 have to be "10", since a number
 * doesn't equal a string.
 */
export type CheckDuplicatesTransactionsQuery = { result: { duplicates: Array<{ isin: string, units: string, transaction_type: string, timestamp: string }> } | null };

export type ImportTransactionsMutationVariables = Exact<{
  payload: TransactionImportInput;
}>;


/**
 * Returns the ids of transactions and nothing that ties them to the rows sent. Fetch the dashboard
 * again when more than the number of entries is needed.
 */
export type ImportTransactionsMutation = { importTransactions: Array<{ id: number }> | null };

export type CheckWalletAddressQueryVariables = Exact<{
  walletAddress: string;
}>;


/**
 * Either the address object or its wallet type can be null. Both cases leave the caller without a
 * type for CreateWalletConnectionInput, so treat them alike before creating the connection.
 */
export type CheckWalletAddressQuery = { address: { wallet_type: WalletType | null } | null };

export type CreateWalletConnectionMutationVariables = Exact<{
  payload?: CreateWalletConnectionInput | null | undefined;
}>;


export type CreateWalletConnectionMutation = { connection: { id: number } | null };

export type LoginTradeRepublicMutationVariables = Exact<{
  payload?: LoginTradeRepublicInput | null | undefined;
}>;


/**
 * The error code can't be null, so its presence doesn't mean that the login failed; compare its
 * value. The countdown is in seconds and may be null, so a timer needs a case for that.
 */
export type LoginTradeRepublicMutation = { loginTradeRepublic: { errorCode: TradeRepublicErrorCode, countdownInSeconds: number | null } | null };

export type Confirm2faTradeRepublicMutationVariables = Exact<{
  payload?: Confirm2FaTradeRepublicInput | null | undefined;
}>;


/**
 * The connection may be null beside the error code, so check the code first and the connection
 * second. Even a connection that is there may have no dashboard number yet.
 */
export type Confirm2faTradeRepublicMutation = { confirm2FATradeRepublic: { errorCode: TradeRepublicErrorCode, connection: { id: number, is_synced: boolean | null, dashboard_id: number | null, credentials_saved: boolean | null } | null } | null };

/**
 * Names neither a login nor a connection. Resend2FaByWebformTradeRepublicMutationVariables has a
 * payload with a uuid for the webform flow, so the two calls aren't interchangeable.
 */
export type Resend2FaTradeRepublicMutationVariables = Exact<{ [key: string]: never; }>;


export type Resend2FaTradeRepublicMutation = { resend2FATradeRepublic: { errorCode: TradeRepublicErrorCode, countdownInSeconds: number | null } | null };

export type LoginByConnectionTradeRepublicMutationVariables = Exact<{
  payload?: LoginByConnectionTradeRepublicInput | null | undefined;
}>;


/**
 * Has the same fields as the answer to a full login, so the screen that waits for a code can serve
 * both. The root key differs and has to be picked by the caller.
 */
export type LoginByConnectionTradeRepublicMutation = { loginByConnectionTradeRepublic: { errorCode: TradeRepublicErrorCode, countdownInSeconds: number | null } | null };

export type LoginBitpandaMutationVariables = Exact<{
  payload: LoginBitpandaInput;
}>;


/**
 * Answers with the connection straight away and has no error code field. Besides the sync state,
 * check user_action_required; like the dashboard number it may be null.
 */
export type LoginBitpandaMutation = { loginBitpanda: { dashboard_id: number | null, id: number, is_synced: boolean | null, last_update: string | null, user_action_required: boolean | null } | null };

export type LoginScalableMutationVariables = Exact<{
  payload: LoginScalableInput;
}>;


/**
 * The same four fields as LoginByConnectionScalableMutation. They include user_action_required, so
 * a returned connection doesn't by itself mean that the login is finished.
 */
export type LoginScalableMutation = { loginScalable: { id: number, is_synced: boolean | null, dashboard_id: number | null, user_action_required: boolean | null } | null };

export type LoginByConnectionScalableMutationVariables = Exact<{
  payload: LoginByConnectionScalableInput;
}>;


export type LoginByConnectionScalableMutation = { loginByConnectionScalable: { id: number, is_synced: boolean | null, dashboard_id: number | null, user_action_required: boolean | null } | null };

export type Validate2FaScalableMutationVariables = Exact<{
  payload: Validate2fAScalableInput;
}>;


/**
 * Status is certain, the connection is not. Read the status to decide what to do next, and take
 * the ids from the connection once it is non-null.
 */
export type Validate2FaScalableMutation = { validate2FAScalable: { status: TwoFaStatus, connection: { user_action_required: boolean | null, is_synced: boolean | null, last_update: string | null, id: number, dashboard_id: number | null } | null } | null };

export type LoginByWebformTradeRepublicMutationVariables = Exact<{
  payload?: LoginByWebformTradeRepublicInput | null | undefined;
}>;


/**
 * Matches the answer of the login without a webform, apart from the root key. The difference
 * between the flows lies in the payload, which carries a uuid.
 */
export type LoginByWebformTradeRepublicMutation = { loginByWebformTradeRepublic: { errorCode: TradeRepublicErrorCode, countdownInSeconds: number | null } | null };

export type Confirm2FaByWebformTradeRepublicMutationVariables = Exact<{
  payload?: ConfirmByWebform2FaTradeRepublicInput | null | undefined;
}>;


/**
 * Gives the same connection fields as Confirm2faTradeRepublicMutation. A change to how one answer
 * is handled is likely to be wanted for the other as well.
 */
export type Confirm2FaByWebformTradeRepublicMutation = { confirm2FAByWebformTradeRepublic: { errorCode: TradeRepublicErrorCode, connection: { id: number, is_synced: boolean | null, dashboard_id: number | null, credentials_saved: boolean | null } | null } | null };

export type Resend2FaByWebformTradeRepublicMutationVariables = Exact<{
  payload?: ResendByWebformTradeRepublicInput | null | undefined;
}>;


export type Resend2FaByWebformTradeRepublicMutation = { resend2FAByWebformTradeRepublic: { errorCode: TradeRepublicErrorCode, countdownInSeconds: number | null } | null };

/**
 * Combines the webform's uuid with a login that sends no phone or pin. Don't confuse it with
 * LoginByWebformTradeRepublicMutationVariables, whose payload includes them.
 */
export type LoginByConnectionWebformTradeRepublicMutationVariables = Exact<{
  payload?: LoginByWebformConnectionTradeRepublicInput | null | undefined;
}>;


export type LoginByConnectionWebformTradeRepublicMutation = { loginByConnectionWebformTradeRepublic: { errorCode: TradeRepublicErrorCode, countdownInSeconds: number | null } | null };

/**
 * The type is called connectionType here, while other operations write connection_type. Keys
 * aren't matched loosely, so copying the variables from one call to another needs a rename.
 */
export type GetAdapterWebFormQueryVariables = Exact<{
  uuid: string;
  connectionType: ConnectionType;
}>;


/**
 * Gives the state of the form along with what it was created for. The type comes as
 * integration_type and, like the flow and the status, may be null, although CreateWebformInput
 * demands type and flow.
 */
export type GetAdapterWebFormQuery = { getAdapterWebform: { connection_id: number | null, dashboard_id: number | null, dashboard_uuid: string | null, flow_type: ConnectionFlow | null, integration_type: ConnectionType | null, status: WebformStatus | null } | null };

export type CreateAdapterWebFormMutationVariables = Exact<{
  payload: CreateWebformInput;
}>;


/**
 * The uuid is sure to be there while the url may be null. The uuid is therefore the value to keep
 * for GetAdapterWebFormQuery, and the url needs a check before it is opened.
 */
export type CreateAdapterWebFormMutation = { createAdapterWebform: { url: string | null, uuid: string } | null };

export type GetDividendYieldsQueryVariables = Exact<{
  query?: DividendYieldQuery | null | undefined;
}>;


/**
 * Next and previous are texts that are null where there is no such page. The count stands next to
 * the results and isn't their length by definition, so don't use one for the other when a limit
 * was sent.
 */
export type GetDividendYieldsQuery = { yields: { count: number, next: string | null, previous: string | null, results: Array<{ amount: number, date: string, id: string, isin: string, status: string | null, type: DividendYieldType }> } | null };

export type AdCampaignFragment = { id: number, campaign_name: string, advertiser_name: string, target_link: string, activity_id: number | null, link_preview: string | null, link_description: string | null };

/**
 * Session and page are required. The page is an enumeration, but instrument_category is a free
 * string, so an InstrumentCategoryEnum name isn't checked here.
 */
export type GetAdBannersQueryVariables = Exact<{
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  session: string;
  page: AdBannerPage;
  instrument_category?: string | null | undefined;
  instrument_symbol?: string | null | undefined;
}>;


/**
 * A banner may come without an activity, and an activity without a profile. For the picture there
 * are two sources, the nested small avatar and the list of thumbnails with sizes, and both may be
 * null, so a fallback is needed in the end.
 */
export type GetAdBannersQuery = { banners: { results: Array<{ advertiser_name: string, campaign_name: string, id: number, target_link: string, activity: { code: string, activity_type: string, description: string | null, description_delta: unknown, profile: { username: string, id: number, user_id: number, thumbnail: { avatar: { small: { height: number, url: string, width: number } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null } | null }> | null } | null } | null }> } | null };

export type AnalyticsEventTrackMutationVariables = Exact<{
  payload?: AnalyticsEventInput | null | undefined;
}>;


export type AnalyticsEventTrackMutation = { analyticsEventTrack: boolean | null };

export type TagCounterFragment = { activities: number, profiles: number, total: number };

/**
 * Repeats the fields of TagCounterFragment inside counter, which may be null. Treat that as no
 * figures and not as zero.
 */
export type TagFragment = { name: string, counter: { activities: number, profiles: number, total: number } | null };

export type BlockedTagFragment = { name: string };

export type IsTagBlockedQueryVariables = Exact<{
  name: string;
}>;


export type IsTagBlockedQuery = { blocked: boolean | null };

export type DetectBlockedTagsQueryVariables = Exact<{
  /**
   * A GraphQL list input also accepts a single value, which is read as a list of one: "etf" means
   * the same as ["etf"]. That is why a string is allowed here. The same form recurs in other list
   * variables.
   */
  tags: Array<string | null | undefined> | string;
}>;


/**
 * Gives back names and no verdict per tag. To sort a list of three tags, the caller looks up each
 * in results and treats those not found as not reported blocked.
 */
export type DetectBlockedTagsQuery = { blocked: { results: Array<{ name: string }> } | null };

export type GetUserPortfolioCountQueryVariables = Exact<{
  username: string;
}>;


/**
 * Holds no ready figure; the count has to be taken from the positions. Units are included so that
 * the caller can decide which positions to count, and is_sample tells a sample dashboard from a
 * real one.
 */
export type GetUserPortfolioCountQuery = { profile: { aggregatedDashboard: { is_sample: boolean, positions: Array<{ isin: string, units: number }> } | null } | null };

export type UpdateNotificationMutationVariables = Exact<{
  id: number;
  payload: NotificationUpdateInput;
}>;


export type UpdateNotificationMutation = { updateNotification: { id: number, read: boolean } | null };

export type GetHasUnviewedNotificationsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Two separate counts feed one indicator, and either may be null. With 0 notifications and 2
 * followers there is still something to show, so testing the first alone isn't enough.
 */
export type GetHasUnviewedNotificationsQuery = { notifications: { count: number } | null, followers: { count: number } | null };

export type ViewAndReadAllNotificationsMutationVariables = Exact<{
  payload: ViewAndReadAllNotificationsInput;
}>;


export type ViewAndReadAllNotificationsMutation = { viewAndReadAllNotifications: boolean | null };

export type GetTransactionForNotificationQueryVariables = Exact<{
  id: number;
}>;


/**
 * The transaction and its instrument can be null independently. A notification therefore needs a
 * text that works without instrument data, and a missing logo is a further case.
 */
export type GetTransactionForNotificationQuery = { transaction: { id: number, transaction_type: string, instrument: { symbol: string, logo: string | null, logo_dark: string | null, short_name: string } | null } | null };

export type GetOnboardingQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOnboardingQuery = { onboarding: { status: string | null } | null };

export type GetInstrumentMetaQueryVariables = Exact<{
  symbol: string;
}>;


/**
 * The symbol is certain while the ticker may be null, so use the symbol for links and the ticker
 * for display with a fallback.
 */
export type GetInstrumentMetaQuery = { meta: { name: string, short_name: string, category: InstrumentCategoryEnum, ticker: string | null, symbol: string } | null };

export type GetProfileMetaQueryVariables = Exact<{
  username: string;
}>;


export type GetProfileMetaQuery = { profile: { description: string | null, first_name: string, username: string } | null };

/**
 * Period and currency are free strings, so wrong values compile. Keep them together with the isin
 * when storing a result, since the points themselves don't repeat any of the three.
 */
export type InstrumentTimeseriesQueryVariables = Exact<{
  isin: string;
  period: string;
  currency: string;
}>;


export type InstrumentTimeseriesQuery = { timeseries: Array<{ timestamp: string, value: number }> | null };

export type CreateReferralLinkMutationVariables = Exact<{
  url: string;
}>;


/**
 * The operation names its result data. GraphQL responses already wrap everything in a field of
 * that name, so the address in the raw response is at data.data.url.
 */
export type CreateReferralLinkMutation = { data: { url: string } | null };

export type DecodeReferralLinkMutationVariables = Exact<{
  url: string;
}>;


/**
 * Takes an address and returns an address, both plain strings. Unlike the creating mutation it
 * keeps the root name decodeReferralLink.
 */
export type DecodeReferralLinkMutation = { decodeReferralLink: { url: string } | null };

export type GetReferralQueryVariables = Exact<{ [key: string]: never; }>;


export type GetReferralQuery = { referrals: { accepted_invites: number } | null };

/**
 * Has one dividends figure for the whole dashboard and none per position. The positions serve to
 * show instruments, whose two logos may each be null.
 */
export type DashboardForOgDashboardDividendsFragment = { dividends: number, positions: Array<{ isin: string, instrument: { symbol: string, category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null } }> };

/**
 * The code is that of a shared dashboard, not its uuid. The same variables serve the query for a
 * single shared dashboard, so the compiler won't tell if a code is sent to the wrong one.
 */
export type GetSharedAggregatedDashboardForOgDashboardDividendsQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetSharedAggregatedDashboardForOgDashboardDividendsQuery = { dashboard: { dividends: number, positions: Array<{ isin: string, instrument: { symbol: string, category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null } }> } | null };

export type GetSharedDashboardForOgDashboardDividendsQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetSharedDashboardForOgDashboardDividendsQuery = { dashboard: { dividends: number, positions: Array<{ isin: string, instrument: { symbol: string, category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null } }> } | null };

/**
 * Nothing marks the best position, so the consumer has to choose it from the figures. Quote and
 * last value may both be null, and such a position needs a rule of its own before it is compared.
 */
export type BestAssetCardDashboardFragment = { positions: Array<{ units: number, unrealized_gain_purchase_price: number, security_name: string, lastValue: { value: number } | null, quote: { value: number } | null, instrument: { name: string, short_name: string, logo: string | null, logo_dark: string | null, category: InstrumentCategoryEnum, symbol: string } }> };

export type GetBestAssetCardAggregatedDashboardQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


/**
 * Has exactly the shape of the fragment, as does the query for a single dashboard. One card
 * component can take either result.
 */
export type GetBestAssetCardAggregatedDashboardQuery = { dashboard: { positions: Array<{ units: number, unrealized_gain_purchase_price: number, security_name: string, lastValue: { value: number } | null, quote: { value: number } | null, instrument: { name: string, short_name: string, logo: string | null, logo_dark: string | null, category: InstrumentCategoryEnum, symbol: string } }> } | null };

export type GetBestAssetCardDashboardQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetBestAssetCardDashboardQuery = { dashboard: { positions: Array<{ units: number, unrealized_gain_purchase_price: number, security_name: string, lastValue: { value: number } | null, quote: { value: number } | null, instrument: { name: string, short_name: string, logo: string | null, logo_dark: string | null, category: InstrumentCategoryEnum, symbol: string } }> } | null };

/**
 * Contains no total, just the units and two possible values per position. The sum is left to the
 * consumer, who also decides what to do with a position where quote and last value are both null.
 */
export type DashboardForTotalValueFragment = { positions: Array<{ units: number, lastValue: { value: number } | null, quote: { value: number } | null }> };

export type GetAggregatedDashboardForTotalValueQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetAggregatedDashboardForTotalValueQuery = { dashboard: { positions: Array<{ units: number, lastValue: { value: number } | null, quote: { value: number } | null }> } | null };

export type GetDashboardForTotalValueQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetDashboardForTotalValueQuery = { dashboard: { positions: Array<{ units: number, lastValue: { value: number } | null, quote: { value: number } | null }> } | null };

/**
 * Lists instruments without amounts or units, so a ranking can't be worked out from this result.
 * The consumer has to get the order from elsewhere or rely on the order received.
 */
export type DividendTopListCardDashboardFragment = { positions: Array<{ instrument: { name: string, short_name: string, logo: string | null, logo_dark: string | null, category: InstrumentCategoryEnum, symbol: string } }> };

export type GetDividendTopListCardAggregatedDashboardQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetDividendTopListCardAggregatedDashboardQuery = { dashboard: { positions: Array<{ instrument: { name: string, short_name: string, logo: string | null, logo_dark: string | null, category: InstrumentCategoryEnum, symbol: string } }> } | null };

export type GetDividendTopListCardDashboardQueryVariables = Exact<{
  code: string;
  currency: string;
}>;


export type GetDividendTopListCardDashboardQuery = { dashboard: { positions: Array<{ instrument: { name: string, short_name: string, logo: string | null, logo_dark: string | null, category: InstrumentCategoryEnum, symbol: string } }> } | null };

export type CreateShortLinkMutationVariables = Exact<{
  url: string;
}>;


/**
 * Shares the key data and the shape with CreateReferralLinkMutation, so the results look alike to
 * the compiler. The operation called is what makes the difference.
 */
export type CreateShortLinkMutation = { data: { url: string } | null };

export type TooltipFragment = { name: string, viewed: boolean, category: string };

export type GetTooltipQueryVariables = Exact<{
  name: string;
}>;


/**
 * A null getTooltip has to be told from a tooltip with viewed set to false. Reading viewed through
 * optional chaining gives undefined in the first case and false in the second.
 */
export type GetTooltipQuery = { getTooltip: { name: string, viewed: boolean, category: string } | null };

/**
 * Everything here is optional, with single and list forms for both name and category. A lone
 * string is also valid for the list forms, so passing one name through names compiles.
 */
export type GetTooltipsQueryVariables = Exact<{
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  name?: string | null | undefined;
  names?: Array<string | null | undefined> | string | null | undefined;
  viewed?: boolean | null | undefined;
  category?: string | null | undefined;
  categories?: Array<string | null | undefined> | string | null | undefined;
}>;


export type GetTooltipsQuery = { getTooltips: { count: number, results: Array<{ name: string, viewed: boolean, category: string }> } | null };

export type CreateTooltipMutationVariables = Exact<{
  payload: TooltipCreateInput;
}>;


export type CreateTooltipMutation = { createTooltip: { name: string, viewed: boolean, category: string } | null };

/**
 * Finds the tooltip by name, which can't be changed by the payload. The category can't be changed
 * either; the payload offers viewed alone.
 */
export type UpdateTooltipMutationVariables = Exact<{
  name: string;
  payload: TooltipUpdateInput;
}>;


export type UpdateTooltipMutation = { updateTooltip: { name: string, viewed: boolean, category: string } | null };

/**
 * Symbols are required even when dashboards are what is to be compared, so send an empty list in
 * that case. Dashboards are named by uuid, and includeAggregated is a separate switch.
 */
export type GetBenchmarkQueryVariables = Exact<{
  symbols: Array<string | null | undefined> | string;
  currency: string;
  uuids?: Array<string | null | undefined> | string | null | undefined;
  includeAggregated?: boolean | null | undefined;
}>;


/**
 * Rows are grouped by timestamp, with the values untyped. Nothing here promises that a given
 * series has a value in a given row, so check before drawing a line.
 */
export type GetBenchmarkQuery = { benchmark: Array<{ timestamp: string, values: unknown }> | null };

/**
 * Pay date, amount and currency are certain, while id, ex date and yield may be null. Sort by the
 * pay date, and don't use the id as a list key without a fallback.
 */
export type BaseDividendFragment = { amount: number, currency: string, id: string | null, pay_date: string, ex_date: string | null, isin: string, dividend_type: DividendType, yield_amount: number | null };

export type BaseHoldingFragment = { name: string | null, value: number | null };

export type GetInstrumentDetailsQueryVariables = Exact<{
  symbol: string;
  lang: string;
  currency: string;
  useFallback?: boolean | null | undefined;
  /**
   * A single type or a list is accepted, and it may be left out. The dashboard dividend queries
   * make the same variable required.
   */
  dividend_type?: Array<DividendType> | DividendType | null | undefined;
}>;


/**
 * Fundamentals come in several shapes without __typename, so narrow by a field: circulating_supply
 * occurs in just one branch. Dividends exist in three of them. The empty record stands for an
 * instrument of a type from which no fields were selected, and null is a further case. Market
 * value is market_cap in one branch and market_capitalization in another.
 */
export type GetInstrumentDetailsQuery = { details: { dividend_frequency: DividendFrequency | null, tags: unknown, category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, performance: { currency: string | null, periods: unknown } | null, fundamentals:
      | { description: string | null, isin: string | null, name: string | null, country: string | null, coupon_rate: number | null, last_coupon: string | null, base_currency: string | null, region: string | null, duration: number | null, issuer: string | null, issue_date: string | null, maturity: string | null, wkn: string | null }
      | { circulating_supply: number | null, description: string | null, dominance: number | null, market_cap: number | null, market_cap_currency: string | null, max_supply: number | null, rank: number | null }
      | { asset_class: string | null, currency: string | null, description: string | null, fund_size: number | null, is_distributing: boolean | null, kiid_ongoing_charge: number | null, region: string | null, replication_method: string | null, invest_countries: Array<{ name: string | null, value: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null, dividends: Array<{ amount: number, currency: string, id: string | null, pay_date: string, ex_date: string | null, isin: string, dividend_type: DividendType, yield_amount: number | null }> | null, holdings: Array<{ name: string | null, value: number | null }> | null }
      | { country: string | null, total_holdings: number | null, holdings: Array<{ name: string | null, value: number | null }> | null }
      | { description: string | null, issuer: string | null, invest_countries: Array<{ name: string | null, value: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null, holdings: Array<{ name: string | null, value: number | null }> | null, dividends: Array<{ amount: number, currency: string, id: string | null, pay_date: string, ex_date: string | null, isin: string, dividend_type: DividendType, yield_amount: number | null }> | null }
      | { asset_class: string | null, beta: number | null, buy: number | null, currency: string | null, description: string | null, ebitda: number | null, free_float: number | null, hold: number | null, industry: string | null, market_capitalization: number | null, number_employees: number | null, region: string | null, sector: string | null, sell: number | null, shares_outstanding: number | null, strong_buy: number | null, strong_sell: number | null, target_price: number | null, price_earnings_ratio: number | null, earnings_per_share: number | null, dividend_yield_ttm: number | null, revenue: number | null, free_cashflow: number | null, dividends: Array<{ amount: number, currency: string, id: string | null, pay_date: string, ex_date: string | null, isin: string, dividend_type: DividendType, yield_amount: number | null }> | null, holdings: Array<{ name: string | null, value: number | null }> | null }
      | Record<PropertyKey, never>
     | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } | null };

export type TimeSeriesQueryVariables = Exact<{
  isin: string;
  period: string;
  currency: string;
}>;


/**
 * Three independent parts, each of which may be null. A chart can be drawn without the instrument
 * or the end-of-day value, so don't make one check decide for the whole.
 */
export type TimeSeriesQuery = { eod: { timestamp: string | null, value: number } | null, instrument: { category: InstrumentCategoryEnum, symbol: string } | null, timeseries: Array<{ timestamp: string, value: number }> | null };

export type RatingUpMutationVariables = Exact<{
  symbol?: string | null | undefined;
}>;


export type RatingUpMutation = { ratingUp: boolean | null };

/**
 * The common minimum for showing an instrument. Logo, dark logo and ticker may be null, while both
 * names and the symbol are there.
 */
export type BaseInstrumentFragment = { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null };

/**
 * Each value has its own currency, which may be null, next to the instrument's own currency, which
 * may not. Check noIntradayData before treating lastValue as a price from within the day.
 */
export type InstrumentValuesFragment = { currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null };

/**
 * Joins the fields of BaseInstrumentFragment and InstrumentValuesFragment. A component written for
 * either of them accepts this type too.
 */
export type InstrumentWithEodFragment = { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null };

/**
 * Holds bare numbers without currency or time. The currency has to be remembered from the
 * variables of the query that asked for them.
 */
export type InstrumentPricesFragment = { eodValue: { value: number } | null, lastValue: { value: number } | null };

export type GetInstrumentQueryVariables = Exact<{
  symbol: string;
}>;


/**
 * The notified flag may be null as well as false. The mutations that create and delete a
 * notification don't return it, so update it locally or fetch again after calling them.
 */
export type GetInstrumentQuery = { getInstrument: { notified: boolean | null, symbol: string } | null };

export type CreateNotificationInstrumentMutationVariables = Exact<{
  symbol: string;
}>;


export type CreateNotificationInstrumentMutation = { createNotificationInstrument: { symbol: string } | null };

export type DeleteNotificationInstrumentMutationVariables = Exact<{
  symbol: string;
}>;


export type DeleteNotificationInstrumentMutation = { deleteNotificationInstrument: boolean | null };

export type MostTradedScoreWithEodFragment = { isin: string, score: number | null, rank: number | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } | null };

export type GetCommunityTopQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The three lists are there whenever communityTop is, though they may be empty. An entry can have
 * a null instrument, so filter before drawing; otherwise reading its symbol fails.
 */
export type GetCommunityTopQuery = { communityTop: { stock: Array<{ instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }>, etf: Array<{ instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }>, crypto: Array<{ instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }> } | null };

/**
 * Category and type are free strings here, whereas GetMostSearchedQueryVariables takes the
 * category as an enumeration. A wrong word gets past the compiler.
 */
export type GetMostTradedListWithEodQueryVariables = Exact<{
  category: string;
  type: string;
  period?: string | null | undefined;
  offset?: number | null | undefined;
  limit?: number | null | undefined;
  currency: string;
}>;


/**
 * Score, rank and instrument may each be null, so neither sort blindly by rank nor assume a name.
 * The isin is certain and makes a usable key.
 */
export type GetMostTradedListWithEodQuery = { mostTradedList: Array<{ isin: string, score: number | null, rank: number | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } | null }> | null };

/**
 * Six sections that can each be null, so an analysis may be partly filled. Recommendations are a
 * plain list without a score, unlike the other five; an average over sections has to leave them
 * out. The distribution is untyped and needs narrowing.
 */
export type PortfolioAnalysisFragment = { allocation: { score: number, sectors: Array<{ name: string, value: number }>, countries: Array<{ code: string, value: number }>, currencies: Array<{ code: string, value: number }>, assets: Array<{ name: string, value: number }> } | null, risk: { score: number, instruments_category: Array<{ name: string, count: number }> } | null, fees: { score: number, fee_amount: number } | null, macro_economic_factors: { score: number, categories: Array<{ category: string, explanation: string }> } | null, recommendations: Array<{ category: string, recommendation: string }> | null, overview: { score: number, normal_distribution: unknown } | null };

export type GetAnalysisInfoQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Gives no remaining number, so it has to be worked out: with a total of 5 and 2 used, 3 are left.
 * A null info is different from a total of 0.
 */
export type GetAnalysisInfoQuery = { info: { total: number, used: number } | null };

export type GetLastAnalysisQueryVariables = Exact<{
  uuid?: string | null | undefined;
}>;


/**
 * The word analysis occurs at two levels. The outer one holds the date and status, the inner one
 * the sections, and the inner may be null while the outer is there. Check the status to see why
 * before treating it as an empty analysis.
 */
export type GetLastAnalysisQuery = { analysis: { created_at: string, status: PortfolioAnalysisStatus, analysis: { allocation: { score: number, sectors: Array<{ name: string, value: number }>, countries: Array<{ code: string, value: number }>, currencies: Array<{ code: string, value: number }>, assets: Array<{ name: string, value: number }> } | null, risk: { score: number, instruments_category: Array<{ name: string, count: number }> } | null, fees: { score: number, fee_amount: number } | null, macro_economic_factors: { score: number, categories: Array<{ category: string, explanation: string }> } | null, recommendations: Array<{ category: string, recommendation: string }> | null, overview: { score: number, normal_distribution: unknown } | null } | null } | null };

export type GetHasAnalysisQueryVariables = Exact<{
  uuid?: string | null | undefined;
}>;


/**
 * The outer part of GetLastAnalysisQuery without the sections. It suits a check on the status,
 * since the large content isn't fetched.
 */
export type GetHasAnalysisQuery = { analysis: { created_at: string, status: PortfolioAnalysisStatus } | null };

export type CreateAnalysisMutationVariables = Exact<{
  payload?: RequestAnalysisInput | null | undefined;
}>;


/**
 * Returns the date and status, not the findings. Those are fetched by GetLastAnalysisQuery, so the
 * caller has to ask again once the status allows it.
 */
export type CreateAnalysisMutation = { createAnalysis: { created_at: string, status: PortfolioAnalysisStatus } | null };

/**
 * A position has its own quote and lastValue besides the instrument's eodValue and lastValue. The
 * same name lastValue thus occurs at two levels, and only the instrument's has a currency. Closed
 * may be null while opened may not. The fundamentals branches are a smaller selection than in
 * GetInstrumentDetailsQuery, so the two unions can't be exchanged.
 */
export type BaseDashboardFragment = { is_covered: boolean, is_covered_author: boolean, capital_invested: number, max_unrealized_purchase_price: number, dividends_received: number, interests_received: number, positions: Array<{ opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
        | { base_currency: string | null, country: string | null, region: string | null }
        | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
        | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
        | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
        | Record<PropertyKey, never>
       | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> };

/**
 * Adds taxes, costs, the view count and the sample flag to BaseDashboardFragment, so code written
 * for the base accepts it. The reverse doesn't compile.
 */
export type FullDashboardFragment = { is_sample: boolean, taxes: number, costs: number, count_views: number, is_covered: boolean, is_covered_author: boolean, capital_invested: number, max_unrealized_purchase_price: number, dividends_received: number, interests_received: number, positions: Array<{ opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
        | { base_currency: string | null, country: string | null, region: string | null }
        | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
        | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
        | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
        | Record<PropertyKey, never>
       | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> };

/**
 * Pictures come in two forms: a nested thumbnail with one small size, and lists with several sizes
 * and their configuration. Both can be null. The configuration selects _note here, which the
 * profile in GetAdBannersQuery leaves out.
 */
export type ProfileDashboardFragment = { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, followers_count: number, thumbnail: { avatar: { small: { height: number, url: string, width: number } | null } | null, background: { small: { height: number, url: string, width: number } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null, country: { code: string, name: string } | null };

export type GetDashboardQueryVariables = Exact<{
  uuid: string;
  currency: string;
  lang: string;
}>;


/**
 * The dashboard and the intraday list are siblings and either may be null. To join them, match
 * isin with isin and not by place in the list, because nothing here promises the same order or the
 * same length.
 */
export type GetDashboardQuery = { dashboard: { is_sample: boolean, taxes: number, costs: number, count_views: number, is_covered: boolean, is_covered_author: boolean, capital_invested: number, max_unrealized_purchase_price: number, dividends_received: number, interests_received: number, positions: Array<{ opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
          | { base_currency: string | null, country: string | null, region: string | null }
          | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
          | Record<PropertyKey, never>
         | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> } | null, intraday: Array<{ isin: string, simple_base: number, eodValue: { timestamp: string | null, value: number } | null, quote: { timestamp: string | null, value: number } | null }> | null };

/**
 * Has no uuid, since it isn't about one dashboard. The switch withIntradayPerformance is required,
 * so callers have to decide on the extra data.
 */
export type GetAggregatedDashboardQueryVariables = Exact<{
  symbol?: string | null | undefined;
  currency: string;
  lang: string;
  withIntradayPerformance: boolean;
}>;


/**
 * Intraday is optional here, unlike in GetDashboardQuery, because withIntradayPerformance can
 * exclude it. With false the key is absent and reads as undefined; with true it is a list or null.
 * A check for null alone would miss the first case.
 */
export type GetAggregatedDashboardQuery = { dashboard: { is_sample: boolean, taxes: number, costs: number, count_views: number, is_covered: boolean, is_covered_author: boolean, capital_invested: number, max_unrealized_purchase_price: number, dividends_received: number, interests_received: number, positions: Array<{ opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
          | { base_currency: string | null, country: string | null, region: string | null }
          | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
          | Record<PropertyKey, never>
         | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> } | null, intraday?: Array<{ isin: string, simple_base: number, eodValue: { timestamp: string | null, value: number } | null, quote: { timestamp: string | null, value: number } | null }> | null };

export type GetSharedDashboardQueryVariables = Exact<{
  code: string;
  lang: string;
  currency: string;
}>;


/**
 * Adds the author's profile to the dashboard, and it may be null although the dashboard is there.
 * A shared view therefore needs a form without an author.
 */
export type GetSharedDashboardQuery = { dashboard: { is_sample: boolean, taxes: number, costs: number, count_views: number, is_covered: boolean, is_covered_author: boolean, capital_invested: number, max_unrealized_purchase_price: number, dividends_received: number, interests_received: number, profile: { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, followers_count: number, thumbnail: { avatar: { small: { height: number, url: string, width: number } | null } | null, background: { small: { height: number, url: string, width: number } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null, country: { code: string, name: string } | null } | null, positions: Array<{ opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
          | { base_currency: string | null, country: string | null, region: string | null }
          | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
          | Record<PropertyKey, never>
         | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> } | null, intraday: Array<{ isin: string, simple_base: number, eodValue: { timestamp: string | null, value: number } | null, quote: { timestamp: string | null, value: number } | null }> | null };

/**
 * Takes the code given out by ShareAggregatedDashboardMutation. It has the same three fields as
 * the variables for a single shared dashboard, so a mix-up of the two codes shows itself at run
 * time and not while compiling.
 */
export type GetSharedAggregatedDashboardQueryVariables = Exact<{
  code: string;
  lang: string;
  currency: string;
}>;


export type GetSharedAggregatedDashboardQuery = { dashboard: { is_sample: boolean, taxes: number, costs: number, count_views: number, is_covered: boolean, is_covered_author: boolean, capital_invested: number, max_unrealized_purchase_price: number, dividends_received: number, interests_received: number, profile: { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, followers_count: number, thumbnail: { avatar: { small: { height: number, url: string, width: number } | null } | null, background: { small: { height: number, url: string, width: number } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null, country: { code: string, name: string } | null } | null, positions: Array<{ opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
          | { base_currency: string | null, country: string | null, region: string | null }
          | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
          | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
          | Record<PropertyKey, never>
         | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> } | null, intraday: Array<{ isin: string, simple_base: number, eodValue: { timestamp: string | null, value: number } | null, quote: { timestamp: string | null, value: number } | null }> | null };

/**
 * The same union that GetPortfolioConnectionsQuery spells out for its rows, so a helper typed with
 * this fragment takes those rows too. Switch on extra.__typename to reach fields such as
 * wallet_address.
 */
export type ConnectionOverviewFragment = { id: number, slug: string | null, type: ConnectionType, broker_name: string | null, is_ready: boolean, extra:
    | { __typename: 'BinanceAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'BitpandaAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'CoinbaseAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'FlanksAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'OpenbankingAdapterConnectionExtra', user_action_required: boolean | null, bic: string | null, bank_id: number | null, last_update: string | null, is_supported: boolean | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'PlaidAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'ScalableAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'TradeRepublicAdapterConnectionExtra', user_action_required: boolean | null, credentials_saved: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
    | { __typename: 'WalletAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, wallet_address: string | null, last_flow: ConnectionFlow | null }
   | null };

/**
 * Carries both the numeric id and the uuid, and both are needed: transactions and bank bindings
 * use the number, dashboard queries and updates use the uuid. The connection may be null, as may
 * its extra part, so two checks precede reading the provider's data.
 */
export type DashboardOverviewFragment = { __typename: 'Dashboard', broker: string | null, uuid: string, id: number, name: string, use_for_aggregation: boolean, is_sample: boolean, kind: DashboardKind, order: number, created: string, is_pdf_import_available: boolean, tax_allowance: number, tax_allowance_enabled: boolean, connection: { id: number, slug: string | null, type: ConnectionType, broker_name: string | null, is_ready: boolean, extra:
      | { __typename: 'BinanceAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'BitpandaAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'CoinbaseAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'FlanksAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'OpenbankingAdapterConnectionExtra', user_action_required: boolean | null, bic: string | null, bank_id: number | null, last_update: string | null, is_supported: boolean | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'PlaidAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'ScalableAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'TradeRepublicAdapterConnectionExtra', user_action_required: boolean | null, credentials_saved: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
      | { __typename: 'WalletAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, wallet_address: string | null, last_flow: ConnectionFlow | null }
     | null } | null };

export type GetDashboardsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null list and an empty list are different answers. Treat the first as nothing received and the
 * second as a user without dashboards.
 */
export type GetDashboardsQuery = { dashboards: Array<{ __typename: 'Dashboard', broker: string | null, uuid: string, id: number, name: string, use_for_aggregation: boolean, is_sample: boolean, kind: DashboardKind, order: number, created: string, is_pdf_import_available: boolean, tax_allowance: number, tax_allowance_enabled: boolean, connection: { id: number, slug: string | null, type: ConnectionType, broker_name: string | null, is_ready: boolean, extra:
        | { __typename: 'BinanceAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'BitpandaAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'CoinbaseAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'FlanksAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'OpenbankingAdapterConnectionExtra', user_action_required: boolean | null, bic: string | null, bank_id: number | null, last_update: string | null, is_supported: boolean | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'PlaidAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'ScalableAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'TradeRepublicAdapterConnectionExtra', user_action_required: boolean | null, credentials_saved: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'WalletAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, wallet_address: string | null, last_flow: ConnectionFlow | null }
       | null } | null }> | null };

export type GetDashboardsMetaQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A slim version of GetDashboardsQuery for code that maps between id and uuid or needs the
 * aggregation flag. It saves fetching the connections.
 */
export type GetDashboardsMetaQuery = { dashboards: Array<{ id: number, uuid: string, use_for_aggregation: boolean }> | null };

export type CreateDashboardMutationVariables = Exact<{
  payload: DashboardCreateInput;
}>;


/**
 * Returns the new dashboard with the same selection as a row of GetDashboardsQuery, so it can be
 * added to a list already held without fetching again.
 */
export type CreateDashboardMutation = { dashboard: { __typename: 'Dashboard', broker: string | null, uuid: string, id: number, name: string, use_for_aggregation: boolean, is_sample: boolean, kind: DashboardKind, order: number, created: string, is_pdf_import_available: boolean, tax_allowance: number, tax_allowance_enabled: boolean, connection: { id: number, slug: string | null, type: ConnectionType, broker_name: string | null, is_ready: boolean, extra:
        | { __typename: 'BinanceAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'BitpandaAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'CoinbaseAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'FlanksAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'OpenbankingAdapterConnectionExtra', user_action_required: boolean | null, bic: string | null, bank_id: number | null, last_update: string | null, is_supported: boolean | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'PlaidAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'ScalableAdapterConnectionExtra', user_action_required: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'TradeRepublicAdapterConnectionExtra', user_action_required: boolean | null, credentials_saved: boolean | null, last_update: string | null, is_manual_update_available: boolean | null, last_flow: ConnectionFlow | null }
        | { __typename: 'WalletAdapterConnectionExtra', last_update: string | null, is_manual_update_available: boolean | null, wallet_address: string | null, last_flow: ConnectionFlow | null }
       | null } | null } | null };

/**
 * The dashboard is chosen by uuid and not by number. The uuid stays outside the payload, so it
 * can't be altered by the update.
 */
export type UpdateDashboardMutationVariables = Exact<{
  uuid: string;
  payload: DashboardUpdateInput;
}>;


export type UpdateDashboardMutation = { updateDashboard: { uuid: string, name: string, use_for_aggregation: boolean, order: number, tax_allowance: number, tax_allowance_enabled: boolean } | null };

export type DeleteDashboardMutationVariables = Exact<{
  uuid: string;
}>;


export type DeleteDashboardMutation = { deleteDashboard: boolean | null };

/**
 * Has no currency field, unlike BaseDividendFragment, so keep the currency sent in the variables
 * with the result. It also has no id, and growth, ex date, yield and taxes may be null.
 */
export type BaseDashboardDividendFragment = { isin: string, pay_date: string, amount: number, price: number, units: number, growth: number | null, dividend_type: DividendType, ex_date: string | null, yield_amount: number | null, taxes: number | null };

export type GetDashboardDividendsQueryVariables = Exact<{
  uuid: string;
  currency: string;
  dividend_type: Array<DividendType> | DividendType;
}>;


export type GetDashboardDividendsQuery = { dividends: Array<{ isin: string, pay_date: string, amount: number, price: number, units: number, growth: number | null, dividend_type: DividendType, ex_date: string | null, yield_amount: number | null, taxes: number | null }> | null };

/**
 * Covers the user's dashboards together, which is why there is no uuid. An isin narrows it to one
 * security.
 */
export type GetAggregatedDashboardDividendsQueryVariables = Exact<{
  currency: string;
  dividend_type: Array<DividendType> | DividendType;
  isin?: string | null | undefined;
}>;


export type GetAggregatedDashboardDividendsQuery = { dividends: Array<{ isin: string, pay_date: string, amount: number, price: number, units: number, growth: number | null, dividend_type: DividendType, ex_date: string | null, yield_amount: number | null, taxes: number | null }> | null };

/**
 * Differs from the query for the own dashboards in taking a share code and offering no isin. The
 * rows have the same shape, so one table can show both.
 */
export type GetSharedAggregatedDashboardDividendsQueryVariables = Exact<{
  code: string;
  currency: string;
  dividend_type: Array<DividendType> | DividendType;
}>;


export type GetSharedAggregatedDashboardDividendsQuery = { dividends: Array<{ isin: string, pay_date: string, amount: number, price: number, units: number, growth: number | null, dividend_type: DividendType, ex_date: string | null, yield_amount: number | null, taxes: number | null }> | null };

export type GetDashboardTimeSeriesQueryVariables = Exact<{
  uuid: string;
  period?: string | null | undefined;
  currency: string;
}>;


/**
 * The points carry cash_in beside the value, which the instrument series don't. A chart component
 * for instruments accepts these points, but it doesn't show that second figure unless told to.
 */
export type GetDashboardTimeSeriesQuery = { timeseries: Array<{ value: number, cash_in: number, timestamp: string }> | null };

export type GetDashboardAggregatedTimeSeriesQueryVariables = Exact<{
  period?: string | null | undefined;
  currency: string;
}>;


export type GetDashboardAggregatedTimeSeriesQuery = { timeseries: Array<{ value: number, cash_in: number, timestamp: string }> | null };

/**
 * Needs the share code but not the period. The points match those of the two other dashboard
 * series, so the choice of query doesn't affect the drawing code.
 */
export type GetSharedAggregatedDashboardTimeSeriesQueryVariables = Exact<{
  code: string;
  period?: string | null | undefined;
  currency: string;
}>;


export type GetSharedAggregatedDashboardTimeSeriesQuery = { timeseries: Array<{ value: number, cash_in: number, timestamp: string }> | null };

/**
 * Both uuid and shared_aggregated are optional and the type doesn't rule out sending them
 * together. Decide in the caller which view is meant and set the one that fits.
 */
export type GetPortfolioPerformanceQueryVariables = Exact<{
  currency: string;
  interval?: PortfolioPerformanceInterval | null | undefined;
  uuid?: string | null | undefined;
  shared_aggregated?: boolean | null | undefined;
}>;


/**
 * Real-time figures may be null while the series is still there. Gains, dividends, interest, costs
 * and taxes are separate numbers per date, so a breakdown can be shown without fetching more.
 */
export type GetPortfolioPerformanceQuery = { performance: { real_time: { beginning_value: number, sells: number, buys: number, twr: number } | null, timeseries: Array<{ costs: number, coupons: number, date: string, dividends: number, interests: number, invested_capital: number, price_gains: number, realized_gains: number, relative_return: number, taxes: number }> } | null };

/**
 * Pairs an end-of-day value with a quote for one isin. Both may be null, so a change over the day
 * can be worked out only when both are present.
 */
export type IntradayPerformanceFragment = { isin: string, simple_base: number, eodValue: { timestamp: string | null, value: number } | null, quote: { timestamp: string | null, value: number } | null };

/**
 * The figures of a position without the instrument, dates or name. PositionFragment contains these
 * fields too, so calculations typed with this smaller shape work for either.
 */
export type BasePositionFragment = { capital_invested: number, original_currency: string, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null };

export type PositionFragment = { opened: string, closed: string | null, trades: number, original_currency: string, capital_invested: number, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, name: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, fundamentals:
      | { base_currency: string | null, country: string | null, region: string | null }
      | { asset_class: string | null, currency: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
      | { asset_class: string | null, currency: string | null, region: string | null, assets: Array<{ name: string | null, rank: number | null, value: number | null }> | null, currencies: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_countries: Array<{ code: string | null, name: string | null, value: number | null }> | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null, sectors: Array<{ name: string | null, rank: number | null, value: number | null }> | null }
      | { asset_class: string | null, country: string | null, currency: string | null, home_exchange_currency: string | null, region: string | null, sector: string | null, invest_regions: Array<{ region: string | null, percentage: number | null }> | null }
      | Record<PropertyKey, never>
     | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null }, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null };

export type GetDashboardForInstrumentSelectQueryVariables = Exact<{
  uuid: string;
}>;


/**
 * Takes no currency and returns no money amounts, just units, splits and the instrument. Use
 * another dashboard query where values are needed; the security's name is security_name here, not
 * name.
 */
export type GetDashboardForInstrumentSelectQuery = { dashboard: { positions: Array<{ isin: string, security_name: string, units: number, splits: Array<{ start_date: string, ratio: number }>, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } }> } | null };

export type GetDashboardPositionByInstrumentQueryVariables = Exact<{
  isin?: string | null | undefined;
  currency: string;
  withIntradayPerformance: boolean;
}>;


/**
 * Positions remain a list even when one isin is asked for, so handle an empty list. Dividends are
 * a single figure here, and intraday is absent when the switch in the variables is false.
 */
export type GetDashboardPositionByInstrumentQuery = { dashboard: { is_sample: boolean, taxes: number, costs: number, dividends: number, positions: Array<{ capital_invested: number, original_currency: string, isin: string, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, units: number, unrealized_gain_purchase_price: number, splits: Array<{ start_date: string, ratio: number }>, quote: { timestamp: string | null, value: number } | null, lastValue: { timestamp: string | null, value: number } | null }> } | null, intraday?: Array<{ isin: string, simple_base: number, eodValue: { timestamp: string | null, value: number } | null, quote: { timestamp: string | null, value: number } | null }> | null };

export type ShareDashboardMutationVariables = Exact<{
  uuid: string;
  payload?: ShareDashboardInput | null | undefined;
}>;


/**
 * The code is what the queries for shared dashboards take. The result has the same key and shape
 * as for the aggregated dashboard, so remember which kind was shared.
 */
export type ShareDashboardMutation = { shared: { code: string } | null };

export type ShareAggregatedDashboardMutationVariables = Exact<{
  payload: ShareAggregatedDashboardInput;
}>;


export type ShareAggregatedDashboardMutation = { shared: { code: string } | null };

/**
 * Named like a read but sent as a mutation, on the same field shareAggregatedDashboard that its
 * result names. It passes no cover choices, so use ShareAggregatedDashboardMutation when those
 * have to be set.
 */
export type GetSharedAggregatedDashboardCodeMutationVariables = Exact<{ [key: string]: never; }>;


export type GetSharedAggregatedDashboardCodeMutation = { shareAggregatedDashboard: { code: string } | null };

export type GetSharedDashboardEventsCountQueryVariables = Exact<{
  code: string;
  eventName: string;
}>;


/**
 * The count is a bare number at the root and may be null. A test for truth treats null and 0
 * alike, which hides the difference between no answer and no events.
 */
export type GetSharedDashboardEventsCountQuery = { count: number | null };

/**
 * Costs, taxes and their currencies are non-null although they are optional when sent. The
 * dashboard is the numeric id. Source, description, destination and instrument may be null, so
 * fall back to security_name where there is no instrument.
 */
export type TransactionFragment = { id: number, description: string | null, is_price_estimated: boolean, is_timestamp_estimated: boolean, isin: string, price: number, security_name: string, source: string | null, costs: number, taxes: number, timestamp: string, transaction_type: string, units: number, dashboard: number, costs_currency: string, price_currency: string, taxes_currency: string, destination: { address: string | null } | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null };

/**
 * The few fields that the creating and updating mutations return. It is too small to replace a row
 * of a transaction list, so fetch the list again after a change.
 */
export type TransactionEventParamsFragment = { id: number, isin: string, dashboard: number, transaction_type: string, instrument: { category: InstrumentCategoryEnum, symbol: string } | null };

export type GetDashboardTransactionsQueryVariables = Exact<{
  uuid: string;
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  transaction_type__in?: Array<string | null | undefined> | string | null | undefined;
  isin__in?: Array<string | null | undefined> | string | null | undefined;
}>;


/**
 * Paging goes by offset as long as hasMore is true: with a limit of 20, the first call uses offset
 * 0 and the next 20. The filters have to stay the same between calls, or the offset refers to a
 * different list.
 */
export type GetDashboardTransactionsQuery = { transactions: { count: number, hasMore: boolean, results: Array<{ id: number, description: string | null, is_price_estimated: boolean, is_timestamp_estimated: boolean, isin: string, price: number, security_name: string, source: string | null, costs: number, taxes: number, timestamp: string, transaction_type: string, units: number, dashboard: number, costs_currency: string, price_currency: string, taxes_currency: string, destination: { address: string | null } | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }> } | null };

/**
 * The same filters and paging as for one dashboard, without a uuid. The rows name their dashboard
 * by number, which is how they can be grouped afterwards.
 */
export type GetDashboardAggregatedTransactionsQueryVariables = Exact<{
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  transaction_type__in?: Array<string | null | undefined> | string | null | undefined;
  isin__in?: Array<string | null | undefined> | string | null | undefined;
}>;


export type GetDashboardAggregatedTransactionsQuery = { transactions: { count: number, hasMore: boolean, results: Array<{ id: number, description: string | null, is_price_estimated: boolean, is_timestamp_estimated: boolean, isin: string, price: number, security_name: string, source: string | null, costs: number, taxes: number, timestamp: string, transaction_type: string, units: number, dashboard: number, costs_currency: string, price_currency: string, taxes_currency: string, destination: { address: string | null } | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }> } | null };

export type GetTransactionsCountQueryVariables = Exact<{
  uuid: string;
}>;


/**
 * Keeps the root name getDashboardTransactions, while the list query calls its result
 * transactions. Reading the count from a shared helper needs the right key.
 */
export type GetTransactionsCountQuery = { getDashboardTransactions: { count: number } | null };

export type CreateTransactionMutationVariables = Exact<{
  payload: TransactionCreateInput;
}>;


/**
 * Returns enough to report what was created, not the amounts. The key is transaction here but
 * updateTransaction in the updating mutation.
 */
export type CreateTransactionMutation = { transaction: { id: number, isin: string, dashboard: number, transaction_type: string, instrument: { category: InstrumentCategoryEnum, symbol: string } | null } | null };

export type UpdateTransactionMutationVariables = Exact<{
  id: number;
  payload: TransactionUpdateInput;
}>;


export type UpdateTransactionMutation = { updateTransaction: { id: number, isin: string, dashboard: number, transaction_type: string, instrument: { category: InstrumentCategoryEnum, symbol: string } | null } | null };

export type DeleteTransactionMutationVariables = Exact<{
  id: number;
}>;


export type DeleteTransactionMutation = { deleteTransaction: boolean | null };

/**
 * Removes by isin without naming a dashboard. Confirm the scope with the user before calling,
 * because CleanUpDashboardTransactionsMutation is the one that is limited to a dashboard.
 */
export type CleanUpAllTransactionsMutationVariables = Exact<{
  payload: DeleteDashboardsSecurityInput;
}>;


export type CleanUpAllTransactionsMutation = { cleanUpAllTransactions: boolean | null };

export type CleanUpDashboardTransactionsMutationVariables = Exact<{
  payload: DeleteDashboardSecurityInput;
}>;


export type CleanUpDashboardTransactionsMutation = { cleanUpDashboardTransactions: boolean | null };

export type GetPriceAtQueryVariables = Exact<{
  symbol: string;
  currency: string;
  timestamp: string;
}>;


/**
 * The quote may be null, for which a form needs a way to enter the price by hand. The number comes
 * without a currency or time; it belongs to the ones sent in the variables.
 */
export type GetPriceAtQuery = { quote: { value: number } | null };

export type GetBondFundamentalsQueryVariables = Exact<{
  symbol: string;
  lang: string;
}>;


/**
 * The first branch has the bond's values, the empty record is what other instruments give, and
 * fundamentals may be null too. Test whether par_value is in the object, and then whether it is
 * null.
 */
export type GetBondFundamentalsQuery = { getInstrument: { symbol: string, fundamentals:
      | { par_value: number | null, base_currency: string | null }
      | Record<PropertyKey, never>
     | null } | null };

export type BaseBlockedProfileNestedFragment = { id: number, created: string, is_hard: boolean };

/**
 * Has the same three fields as the nested variant above, so they can be exchanged freely. It
 * doesn't contain the number of the blocked profile; the caller has to keep that.
 */
export type BlockedProfileFragment = { id: number, created: string, is_hard: boolean };

/**
 * The id belongs to the follow relation and followee to the profile. Use the id for updates and
 * deletion. The status is free text, so compare against known values and keep a default case.
 */
export type FollowerFragment = { id: number, followee: number, send_notification: boolean | null, status: string };

export type CreatedFollowerMutationVariables = Exact<{
  payload: FollowerCreateInput;
}>;


export type CreatedFollowerMutation = { result: { id: number, followee: number, send_notification: boolean | null, status: string } | null };

export type UpdateFollowerMutationVariables = Exact<{
  id: number;
  payload: FollowerUpdateInput;
}>;


export type UpdateFollowerMutation = { result: { id: number, followee: number, send_notification: boolean | null, status: string } | null };

/**
 * The id alone doesn't say which side of the relation is meant. DeleteSubscriberMutationVariables
 * looks the same, so a wrong choice of mutation isn't caught by the compiler.
 */
export type DeleteFollowerMutationVariables = Exact<{
  id: number;
}>;


export type DeleteFollowerMutation = { result: boolean | null };

export type DeleteSubscriberMutationVariables = Exact<{
  id: number;
}>;


export type DeleteSubscriberMutation = { result: boolean | null };

export type BulkCreateFollowerMutationVariables = Exact<{
  payload?: FollowerBulkCreateInput | null | undefined;
}>;


/**
 * Returns follower objects and not a match to the numbers sent. Use followee to find which profile
 * an entry stands for, not its place in the list.
 */
export type BulkCreateFollowerMutation = { followers: Array<{ id: number, followee: number, send_notification: boolean | null, status: string }> | null };

export type CreateBlockedProfileMutationVariables = Exact<{
  payload: BlockedProfileCreateInput;
}>;


export type CreateBlockedProfileMutation = { blocked: { id: number, created: string, is_hard: boolean } | null };

export type UpdateBlockedProfileMutationVariables = Exact<{
  id: number;
  payload: BlockedProfileUpdateInput;
}>;


export type UpdateBlockedProfileMutation = { blocked: { id: number, created: string, is_hard: boolean } | null };

/**
 * The id may be left out or null here, unlike in the updating mutation. Check it in the caller,
 * since the compiler accepts an empty object.
 */
export type DeleteBlockedProfileMutationVariables = Exact<{
  id?: number | null | undefined;
}>;


export type DeleteBlockedProfileMutation = { result: boolean | null };

export type ReportFragment = { content_type: string, content_id: string, status: string | null };

export type ReportContentMutationVariables = Exact<{
  payload: ReportCreateInput;
}>;


/**
 * Reads back the content type alone, not the status that ReportFragment offers. A non-null result
 * is all the caller can go by.
 */
export type ReportContentMutation = { result: { content_type: string } | null };

/**
 * Price switch and currency can be left out but not set to null. That is how GraphQL variables
 * with a default and a required type appear: omit the key to get the default instead of passing
 * null.
 */
export type GetMostSearchedQueryVariables = Exact<{
  category?: InstrumentCategoryEnum | null | undefined;
  withPrices?: boolean;
  currency?: string;
}>;


/**
 * The prices are optional because withPrices decides whether they are selected, so they read as
 * undefined when it is off. When selected they may still be null. The instrument as a whole may be
 * null too, since the intersection binds more tightly than the union with null.
 */
export type GetMostSearchedQuery = { mostSearched: Array<{ category: InstrumentCategoryEnum, items: Array<{ rating: number | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } & { eodValue?: { value: number } | null, lastValue?: { value: number } | null } | null }> }> | null };

export type GetDailyRatingQueryVariables = Exact<{
  categories?: Array<InstrumentCategoryEnum | null | undefined> | InstrumentCategoryEnum | null | undefined;
}>;


/**
 * The same grouping by category as GetMostSearchedQuery, but with no price fields, so a list that
 * shows prices can't be fed from this result.
 */
export type GetDailyRatingQuery = { getDailyRating: Array<{ category: InstrumentCategoryEnum, items: Array<{ rating: number | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }> }> | null };

export type GetTopMoversQueryVariables = Exact<{
  ordering: TopMoversOrdering;
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  currency: string;
}>;


/**
 * Prices are part of the selection without a switch, yet either may be null. They carry no
 * currency; it is the one sent in the variables. The symbol stands outside the instrument and
 * stays available when that is null.
 */
export type GetTopMoversQuery = { getTopMovers: { items: Array<{ symbol: string, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, eodValue: { value: number } | null, lastValue: { value: number } | null } | null }> } | null };

export type UpdateUserSettingsMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


/**
 * Returns the settings untyped together with the id. Use the returned value to refresh what is
 * held locally, after narrowing it.
 */
export type UpdateUserSettingsMutation = { updateUser: { id: number, settings: unknown } | null };

export type CreateFeedbackMutationVariables = Exact<{
  payload: FeedbackCreateInput;
}>;


export type CreateFeedbackMutation = { createFeedback: boolean | null };

export type DeleteUserMutationVariables = Exact<{
  payload: UserDeleteInput;
}>;


export type DeleteUserMutation = { deleteUser: boolean | null };

export type UpdateUserCurrencyMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


/**
 * The currency comes back non-null although null may be sent, so show the returned value and not
 * the one in the form.
 */
export type UpdateUserCurrencyMutation = { updateUser: { currency: string, id: number } | null };

export type GetFeedSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetFeedSettingsQuery = { feedSettings: { languages: Array<string | null> | null } | null };

export type UpdateFeedSettingsMutationVariables = Exact<{
  payload: FeedSettingsInput;
}>;


/**
 * Has the same key and shape as GetFeedSettingsQuery, so the answer can take the place of what was
 * fetched before. Entries may still be null.
 */
export type UpdateFeedSettingsMutation = { feedSettings: { languages: Array<string | null> | null } | null };

export type UpdateUserLanguageMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


export type UpdateUserLanguageMutation = { updateUser: { id: number, language: string } | null };

export type GetLocaleQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Country and currency come from location and not from the user, and each may be null. A caller
 * that uses them as suggestions needs defaults of its own.
 */
export type GetLocaleQuery = { location: { country: string | null, currency: string | null } | null };

export type GetUserLocationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Brings together a country for the location and the one stored for the user. The first is a bare
 * string, the second an object with a code, so compare location.country with me.country.code.
 */
export type GetUserLocationQuery = { location: { country: string | null } | null, me: { country: { code: string } | null } | null };

export type UpdateUserLocationMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


/**
 * The country goes out as a two-letter string and comes back as an object with code and name, or
 * null. Don't write the answer back into a payload without picking the code.
 */
export type UpdateUserLocationMutation = { updateUser: { id: number, country: { code: string, name: string } | null } | null };

export type InAppNotificationSettingsFragment = { in_app_instruments: boolean };

export type PushAppNotificationSettingsFragment = { accepted_following: boolean, comments: boolean, mentions: boolean, reactions: boolean, dividends_ex_date: boolean, dividends_pay_date: boolean };

/**
 * Switches the push group of settings on in the answer. It may be left out, which is why that
 * group has to be treated as possibly absent.
 */
export type GetNotificationSettingsQueryVariables = Exact<{
  includePush?: boolean | null | undefined;
}>;


/**
 * The in-app setting is certain once settings is non-null; the other six are optional because
 * includePush governs them. An undefined value means that it wasn't fetched, so don't show it as
 * switched off.
 */
export type GetNotificationSettingsQuery = { settings: { __typename: 'NotificationSettings', in_app_instruments: boolean } & { accepted_following?: boolean, comments?: boolean, mentions?: boolean, reactions?: boolean, dividends_ex_date?: boolean, dividends_pay_date?: boolean } | null };

/**
 * The payload and includePush are independent. Sending comments as true without includePush is
 * valid, but the new value then isn't in the answer, so set the switch whenever a push setting is
 * changed.
 */
export type UpdateNotificationSettingsMutationVariables = Exact<{
  payload: NotificationSettingsUpdateInput;
  includePush?: boolean | null | undefined;
}>;


export type UpdateNotificationSettingsMutation = { updateNotificationSettings: { __typename: 'NotificationSettings', in_app_instruments: boolean } & { accepted_following?: boolean, comments?: boolean, mentions?: boolean, reactions?: boolean, dividends_ex_date?: boolean, dividends_pay_date?: boolean } | null };

export type GetUserTaxSettingsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A null tax rate differs from a rate of 0, and taxes_enabled is a separate boolean. Test the
 * switch first and then the rate, without using a truth test on the number.
 */
export type GetUserTaxSettingsQuery = { me: { tax_rate: number | null, taxes_enabled: boolean } | null };

export type UpdateUserTaxSettingsMutationVariables = Exact<{
  payload: UserUpdateInput;
}>;


/**
 * Returns rate and switch together, even if the payload changed just one of them, so the form can
 * be refreshed from a single answer. The rate may be null here too.
 */
export type UpdateUserTaxSettingsMutation = { updateUser: { id: number, tax_rate: number | null, taxes_enabled: boolean } | null };

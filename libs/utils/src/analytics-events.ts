export const SHARE_EVENTS = {
  ANDROID_INVITE_SENT: 'android_invite_sent',
  IOS_INVITE_SENT: 'ios_invite_sent',
  ACTIVITY_SHARED: 'activity_shared',
  PROFILE_SHARED: 'profile_shared',
  DASHBOARD_SHARED: 'dashboard_shared',
  SECURITY_SHARED: 'security_shared',
  WATCHLIST_SHARED: 'watchlist_shared',
  SHARING_PROMPT_VIEWED: 'sharing_prompt_viewed',
  SHARING_CARD_CREATED: 'sharing_card_created',
  SHARING_CARD_SHARED: 'sharing_card_shared',
} as const;

export const NOTIFICATION_BELL_EVENTS = {
  NOTIFICATION_BELL_ACTIVATED: 'notification_bell_activated',
  NOTIFICATION_BELL_DEACTIVATED: 'notification_bell_deactivated',
} as const;

/** All usage events, with their names in the analytics service. */
export const EVENTS = {
  // Accounts, profiles, connections and the rest.
  LOGIN: 'login',
  SIGN_UP: 'sign_up',
  PROFILE_FOLLOWED: 'profile_followed',
  PROFILE_BIO_SELECTED: 'profile_bio_selected',
  PROFILE_AVATAR_UPLOADED: 'profile_avatar_uploaded',
  REFERRAL_BANNER_CLICKED: 'referral_banner_clicked',
  PROFILE_AVATAR_REMOVED: 'profile_avatar_removed',
  DELETE_USER: 'delete_user',
  WATCHLIST_REMOVE: 'remove_watchlist',
  ADD_WATCHLIST: 'add_watchlist',
  LOGIN_PROMPT: 'login_prompt',
  accepted: 'follower_accepted',
  rejected: 'follower_declined',
  CONNECT_OB: 'connect_ob',
  CONNECT_PDF: 'connect_pdf',
  CONNECT_CSV: 'connect_csv',
  CONNECT_TRANSACTIONS: 'connect_transactions',
  CONNECT_ALTERNATIVE_OPTION_MANUAL: 'connect_alternative_option_manual',
  CONNECT_ALTERNATIVE_OPTION_CSV: 'connect_alternative_option_csv',
  CONNECT_ALTERNATIVE_OPTION_PP: 'connect_alternative_option_portfolio_performance',
  CONNECT_ALTERNATIVE_OPTION_PDF: 'connect_alternative_option_pdf',
  BANK_CONNECTED: 'bank_connected',
  IMPORTED_TRANSACTIONS_PDF: 'imported_transactions_pdf',
  PORTFOLIO_CONNECTED: 'portfolio_connected',
  AD_CLICKED: 'ad_clicked',
  AD_VIEWED: 'ad_viewed',
  PROFILE_CREATED: 'profile_created',
  PROFILE_VIEWED: 'profile_viewed',
  VIEWED_FEED: 'viewed_feed',
  SCREENSHOT_CAPTURED: 'screenshot_captured',
  CHANGE_CURRENCY: 'change_currency',
  INSTRUMENT_VIEWED: 'instrument_viewed',
  SESSION_RECORDED: 'session_recorded',
  SEARCH_STARTED: 'search_started',
  SEARCH_RESULT_CLICKED: 'search_result_clicked',
  SEARCH_CANCELLED: 'search_cancelled',
  ERROR_FALLBACK_VIEWED: 'error_fallback_viewed',
  INVITE_LINK_COPIED: 'invite_link_copied',

  // Onboarding.
  ONBOARDING_OPENED: 'onboarding_opened',
  ONBOARDING_STEP_FINISHED: 'onboarding_step_finished',

  // Posts.
  POST_CREATED: 'post_created',
  POST_BOOKMARKED: 'post_bookmarked',
  POST_UNBOOKMARKED: 'post_unbookmarked',
  POST_PINNED: 'post_pinned',
  POST_UNPINNED: 'post_unpinned',
  POST_VIEWED: 'post_viewed',
  POST_DETAILS_VIEWED: 'post_details_viewed',
  POST_DELETED: 'post_deleted',
  POST_EDITED: 'post_edited',
  POST_EXPANDED: 'post_expanded',

  // Hashtags.
  HASHTAG_USED: 'hashtag_used',
  HASHTAG_VIEWED: 'hashtag_viewed',

  // Comments.
  COMMENT_CREATED: 'comment_created',
  COMMENT_EDITED: 'comment_edited',
  COMMENT_DELETED: 'comment_deleted',

  // Reactions.
  REACTION_CREATED: 'reaction_created',
  REACTION_DELETED: 'reaction_deleted',

  // Transactions.
  TRANSACTION_CREATED: 'transaction_created',
  TRANSACTION_CREATED_AND_ANOTHER_CLICKED: 'transaction_created_add_another_clicked',
  TRANSACTION_EDITED: 'transaction_edited',
  TRANSACTION_DELETED: 'transaction_deleted',

  // Positions.
  POSITION_DELETED: 'position_deleted',

  // Portfolios.
  DASHBOARD_VIEWED: 'dashboard_viewed',
  DASHBOARD_DELETED: 'dashboard_deleted',
  DASHBOARD_EDITED: 'dashboard_edited',

  // Shared portfolios.
  SHARED_DASHBOARD_CREATED: 'shared_dashboard_created',
  SHARED_DASHBOARD_CTA_CLICKED: 'shared_dashboard_cta_clicked',
  SHARED_DASHBOARD_VIEWED: 'shared_dashboard_viewed',

  // Connections.
  CONNECTIVITY_STARTED: 'connectivity_started',
  CONNECTIVITY_SOURCE_SELECTED: 'connectivity_source_selected',
  CONNECTIVITY_TYPE_SELECTED: 'connectivity_type_selected',
  CONNECTIVITY_CANCELLED: 'connectivity_cancelled',
  CONNECTIVITY_FINISHED: 'connectivity_finished',
  CONNECTIVITY_FAILED: 'connectivity_failed',
  CONNECTIVITY_UPDATE_STARTED: 'connectivity_update_started',
  CONNECTIVITY_UPDATE_FAILED: 'connectivity_update_failed',
  CONNECTIVITY_UPDATE_SUCCESS: 'connectivity_update_success',
  CONNECTIVITY_UPDATE_CLICKED: 'connectivity_update_clicked',
  CONNECTIVITY_UPDATE_UNAVAILABLE_CLICKED: 'connectivity_update_unavailable_clicked',

  // Imported files.
  FILE_UPLOADED: 'import_file_uploaded',
  FILE_UPLOAD_FAILED: 'import_file_upload_failed',

  // The explanation card.
  EXPLANATION_CARD_VIEWED: 'explanation_card_viewed',
  EXPLANATION_CARD_LATER_CLICKED: 'explanation_card_later_clicked',
  EXPLANATION_CARD_CHECK_TRANSACTIONS_CLICKED: 'explanation_card_check_transactions_clicked',

  ...SHARE_EVENTS,

  // Connecting Trade Republic. The spaces at the end belong to the names.
  CONNECTIVITY_TRADE_REPUBLIC_STARTED: 'connectivity_traderepublic_started ',
  CONNECTIVITY_TRADE_REPUBLIC_PHONE_ERROR:
    'connectivity_traderepublic_login_error_phone_validation',
  CONNECTIVITY_TRADE_REPUBLIC_PIN_ERROR: 'connectivity_traderepublic_login_error_pin_validation ',
  CONNECTIVITY_TRADE_REPUBLIC_CONTINUE: 'connectivity_traderepublic_login_continue_clicked',
  CONNECTIVITY_TRADE_REPUBLIC_CANCEL: 'connectivity_traderepublic_login_cancel_clicked ',
  CONNECTIVITY_TRADE_REPUBLIC_BANK_ERROR: 'connectivity_traderepublic_login_bank_error',
  CONNECTIVITY_TRADE_REPUBLIC_COMPLETED: 'connectivity_traderepublic_finished',
  CONNECTIVITY_TRADE_REPUBLIC_FAILED: 'connectivity_traderepublic_failed',
  CONNECTIVITY_TRADE_REPUBLIC_LOAD_ERROR: 'connectivity_traderepublic_load_error',

  // Push messages.
  PUSH_PROMPT_VIEWED: 'push_prompt_viewed',
  PUSH_ALLOWED: 'push_allowed',
  PUSH_DECLINED: 'push_declined',

  // Connecting Scalable Capital.
  CONNECTIVITY_SCALABLE_STARTED: 'connectivity_scalable_started',
  CONNECTIVITY_SCALABLE_BANK_ERROR: 'connectivity_scalable_login_bank_error',
  CONNECTIVITY_SCALABLE_EMAIL_ERROR: 'connectivity_scalable_login_email_error',
  CONNECTIVITY_SCALABLE_CANCEL: 'connectivity_scalable_form_cancel_clicked',
  CONNECTIVITY_SCALABLE_LOAD_ERROR: 'connectivity_scalable_form_load_error',
  CONNECTIVITY_SCALABLE_SECOND_FACTOR_REQUESTED: 'connectivity_scalable_2fa_requested',
  CONNECTIVITY_SCALABLE_SECOND_FACTOR_TIMEOUT_ERROR: 'connectivity_scalable_2fa_timeout_error',
  CONNECTIVITY_SCALABLE_SECOND_FACTOR_DENY_ERROR: 'connectivity_scalable_2fa_deny_error',
  CONNECTIVITY_SCALABLE_FAILED: 'connectivity_scalable_failed',
  CONNECTIVITY_SCALABLE_COMPLETED: 'connectivity_scalable_completed',

  // Connecting Bitpanda.
  CONNECTIVITY_BITBANDA_STARTED: 'connectivity_bitpanda_started',
  CONNECTIVITY_BITPANDA_LOGIN_CONTINUE: 'connectivity_bitpanda_login_continue_clicked',
  CONNECTIVITY_BITBANDA_LOGIN_ERROR: 'connectivity_bitpanda_login_error',
  CONNECTIVITY_BITPANDA_CANCEL: 'connectivity_bitpanda_form_cancel_clicked',
  CONNECTIVITY_BITPANDA_LOAD_ERROR: 'connectivity_bitpanda_form_load_error',
  CONNECTIVITY_BITPANDA_FAILED: 'connectivity_bitpanda_failed',

  ...NOTIFICATION_BELL_EVENTS,

  // Reports.
  ACTIVITY_REPORTED: 'activity_reported',
  COMMENT_REPORTED: 'comment_reported',
  PROFILE_REPORTED: 'profile_reported',

  // Reviews of the application.
  APP_REVIEW_YES_NO_PROMPT_VIEWED: 'app_review_custom_prompt_viewed',
  APP_REVIEW_YES_NO_PROMPT_ACCEPTED: 'app_review_native_prompt_accepted',

  // The yearly review.
  REWIND_CREATED: 'rewind_created',
  REWIND_OPENED: 'rewind_opened',
} as const;

/**
 * Names in the schema with several capitals in a row, and the names that the generator gives them.
 */
export const TYPES_TRANSFORM_MAP = {
  ADCampaign: 'AdCampaign',
  ADCampaignListResponse: 'AdCampaignListResponse',
  APIFeature: 'ApiFeature',
  ADBanner: 'AdBanner',
  ADBannerListResponse: 'AdBannerListResponse',
  ETF: 'Etf',
  ETFSector: 'EtfSector',
  FinAPIOBPosition: 'FinApiobPosition',
  OBConnectionBindToDashboardResponse: 'ObConnectionBindToDashboardResponse',
  OBPositionApplyTimestampsResponse: 'ObPositionApplyTimestampsResponse',
  Confirm2FATradeRepublicResponse: 'Confirm2FaTradeRepublicResponse',
  MutationConfirm2FATradeRepublicArgs: 'MutationConfirm2FaTradeRepublicArgs',
  Resend2FATradeRepublicResponse: 'Resend2FaTradeRepublicResponse',
  MutationValidate2FAScalableArgs: 'MutationValidate2FaScalableArgs',
  Validate2FAResponse: 'Validate2FaResponse',
};

/**
 * The keys keep the spelling of the schema. The values lower each run of capitals except its first
 * letter and, where it begins the next word, its last: in `confirm2FATradeRepublic`, the run `FAT`
 * becomes `FaT`. A name without such a run, such as `getDashboards`, has no entry, so looking it
 * up gives undefined.
 */
export const OPERATIONS_TRANSFORM_MAP = {
  getADCampaigns: 'getAdCampaigns',
  getEODValue: 'getEodValue',
  applyTimestampsForOBPositions: 'applyTimestampsForObPositions',
  getADBanners: 'getAdBanners',
  confirm2FATradeRepublic: 'confirm2FaTradeRepublic',
  resend2FATradeRepublic: 'resend2FaTradeRepublic',
  validate2FAScalable: 'validate2FaScalable',
  confirm2FAByWebformTradeRepublic: 'confirm2FaByWebformTradeRepublic',
  resend2FAByWebformTradeRepublic: 'resend2FaByWebformTradeRepublic',
};

/**
 * Here the run ends the name, so none of its letters begins another word and `EOD` becomes `Eod`.
 */
export const FRAGMENTS_TRANSFORM_MAP = {
  InstrumentWithEOD: 'InstrumentWithEod',
};

export const DEFAULT_INDENT = '  ';

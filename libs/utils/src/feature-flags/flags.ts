export interface FlagVariant {
  /** "disabled" if the flag has no variant. */
  name: string;
  enabled: boolean;
  payload?: {
    /** "json" or "string". */
    type: string;
    value: string;
  };
}

export interface Flag {
  name: string;
  enabled: boolean;
  variant: FlagVariant;
}

/** The variant of a flag that the service doesn't name. */
export const NO_VARIANT: FlagVariant = { name: 'disabled', enabled: false };

/** The flags that are only on or off. */
export const FEATURE_FLAGS = [
  'use_web_form_test_env',
  'experiments-web-import-skip-disabled',
  'experiments_ob_disabled',
  'portfolio_ai_analysis_enabled',
  'enable-on-second-dashboard-sharing',
] as const;

/** Values for flags without a payload. */
export const FALLBACKS = {
  /**
   * After so many starts, the user may be asked to allow push messages about posts and comments.
   */
  SOCIAL_PUSH_TRIGGER: 5,
};

type Attributes = Record<string, string | boolean>;

const toAttribute = ({ enabled, variant }: Flag) => {
  if (!enabled) return false;
  if (variant.name === NO_VARIANT.name) return true;
  return variant.enabled && (variant.payload?.value || variant.name);
};

/** The flags as attributes of a user for the analytics. */
export const mapFeatureFlagsToAnalyticsAttributes = (flags: readonly Flag[]): Attributes => ({
  ...Object.fromEntries(FEATURE_FLAGS.map((name) => [name, false])),
  ...Object.fromEntries(flags.map((flag) => [flag.name, toAttribute(flag)])),
});

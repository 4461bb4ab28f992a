export interface FlagVariant {
  /** "disabled" where none applies. */
  name: string;
  enabled: boolean;
  payload?: {
    /** "json", or anything else for a plain value. */
    type: string;
    value: string;
  };
}

export interface Flag {
  name: string;
  enabled: boolean;
  variant: FlagVariant;
}

/** What a flag counts as that nobody has told about. */
export const NO_VARIANT: FlagVariant = { name: 'disabled', enabled: false };

/** Those that are either on or off. */
export const FEATURE_FLAGS = [
  'use_web_form_test_env',
  'experiments-web-import-skip-disabled',
  'experiments_ob_disabled',
  'portfolio_ai_analysis_enabled',
  'enable-on-second-dashboard-sharing',
] as const;

/** What stands in for a missing payload. */
export const FALLBACKS = {
  /** From so many opens on, people may be asked for push messages about what others write. */
  SOCIAL_PUSH_TRIGGER: 5,
};

type Attributes = Record<string, string | boolean>;

const toAttribute = ({ enabled, variant }: Flag) => {
  if (!enabled) return false;
  if (variant.name === NO_VARIANT.name) return true;
  return variant.enabled && (variant.payload?.value || variant.name);
};

/** The flags as traits of a person, for whoever counts what people do. */
export const mapFeatureFlagsToAnalyticsAttributes = (flags: readonly Flag[]): Attributes => ({
  ...Object.fromEntries(FEATURE_FLAGS.map((name) => [name, false])),
  ...Object.fromEntries(flags.map((flag) => [flag.name, toAttribute(flag)])),
});

/** A feature flag, with an optional payload. */
export interface Flag {
  name: string;
  enabled: boolean;
  /** JSON or a plain text; null if the flag is only on or off. */
  payload: unknown;
}

declare module '../state/state.ts' {
  interface State {
    flags: Flag[];
  }
}

const on = (name: string, payload: unknown = null): Flag => ({ name, enabled: true, payload });
const off = (name: string): Flag => ({ ...on(name), enabled: false });

export const createFlags = (): Flag[] => [
  on('portfolio_ai_analysis_enabled'),
  on('enable-on-second-dashboard-sharing'),
  off('experiments_ob_disabled'),
  off('experiments-web-import-skip-disabled'),
  off('use_web_form_test_env'),
  on('review_prompt_trigger_constants', { initial: 2, triggerOn: 4 }),
  on('push_prompt_session_trigger_constant', { triggerOnSession: 5 }),
  on('social_push_prompt_trigger_constant', '5'),
  // The texts of the application mention this year.
  on('rewind_yearly_range', { endDate: '2023-12-31', startDate: '2023-01-01' }),
];

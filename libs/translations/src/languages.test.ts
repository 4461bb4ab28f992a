import { enResources } from './en';
import { lazyResources, type Table } from './resources';

/** The texts of the portfolio analysis that screens show. Only these are translated. */
const SHOWN =
  /^(analytics|banner|overview|diversification_section)_|^(diversification|fees|macro_factors|recommendations(_indicator_score)?|risk)_title$|^(analysis_error|limit_reached_description)$/;
const ANALYSIS = Object.keys(enResources.portfolio_analysis)
  .filter((key) => !SHOWN.test(key))
  .sort()
  .join(' ');

/** The differences from English that French, Italian, Spanish and Portuguese have in common. */
const ROMANCE = {
  'allocation adds': 'region_many',
  'community_deprecated adds': 'delete_comment_confirmation_many',
  'community_deprecated lacks': 'delete_comment_confirmation',
  'notifications adds': 'and_many',
  'notifications marks otherwise': 'shared_activity',
  'referral adds': 'note_many',
  'referral lacks': 'note',
};

/** French and Italian. Their "save" has no placeholder for a percentage. */
const SELECTABLE = {
  ...ROMANCE,
  'portfolio_analysis lacks': ANALYSIS,
  'shared marks otherwise': 'save',
};

/** Spanish and Portuguese, which users can't select yet. */
const NOT_SELECTABLE = {
  ...ROMANCE,
  'dashboard lacks': join(`
    cagr dividend_tax_rate noCAGRExplanation performance_average_title
    performance_average_value_desc performance_bar_view performance_heatmap_view
    performance_line_view performance_total performance_ttwror performance_ttwror_desc
    performance_view_select_title sharing_dividends_cta yieldTTM yocTTM`),
  'errors lacks': 'everything',
  'notifications lacks': join(`
    and_one preview_reacted_on_activity_single preview_reacted_on_comment_single push_allow
    push_later push_subtitle push_title push_warning_button push_warning_description
    push_warning_title reacted_on_activity_single reacted_on_comment_single`),
  'portfolio_analysis lacks': 'everything',
  'rewind lacks': join(`
    fetch_error generation_completed loader_failed loader_step_1 loader_step_2 loader_step_3
    loader_step_4 retry`),
  'top_movers lacks': 'everything',
};

/** The intended differences from English, in the form that `findDifferences` returns. */
const INTENDED: Record<string, Record<string, string>> = {
  de: {
    'notifications lacks': 'and_one',
    'notifications marks otherwise': 'and_other shared_activity',
    'onboarding adds': join(`
      complete create_profile_gender create_profile_gender_question
      create_profile_gender_question_description create_profile_general_information
      create_profile_phone create_profile_pick_gender create_profile_subheader
      create_profile_title create_profile_username_label goal_community goal_description_1
      goal_description_2 goal_description_3 goal_description_4 goal_do_not_know_yet
      goal_get_inspiration goal_monitoring goal_review_advisory goal_review_advisory_description
      goal_review_community goal_review_community_description goal_review_do_not_know_yet
      goal_review_do_not_know_yet_description goal_review_do_not_know_yet_description_mobile
      goal_review_monitoring goal_review_monitoring_description goal_selection_subheader
      goal_selection_title goal_selection_title_2 set_up_profile why_do_we_ask
      why_do_we_ask_explanation your_goal your_goals your_selection`),
    'reactions lacks': join(`
      clown-face hear-no-evil money-mouth money-with-wings shaka skull-and-crossbones thinking`),
    'shared adds': 'loading_topic',
    'shared marks otherwise': 'save',
    'smart_banner lacks': 'everything',
    'test_auto_translation lacks': 'everything',
    'transactions adds': 'important_note',
    'transactions marks otherwise': 'ob_warning',
    'validations adds': 'password_len',
  },
  es: {
    ...NOT_SELECTABLE,
    'countries lacks': 'LBR',
    'currencies lacks': 'sos',
    'reactions lacks': join(`
      clown-face hear-no-evil money-mouth money-with-wings shaka skull-and-crossbones thinking`),
  },
  fr: SELECTABLE,
  it: SELECTABLE,
  pt: { ...NOT_SELECTABLE, 'countries lacks': 'LBR LVA' },
};

/** Joins keys that are written on several lines. */
function join(keys: string): string {
  return keys.trim().split(/\s+/).join(' ');
}

/** Finds missing and additional texts, and those with other placeholders or tags, by namespace. */
function findDifferences(table: Table, english: Table): Record<string, string> {
  const differences: Record<string, string> = {};
  for (const namespace of new Set([...Object.keys(english), ...Object.keys(table)])) {
    const texts = table[namespace];
    const originals = english[namespace] ?? {};
    if (!texts) {
      differences[`${namespace} lacks`] = 'everything';
      continue;
    }
    const note = (difference: string, keys: string[]) => {
      if (keys.length) differences[`${namespace} ${difference}`] = keys.sort().join(' ');
    };
    const keys = Object.keys(texts);
    const shared = keys.filter((key) => key in originals);
    note(
      'lacks',
      Object.keys(originals).filter((key) => !(key in texts)),
    );
    note(
      'adds',
      keys.filter((key) => !(key in originals)),
    );
    note(
      'marks otherwise',
      shared.filter((key) => listMarks(texts[key]) !== listMarks(originals[key])),
    );
  }
  return differences;
}

/** The placeholders, references and tags of a text, sorted. */
function listMarks(text = ''): string {
  const marks = text.match(/\{\{.*?\}\}|\$t\(.*?\)|<\/?\w+/g) ?? [];
  return [...new Set(marks.map((mark) => mark.replace(/\s/g, '')))].sort().join(' ');
}

test.each(Object.keys(lazyResources))('%s has the same texts as English', (language) => {
  const { [`${language}Resources`]: table } = jest.requireActual(`./${language}`);
  expect(findDifferences(table, enResources)).toEqual(INTENDED[language] ?? {});
});

test('findDifferences finds missing, additional and changed texts', () => {
  const english = {
    a: { hello: 'Hello <b>{{name}}</b>', bye: 'Bye', one: '{{ n }} of {{m}}' },
    b: { yes: 'Yes' },
  };
  const german = { a: { hello: 'Hallo <b>du</b>', one: '{{m}}, davon {{n}}', moin: 'Moin' } };
  expect(findDifferences(german, english)).toEqual({
    'a marks otherwise': 'hello',
    'a lacks': 'bye',
    'a adds': 'moin',
    'b lacks': 'everything',
  });
});

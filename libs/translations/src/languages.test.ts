import { enResources } from './en';
import { lazyResources, type Table } from './resources';

/** Only what is shown of the analysis of a portfolio is translated. */
const SHOWN =
  /^(analytics|banner|overview|diversification_section)_|^(diversification|fees|macro_factors|recommendations(_indicator_score)?|risk)_title$/;
const ANALYSIS = Object.keys(enResources.portfolio_analysis)
  .filter((key) => !SHOWN.test(key))
  .sort()
  .join(' ');

/** How the four Romance languages all differ from English. */
const ROMANCE = {
  'allocation adds': 'region_many',
  'community_deprecated adds': 'delete_comment_confirmation_many',
  'community_deprecated lacks': 'delete_comment_confirmation',
  'notifications adds': 'and_many',
  'notifications marks otherwise': 'shared_activity',
  'referral adds': 'note_many',
  'referral lacks': 'note',
};

/** French and Italian. A form is saved; nobody saves per cent. */
const CHOSEN = {
  ...ROMANCE,
  'portfolio_analysis lacks': ANALYSIS,
  'shared marks otherwise': 'save',
};

/** What Spanish and Portuguese lack besides, which nobody can choose. */
const HIDDEN = {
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

/** How a language differs from English on purpose, as `findDifferences` says it. */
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
    ...HIDDEN,
    'countries lacks': 'LBR',
    'currencies lacks': 'sos',
    'reactions lacks': join(`
      clown-face hear-no-evil money-mouth money-with-wings shaka skull-and-crossbones thinking`),
  },
  fr: CHOSEN,
  it: CHOSEN,
  pt: { ...HIDDEN, 'countries lacks': 'LBR LVA' },
};

/** Keys that fill several lines. */
function join(keys: string): string {
  return keys.trim().split(/\s+/).join(' ');
}

/** Where a language lacks a text, has one more, or lost a value or an emphasis, by namespace. */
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

/** Placeholders, references and tags, whatever their order. */
function listMarks(text = ''): string {
  const marks = text.match(/\{\{.*?\}\}|\$t\(.*?\)|<\/?\w+/g) ?? [];
  return [...new Set(marks.map((mark) => mark.replace(/\s/g, '')))].sort().join(' ');
}

test.each(Object.keys(lazyResources))('%s says what English says', (language) => {
  const { [`${language}Resources`]: table } = jest.requireActual(`./${language}`);
  expect(findDifferences(table, enResources)).toEqual(INTENDED[language] ?? {});
});

test('the comparison finds what a translation lost', () => {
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

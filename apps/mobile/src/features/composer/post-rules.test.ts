import type { ComposerParams } from '../../components/composer/open-composer';
import { mergeAttachments } from './attachments';
import { getInitialPost } from './initial-post';
import { isActionDisabled } from './is-action-disabled';
import { Action, defaultPost, type PostForm } from './post-form';

const { GIF, IMAGE, INVESTMENT_DECISION, PORTFOLIO, TRANSACTION } = Action;
const picture = mergeAttachments({ prev: [], next: ['blob:picture'] });
const gif = mergeAttachments({ prev: [], next: ['https://example.com/a.gif'] });
const apple = { symbol: 'US0378331005', ticker: 'AAPL' } as PostForm['securities'][number];
const bond = { symbol: 'XY0', ticker: '', short_name: 'Bond: 2 % | 2030' } as typeof apple;
const trade = { id: 1 } as PostForm['transaction'];
const activity = { code: 'abc', activity_type: 'GENERAL_QUESTION' } as PostForm['activity'];

const posts: [what: string, fields: Partial<PostForm>, disabled: Action[]][] = [
  ['no contents', {}, []],
  ['a picture', { attachments: picture }, [GIF, INVESTMENT_DECISION]],
  ['a GIF', { attachments: gif }, [IMAGE, INVESTMENT_DECISION]],
  ['instruments', { securities: [apple] }, [GIF, IMAGE, TRANSACTION]],
  ['a trade', { transaction: trade }, [INVESTMENT_DECISION, PORTFOLIO]],
  ['a preview', { preview_urls: ['https://example.com'] }, [GIF, IMAGE]],
  ['another post', { activity_type: 'SHARED' }, [INVESTMENT_DECISION, PORTFOLIO]],
  ['been published', { activity }, [INVESTMENT_DECISION, PORTFOLIO]],
];

test.each(posts)('actions that are disabled for a post that has %s', (_, fields, disabled) => {
  const post = { ...defaultPost, ...fields };
  const actions = [GIF, IMAGE, INVESTMENT_DECISION, PORTFOLIO, TRANSACTION];
  expect(actions.filter((action) => isActionDisabled(post, action))).toEqual(disabled);
});

const draft = { description_delta: { ops: [{ insert: 'Unsent\n' }] } };
const beginnings: [from: string, params: ComposerParams, text: string | undefined][] = [
  ['the feed', {}, 'Unsent\n'],
  ['an instrument', { preSelected: { securities: [apple] } }, '$AAPL'],
  ['a bond, which has no ticker', { preSelected: { securities: [bond] } }, '$Bond 2 % 2030'],
  ['a shared post', { type: 'SHARED', preSelected: { reposted: null } }, undefined],
  [
    'an old post without formatted text',
    { activity: { ...activity, description: 'Old' } as ComposerParams['activity'] },
    'Old\n',
  ],
];

test.each(beginnings)('the initial text when the composer is opened from %s', (_, params, text) => {
  expect(getInitialPost(params, draft).description_delta.ops[0]?.insert).toBe(text);
});

/*
 * Lets signed-in members read, change and delete their own account, and computes the country and
 * full name that the API shows for it. The account comes from the context, so a request never
 * names whose record it means. Both mutations pass their input through `refuse` before they touch
 * the store, so a refused request changes nothing. A deletion empties answered comments, drops the
 * member's other belongings from the state, and then removes files and sends the mail.
 */
import { givenFields, isTooLong, refuse } from '../api/input.ts';
import type { Subject } from '../api/subject.ts';
import { sendMail, TEAM_ADDRESS } from '../mail/outbox.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import { accountsOf } from '../state/belongings.ts';
import type { State } from '../state/state.ts';
import type { Account } from './account.ts';

type UserUpdate = Partial<
  Pick<
    Account,
    | 'country'
    | 'currency'
    | 'first_name'
    | 'landing'
    | 'language'
    | 'last_name'
    | 'multi_accounts'
    | 'settings'
    | 'tags'
    | 'tax_rate'
    | 'taxes_enabled'
  >
>;

const LONGEST_NAME = 100;
const MOST_TAGS = 100;
const LONGEST_SETTINGS = 20_000;

const countryNames = new Intl.DisplayNames('en', { fallback: 'none', type: 'region' });

/** The member's own record, which other members can't read. */
export const user: Subject = {
  signedIn: {
    async deleteUser({ payload }: { payload: { reason?: string | null } }, context) {
      const { account, files, store } = context;
      const reason = payload.reason ?? '';
      refuse({ reason: isTooLong(reason, 5000) });
      // Collected before the change, because afterwards the state no longer lists the member's
      // uploads and their ids would be lost.
      const uploads = store.state.uploads.filter(({ owner }) => owner === account.id);
      store.change((state) => {
        state.accounts = state.accounts.filter((other) => other !== account);
        removeBelongings(state, account);
      });
      await Promise.all(uploads.map(({ id }) => files.remove(id)));
      if (reason) {
        const subject = 'Reason for leaving';
        sendMail(context, { account: null, link: null, subject, text: reason, to: TEAM_ADDRESS });
      }
      return true;
    },
    me: (_, { account }) => account,
    updateUser({ payload }: { payload: UserUpdate }, { account, store }) {
      const fields = givenFields(payload);
      // The defaults only serve the checks below. What gets saved is `fields`, so an update
      // without tags doesn't clear the existing ones.
      const { country, currency, language, settings, tags = [], tax_rate = 0 } = fields;
      refuse({
        country: country !== undefined && !isCountry(country) && 'Unknown country.',
        currency: currency !== undefined && !isCurrency(currency) && 'Unknown currency.',
        first_name: isTooLong(fields.first_name, LONGEST_NAME),
        language: language !== undefined && !isLanguage(language) && 'Unknown language.',
        last_name: isTooLong(fields.last_name, LONGEST_NAME),
        settings: settings !== undefined && findSettingsFault(settings),
        tags:
          (tags.length > MOST_TAGS || tags.some((tag) => tag.length > LONGEST_NAME)) &&
          'Too many or too long.',
        tax_rate: !(tax_rate >= 0 && tax_rate <= 1) && 'A tax rate is between 0 and 1.',
      });
      store.change(() => Object.assign(account, fields));
      return account;
    },
  },
  types: {
    User: {
      country: toCountry,
      name: ({ first_name, last_name }: Account) => `${first_name} ${last_name}`.trim(),
    },
  },
};

/** Each list declares the owner of its items, so this also covers lists that are added later. */
function removeBelongings(state: State, { id }: Account) {
  // This has to come first: it clears the owner of answered comments, and that is why the filter
  // below keeps them.
  emptyAnsweredComments(state, id);
  const isOthers = (item: object) => !accountsOf(item).includes(id);
  const kept = Object.entries(state).map(([name, list]) => [
    name,
    Array.isArray(list) ? list.filter(isOthers) : list,
  ]);
  Object.assign(state, Object.fromEntries(kept));
}

/** Comments with answers stay as empty ones, without text and author. */
function emptyAnsweredComments({ comments }: State, id: string) {
  // Ids of comments that have an answer which stays. Say 1 and 2 are the member's, 2 answers 1,
  // and 3 by someone else answers 2. Going backwards, 3 adds 2, so 2 is emptied and adds 1, which
  // is emptied too. Without 3, neither is added and both are removed.
  const answered = new Set<number | null>();
  // Answers come later in the list than their comments.
  for (const comment of comments.toReversed()) {
    const isOwn = comment.owner === id;
    if (!isOwn || answered.has(comment.id)) {
      answered.add(comment.parent);
    }
    if (isOwn && answered.has(comment.id)) {
      Object.assign(comment, { deleted: true, message: '', owner: '', translations: {} });
    }
  }
}

export function toCountry({ country }: Account) {
  return { code: country, name: countryNames.of(country) };
}

export function isLanguage(code: string): boolean {
  // Checks the form only: "de" and "pt-BR" pass, "German" doesn't.
  return /^[a-z]{2}(-[A-Z]{2})?$/.test(code);
}

function isCountry(code: string): boolean {
  // The pattern goes first, because `of` throws a RangeError for malformed codes such as
  // "Switzerland".
  return /^[A-Z]{2}$/.test(code) && countryNames.of(code) !== undefined;
}

function findSettingsFault(settings: unknown) {
  // Arrays need their own check, since their `typeof` is "object" as well.
  return Array.isArray(settings) || typeof settings !== 'object'
    ? 'Settings are an object.'
    : isTooLong(JSON.stringify(settings), LONGEST_SETTINGS);
}

import { cleanEmail, findByEmail } from '../accounts/email.ts';
import { closeSessionsOf } from '../accounts/sessions.ts';
import type { AnswerRule } from '../answer-rules.ts';
import { BadInput } from '../http/body.ts';
import { isListing } from '../quotes/board.ts';
import type { QuoteSockets } from '../quotes/sockets.ts';
import type { Services } from '../services.ts';
import { act, deeds, type MemberAction } from './acting.ts';
import { outdateConnections } from './connections.ts';
import { addFollowers } from './crowd.ts';
import { addPosts, addThread } from './more-posts.ts';

const LONGEST_DELAY_MS = 10 * 60_000;
const MOST_POSTS = 10_000;
const MOST_FOLLOWERS = 5000;

export type Input = Record<string, unknown>;
export type Controls = Record<string, (input: Input) => unknown>;

/** The controls for tests, by method and path below `/sandbox/`. */
export function createControls(services: Services, sockets: QuoteSockets): Controls {
  const { answers, clock, events, files, quotes, store } = services;
  const readAccount = (email: unknown) => {
    const account = typeof email === 'string' && findByEmail(store.state, cleanEmail(email));
    check(account, '"email" must be the address of an account.');
    return account;
  };
  return {
    'GET health': () => ({ ok: true }),
    'GET outbox': () => store.state.mails,
    /** What the page `/sandbox/events` shows. */
    'GET event-log': () => events.events,
    /** With a time, the data are as if the sandbox had been started then. */
    'POST reset'({ now = null }) {
      clock.fix(readMoment(now));
      answers.clear();
      events.clear();
      files.clear();
      quotes.clear();
      store.reset();
    },
    /** An unknown name creates a flag. */
    'POST flags'({ name, enabled, payload }) {
      check(typeof name === 'string' && name, '"name" must be the name of a flag.');
      check(typeof enabled === 'boolean', '"enabled" must be true or false.');
      store.change((state) => {
        const known = state.flags.find((flag) => flag.name === name);
        const flag = { name, enabled, payload: payload ?? known?.payload ?? null };
        state.flags = known
          ? state.flags.map((other) => (other === known ? flag : other))
          : [...state.flags, flag];
      });
    },
    'POST connections/outdate': (input) => outdateConnections(input, store),
    'POST quotes'({ value, ...listing }) {
      check(isListing(listing), '"isin" and "currency" must be short texts.');
      check(isNumber(value, Number.MIN_VALUE), '"value" must be a positive number.');
      return quotes.publish(listing, value);
    },
    'POST answers'(input) {
      answers.add(readRule(input));
    },
    /** Answers with the codes of the new posts. */
    'POST posts'({ count = 1000, language = 'en' }) {
      check(isNumber(count, 1, MOST_POSTS), `"count" must be between 1 and ${MOST_POSTS}.`);
      check(typeof language === 'string', '"language" must have two letters, like "en".');
      return { codes: addPosts(services, count, language) };
    },
    /** Adds a long thread to a post, or to the newest one. */
    'POST thread'({ count = 100, post: code }) {
      const { posts } = store.state;
      const post = code === undefined ? posts.at(-1) : posts.find((other) => other.code === code);
      check(post, '"post" must be the code of a post.');
      check(isNumber(count, 1, MOST_POSTS), `"count" must be between 1 and ${MOST_POSTS}.`);
      return { parent: addThread(services, post, count), post: post.code };
    },
    /** Ends all sessions of a member. */
    'POST sessions/end'({ email }) {
      const account = readAccount(email);
      store.change((state) => closeSessionsOf(state, account));
    },
    /** Adds followers, to try long lists. */
    'POST followers'({ count = 500, email }) {
      const account = readAccount(email);
      check(isNumber(count, 1, MOST_FOLLOWERS), `"count" must be between 1 and ${MOST_FOLLOWERS}.`);
      store.change((state) => addFollowers(state, account, count, clock.now()));
    },
    /** Lets other members do something, so that the given one gets notices. */
    'POST community'({ apart = false, count = 1, deed, email }) {
      const account = readAccount(email);
      check(isDeed(deed), `"deed" must be one of: ${Object.keys(deeds).join(', ')}.`);
      check(isNumber(count, 1, MOST_FOLLOWERS), `"count" must be between 1 and ${MOST_FOLLOWERS}.`);
      check(typeof apart === 'boolean', '"apart" must be true or false.');
      act({ account, count, deed, isApart: apart }, services);
    },
    'POST sockets/drop': () => sockets.drop(),
    'POST clock'({ now }) {
      clock.fix(readMoment(now));
      return { now: clock.now() };
    },
  };
}

function isDeed(deed: unknown): deed is MemberAction {
  return typeof deed === 'string' && Object.hasOwn(deeds, deed);
}

function readRule(input: Input): AnswerRule {
  const { operation, kind, times = 1, done = false, status = 500, body = {}, ms } = input;
  check(typeof operation === 'string' && operation, '"operation" must name an operation.');
  check(isNumber(times, 1) && Number.isInteger(times), '"times" must be a whole number from 1 on.');
  check(typeof done === 'boolean', '"done" must be true or false.');
  const rule = { done, operation, times };
  switch (kind) {
    case 'network':
    case 'silence':
    case 'holes':
      return { ...rule, kind };
    case 'error':
      check(isNumber(status, 100, 599), '"status" must be between 100 and 599.');
      return { ...rule, kind, status, body };
    case 'delay':
      check(isNumber(ms, 0, LONGEST_DELAY_MS), `"ms" must be between 0 and ${LONGEST_DELAY_MS}.`);
      return { ...rule, kind, ms };
    default:
      throw new BadInput('"kind" must be "network", "silence", "error", "delay" or "holes".');
  }
}

function readMoment(now: unknown): Date | null {
  const moment = typeof now === 'string' ? new Date(now) : null;
  const valid = now === null || (moment && !Number.isNaN(moment.getTime()));
  check(valid, '"now" must be a time like "2026-03-02T09:00:00Z", or null.');
  return moment;
}

function isNumber(value: unknown, least: number, most = Number.MAX_VALUE): value is number {
  return typeof value === 'number' && value >= least && value <= most;
}

function check(valid: unknown, sentence: string): asserts valid {
  if (!valid) {
    throw new BadInput(sentence);
  }
}

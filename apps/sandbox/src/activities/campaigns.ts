/*
 * Holds a fixed list of advertising campaigns and derives one account from each, which stands as
 * the author of its advertisements. Ids come from the position in the list, and the id of the
 * account, its address, avatar and username all come from the campaign's id. Everything is built
 * once when the module is loaded, texts first, then campaigns, then accounts.
 */
import { type Account, createAccount, createProfile } from '../accounts/account.ts';
import type { Picture } from './texts/text.ts';

export interface Campaign {
  advertiser: string;
  colour: string;
  /** In the form of `activities/texts/text.ts`. */
  description: string;
  id: number;
  link_description: string;
  name: string;
  /**
   * Null for a campaign that advertises with text alone.
   */
  picture: Picture | null;
}

/** The kind of post that advertises. */
export const ADVERTISEMENT = 'AD';

/**
 * Added to the id of a campaign to get the id of its account. Other accounts must stay out of the
 * range just above it, or two accounts would share an id.
 */
const FIRST_ACCOUNT = 900_000;
/**
 * A fixed date instead of the current time, so the accounts are the same after each start.
 */
const FOUNDED = new Date('2024-01-02T09:00:00Z');

/** These companies are invented. */
const TEXTS: Omit<Campaign, 'id'>[] = [
  {
    advertiser: 'Slowkettle Tea',
    colour: '#3f7d58',
    description: 'Green numbers are nice. Green tea is reliable. Three sorts a month, by post.',
    link_description: 'The first box is on us',
    name: 'first-box',
    picture: 'desk',
  },
  {
    advertiser: 'Paperwhale',
    colour: '#2f5d8c',
    description:
      'Your broker sends forms. Your bank sends forms. Paperwhale swallows them all and gives back **one** tax return.',
    link_description: 'See how it works in two minutes',
    name: 'tax-season',
    picture: 'notebook',
  },
  {
    advertiser: 'Nightowl Trains',
    colour: '#5b4a9c',
    description: 'Fall asleep in Berlin, wake up in Florence. Breakfast is part of the ticket.',
    link_description: 'Beds from 49 euros',
    name: 'sleeper-summer',
    picture: 'landscape',
  },
  {
    advertiser: 'Pinecone Cover',
    colour: '#a35b1f',
    description: 'An insurance for bicycles that pays before you have walked home.',
    link_description: 'From 4 euros a month',
    name: 'bicycles',
    picture: 'city',
  },
  {
    advertiser: 'Jarful Savings',
    colour: '#b3405a',
    description:
      'One jar for the holidays, one for the washing machine, one for whatever comes. All of them earn interest.',
    link_description: 'Open your first jar',
    name: 'three-jars',
    picture: 'coins',
  },
  {
    advertiser: 'Rooftop & Daughters',
    colour: '#c08a10',
    description: 'Solar panels for people who rent: they move house when you do.',
    link_description: 'What your balcony could earn',
    name: 'balcony',
    picture: 'bars',
  },
  {
    advertiser: 'The Long Read Club',
    colour: '#39434f',
    description: 'Twelve books about money that have nothing to sell you. One each month.',
    link_description: 'Have a look at the list',
    name: 'twelve-books',
    picture: null,
  },
  {
    advertiser: 'Hedgehog Legal',
    colour: '#1f7a80',
    description: 'Terms and conditions, read for you and explained in five sentences.',
    link_description: 'Try it with one of yours',
    name: 'five-sentences',
    picture: 'notebook',
  },
];

/**
 * Ids count from 1 in the order of the list, so new campaigns belong at its end. Removing the
 * first one would turn campaign 2 into 1 and its account from 900002 into 900001, along with its
 * avatar and username.
 */
export const campaigns: Campaign[] = TEXTS.map((text, index) => ({ ...text, id: index + 1 }));

/**
 * Account ids are strings: campaign 3 belongs to account "900003". Posts that advertise need this
 * same value as their owner to be shown under the advertiser.
 */
export const accountOf = ({ id }: Campaign) => String(FIRST_ACCOUNT + id);

/**
 * Accounts of advertisers are only shown above their posts. They can't sign in, be followed or be
 * found.
 */
export const advertisers: Account[] = campaigns.map((campaign) =>
  createAccount(`${campaign.id}@advertisers.example`, FOUNDED, {
    id: accountOf(campaign),
    first_name: campaign.advertiser,
    profile: createProfile({
      avatar: `/advertisers/${campaign.id}.svg`,
      is_public: true,
      username: `advertiser.${campaign.id}`,
    }),
  }),
);

import { allocation } from './allocation.ts';
import { brokerForm } from './broker-form.ts';
import { browserPages } from './browser-pages.ts';
import { community } from './community.ts';
import { dividends } from './dividends.ts';
import { filterSheet } from './filter-sheet.ts';
import { hiddenAmounts } from './hidden-amounts.ts';
import { instrument } from './instrument.ts';
import { invitation } from './invitation.ts';
import { lostNetwork } from './lost-network.ts';
import { messages } from './messages.ts';
import { moderation } from './moderation.ts';
import { notices } from './notices.ts';
import { onboarding } from './onboarding.ts';
import { performance } from './performance.ts';
import { pictures } from './pictures.ts';
import { plaid } from './plaid.ts';
import { portfolioChart } from './portfolio-chart.ts';
import { portfolioOrder } from './portfolio-order.ts';
import { profile } from './profile.ts';
import { profileForm } from './profile-form.ts';
import { profilePicture } from './profile-picture.ts';
import { publishing } from './publishing.ts';
import { reactions } from './reactions.ts';
import { reading } from './reading.ts';
import { search } from './search.ts';
import { settings } from './settings.ts';
import { sharing } from './sharing.ts';
import { statements } from './statements.ts';
import type { Step } from './step.ts';
import { taxes } from './taxes.ts';
import { tour } from './tour.ts';
import { transactionForm } from './transaction-form.ts';
import { transactionList } from './transaction-list.ts';
import { wallet } from './wallet.ts';
import { watchlist } from './watchlist.ts';
import { writing } from './writing.ts';
import { yearlyReview } from './yearly-review.ts';

/** All steps in their order. Add one for each new feature. */
export const STEPS: Step[] = [
  filterSheet,
  portfolioChart,
  hiddenAmounts,
  sharing,
  yearlyReview,
  performance,
  dividends,
  allocation,
  transactionList,
  transactionForm,
  statements,
  brokerForm,
  plaid,
  wallet,
  search,
  lostNetwork,
  watchlist,
  instrument,
  settings,
  reading,
  invitation,
  profile,
  profileForm,
  profilePicture,
  pictures,
  reactions,
  community,
  notices,
  messages,
  writing,
  publishing,
  portfolioOrder,
  taxes,
  browserPages,
  // From here on, other members are signed in.
  moderation,
  onboarding,
  tour,
];

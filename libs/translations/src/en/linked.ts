import { activities } from './activities';
import { ads } from './ads';
import { benchmarking } from './benchmarking';
import { cameraRoll } from './camera-roll';
import { communityDeprecated } from './community-deprecated';
import { countries } from './countries';
import { dashboard } from './dashboard';
import { instrument } from './instrument';
import { languages } from './languages';
import { markets } from './markets';
import { moderation } from './moderation';
import { notifications } from './notifications';
import { profile } from './profile';
import { reactions } from './reactions';
import { referral } from './referral';
import { relations } from './relations';
import { reports } from './reports';
import { search } from './search';
import { seo } from './seo';
import { tools } from './tools';
import { transactions } from './transactions';

/** The texts of screens that links open, without those of the first screens. */
export const linkedTexts = {
  activities,
  ads,
  benchmarking,
  camera_roll: cameraRoll,
  community_deprecated: communityDeprecated,
  countries,
  dashboard,
  instrument,
  languages,
  markets,
  moderation,
  notifications,
  profile,
  reactions,
  referral,
  relations,
  reports,
  search,
  seo,
  tools,
  transactions,
};

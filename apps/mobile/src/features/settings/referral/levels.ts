import type { Translate } from '@korvane/translations';
import badge1 from '../../../assets/images/referral/badge-1.png';
import badge3 from '../../../assets/images/referral/badge-3.png';
import badge10 from '../../../assets/images/referral/badge-10.png';

export const LEVEL = { SUPPORTER: 'SUPPORTER', INSIDER: 'INSIDER', HERO: 'HERO' } as const;
export const LEVEL_STATUS = { LOCKED: 'LOCKED', UNLOCKED: 'UNLOCKED' } as const;

/** How many friends have to register for each level, and its reward. */
const LEVELS = [
  { level: LEVEL.SUPPORTER, stepLimit: 1, period: 'month', count: 1, image: badge1 },
  { level: LEVEL.INSIDER, stepLimit: 3, period: 'month', count: 3, image: badge3 },
  { level: LEVEL.HERO, stepLimit: 10, period: 'year', count: 1, image: badge10 },
] as const;

type Options = {
  t: Translate;
  successInvites: number;
};

/** The levels of the referral programme with the member's progress. */
export const getLevelsData = ({ t, successInvites }: Options) =>
  LEVELS.map(({ period, count, ...level }) => ({
    ...level,
    label: t(`referral:receive_korvane_premium_${period}`, { count }),
    freePeriod: t(`referral:${period}`, { count }),
    status: successInvites < level.stepLimit ? LEVEL_STATUS.LOCKED : LEVEL_STATUS.UNLOCKED,
  }));

export type Level = ReturnType<typeof getLevelsData>[number];

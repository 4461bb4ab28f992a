import { ACTIVITY_TO_LOCALE } from '@korvane/activities';
import { CustomActivityType } from '@korvane/gql';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { capitalize } from 'es-toolkit/string';
import type { ReactedPost } from '../use-reactions-entity-query';
import { Line } from './Line';

type Props = { activity: ReactedPost };
type Data = { marketOpinion?: string } | null;

/** A member's post in one line: its kind, and its instruments or its opinion. */
export const CustomActivity = ({ activity }: Props) => {
  const { t } = useTranslation();
  const { activity_type, data, reposted, securities } = activity;
  if (activity_type === CustomActivityType.SHARED) {
    const name = reposted?.profile?.first_name;
    return <Line>{reposted && t('activities:shared_post_details', { name })}</Line>;
  }
  const key = ACTIVITY_TO_LOCALE[activity_type];
  const opinion = (data as Data)?.marketOpinion;
  const detail =
    activity_type === CustomActivityType.MARKET_OPINION
      ? opinion && t(toUncheckedKey(`tools:${opinion}`))
      : securities?.flatMap(({ instrument }) => instrument?.short_name || []).join(', ');
  return <Line>{[key && capitalize(t(key)), detail].filter(Boolean).join(': ')}</Line>;
};

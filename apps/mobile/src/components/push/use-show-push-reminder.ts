import { FALLBACKS, useFeatureFlagConstantVariant } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppOpens } from '../../store/selectors/tracking';
import { PushActivationSource } from './activation-source';
import { PushReminder } from './push-reminder';

interface Portfolios {
  loading: boolean;
  /** Without the samples. */
  dashboardsCount: number;
}

/** Invites who looks at a portfolio of their own to allow push messages. */
export const useShowPortfolioPushReminder = ({ loading, dashboardsCount }: Portfolios) => {
  const isFocused = useIsFocused();
  const isTime = isFocused && !loading && dashboardsCount > 0;
  useEffect(() => {
    if (isTime) PushReminder.instance().open({ source: PushActivationSource.PORTFOLIO });
  }, [isTime]);
};

/** Gives a function that invites who wants to hear of others, if they come often enough. */
export const useShowSocialPushReminder = () => {
  const opens = useAppOpens();
  const least = useFeatureFlagConstantVariant(
    'social_push_prompt_trigger_constant',
    FALLBACKS.SOCIAL_PUSH_TRIGGER,
  );
  return () => {
    if (least !== undefined && opens >= least) {
      PushReminder.instance().open({ source: PushActivationSource.SOCIAL });
    }
  };
};

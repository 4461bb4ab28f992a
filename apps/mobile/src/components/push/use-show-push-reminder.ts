import { FALLBACKS, useFeatureFlagConstantVariant } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppOpens } from '../../store/selectors/tracking';
import { PushActivationSource } from './activation-source';
import { PushReminder } from './push-reminder';

interface Portfolios {
  loading: boolean;
  /** Number of portfolios without the sample portfolios. */
  dashboardsCount: number;
}

/** Invites users with a portfolio of their own to allow push messages. */
export const useShowPortfolioPushReminder = ({ loading, dashboardsCount }: Portfolios) => {
  const isFocused = useIsFocused();
  const isTime = isFocused && !loading && dashboardsCount > 0;
  useEffect(() => {
    if (isTime) PushReminder.instance().open({ source: PushActivationSource.PORTFOLIO });
  }, [isTime]);
};

/** Returns a function that shows the invitation to users who open the application often. */
export const useShowSocialPushReminder = () => {
  const opens = useAppOpens();
  const minimum = useFeatureFlagConstantVariant(
    'social_push_prompt_trigger_constant',
    FALLBACKS.SOCIAL_PUSH_TRIGGER,
  );
  return () => {
    if (minimum !== undefined && opens >= minimum) {
      PushReminder.instance().open({ source: PushActivationSource.SOCIAL });
    }
  };
};

import { UserLanding } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useLanding, userLandingSelector } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { HomeOutlined } from '@korvane/ui-kit/icons/HomeOutlined';
import { PieChartOutlined } from '@korvane/ui-kit/icons/PieChartOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import type { ReactElement } from 'react';
import { useDispatch } from 'react-redux';
import { CheckboxCard } from '../../controls/CheckboxCard';
import { Page } from '../../controls/Page';
import { RadioGroup } from '../../controls/RadioGroup';
import { useChoice } from '../../hooks/use-choice';
import { makeScreen } from '../../navigation/make-screen';
import { updateUser } from '../../store/auth-slice';
import { useUserLanding } from '../../store/selectors/user';
import { TEST_IDS } from '../../test-ids';

const { FEED, PORTFOLIO, WATCHLIST } = TEST_IDS.SUBSCRIPTION;

const OPTIONS = [
  {
    labelKey: 'settings:social_feed',
    icon: <HomeOutlined />,
    landing: UserLanding.FEED,
    testID: FEED,
  },
  {
    labelKey: 'dashboard:portfolio',
    icon: <PieChartOutlined />,
    landing: UserLanding.DASHBOARD,
    testID: PORTFOLIO,
  },
  {
    labelKey: 'markets:watchlist',
    icon: <StarOutlined />,
    landing: UserLanding.WATCHLIST,
    testID: WATCHLIST,
  },
] as const;

/** Selects the tab with which the application opens. */
const HomeIndividualize = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const client = useQueryClient();
  const { update } = useLanding();
  const choose = useChoice<UserLanding | undefined>({
    show: (landing) => dispatch(updateUser({ landing })),
    async save(landing) {
      if (landing) await update(landing);
      return userLandingSelector(client);
    },
  });
  return (
    <Page hasPadding type={Page.TYPES.SCROLL}>
      <RadioGroup label={t('settings:individual_home_screen')} style={styles.options}>
        {OPTIONS.map(({ labelKey, ...option }) => (
          <HomeOptionView
            key={option.landing}
            {...option}
            label={t(labelKey)}
            onPress={() => choose(option.landing)}
          />
        ))}
      </RadioGroup>
    </Page>
  );
};

type OptionProps = {
  label: string;
  landing: UserLanding;
  icon: ReactElement;
  testID: string;
  onPress?: () => void;
};

export const HomeOptionView = ({ label, landing, icon, testID, onPress }: OptionProps) => (
  <CheckboxCard
    onChange={onPress}
    testID={testID}
    text={label}
    value={useUserLanding() === landing}
  >
    {icon}
  </CheckboxCard>
);

export const HomeIndividualizeScreen = makeScreen(HomeIndividualize, {
  safeAreaProps: { skip: true },
});

const styles = RStyleSheet.create({ options: { gap: 12, paddingTop: 16 } });

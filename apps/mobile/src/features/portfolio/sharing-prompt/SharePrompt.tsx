import { useShareDashboard } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { PercentOutlined } from '@korvane/ui-kit/icons/PercentOutlined';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { EVENTS, Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDashboardShare } from '../../../components/share/entity-shares';
import { TEST_IDS } from '../../../test-ids';
import { ShareCheckboxes } from './ShareCheckboxes';

/** The fields of the API that hide parts of a shared portfolio. */
const FORM = { COVERED: 'covered', COVERED_AUTHOR: 'covered_author' } as const;

export type ShareChoice = { [Field in (typeof FORM)[keyof typeof FORM]]: boolean };

/** The default hides as much as possible, because a shared link can't be taken back. */
const LEAST: ShareChoice = { covered: true, covered_author: true };

type Props = {
  /** The UUID of a portfolio, or of the aggregated one. */
  uuid: string;
  /** The options of an attempt that has failed. */
  former?: ShareChoice;
  /** Called before the link is created. */
  onShare: () => void;
  onFail?: (choice: ShareChoice) => void;
  /** The shared part of the portfolio, for analytics. */
  name?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** Lets the user choose what others can see of a portfolio, and shares it. */
export const SharePrompt = ({
  uuid,
  former = LEAST,
  onShare,
  onFail,
  name,
  buttonStyle,
  style,
}: Props) => {
  const { t } = useTranslation();
  const [payload, setPayload] = useState(former);
  const [, getCode] = useShareDashboard(uuid);
  const share = useDashboardShare({
    analytics: {
      event: EVENTS.DASHBOARD_SHARED,
      payload: { dashboard_id: uuid, source: 'dashboard', ...(name && { name }) },
    },
  });

  const press = async () => {
    onShare();
    try {
      await share({ entityCode: () => getCode({ payload }) });
    } catch (error) {
      Logger.error(error);
      Toast.error();
      onFail?.(payload);
    }
  };
  const choose = (field: keyof ShareChoice, value: boolean) => ({
    name: field,
    value: payload[field] === value,
    onChange: () => setPayload({ ...payload, [field]: value }),
  });
  return (
    <View style={style}>
      <ShareCheckboxes
        checkboxes={[
          {
            ...choose(FORM.COVERED, false),
            icon: <DollarOutlined />,
            testID: TEST_IDS.DASHBOARD.SHOW_ABSOLUTE_CHECKBOX,
            text: t('activities:absolute_values'),
          },
          {
            ...choose(FORM.COVERED, true),
            icon: <PercentOutlined />,
            testID: TEST_IDS.DASHBOARD.SHOW_RELATIVE_CHECKBOX,
            text: t('activities:relative_values'),
          },
        ]}
        title={t('activities:displayed_value')}
      />
      <ShareCheckboxes
        checkboxes={[
          {
            ...choose(FORM.COVERED_AUTHOR, false),
            testID: TEST_IDS.DASHBOARD.SHARE_USERNAME_CHECKBOX,
            text: t('dashboard:show_username'),
          },
          {
            ...choose(FORM.COVERED_AUTHOR, true),
            testID: TEST_IDS.DASHBOARD.HIDE_USERNAME_CHECKBOX,
            text: t('dashboard:hide_username'),
          },
        ]}
        style={styles.author}
        title={t('dashboard:displayed_username')}
      />
      <Button
        iconStart={<ShareOutlined />}
        onPress={press}
        size="large"
        style={[styles.button, buttonStyle]}
        testID={TEST_IDS.DASHBOARD.SHARE_BUTTON}
      >
        {t('shared:share')}
      </Button>
    </View>
  );
};

const styles = RStyleSheet.create({ author: { marginTop: 10 }, button: { marginTop: 24 } });

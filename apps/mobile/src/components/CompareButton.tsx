import type { BenchmarkInstrument } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { Button, px2dp, RStyleSheet } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { ROUTE } from '../navigation/route';
import { navigate } from '../navigation/service';
import { TEST_IDS } from '../test-ids';
import { useAuthPermission } from './GuestSheet/use-auth-permission';

declare module '../navigation/route-params' {
  interface RouteParams {
    [ROUTE.BENCHMARKING.stack]: Props;
  }
}

/** What to start the comparison with. */
type Props = { instrument?: BenchmarkInstrument; uuid?: string };

/** Opens the screen that compares a chart with others. */
export const CompareButton = ({ instrument, uuid }: Props) => {
  const { t } = useTranslation();
  const { SEARCH: screen, stack } = ROUTE.BENCHMARKING;
  return (
    <Button
      color="link"
      contentAlign="right"
      iconStart={<PlusOutlined />}
      onPress={useAuthPermission(() => navigate(stack, { screen, instrument, uuid }))}
      size="small"
      style={styles.button}
      testID={TEST_IDS.BENCHMARKING.COMPARE_BUTTON}
      type="text"
    >
      {t('benchmarking:benchmark')}
    </Button>
  );
};

/** Height of the button, including its margins. */
export const COMPARE_HEIGHT = px2dp(40);

const styles = RStyleSheet.create({
  button: { alignSelf: 'flex-end', height: 24, marginVertical: 8, marginRight: 8 },
});

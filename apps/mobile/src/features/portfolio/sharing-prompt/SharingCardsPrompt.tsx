import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { Divider } from '../../../controls/Divider';
import { TEST_IDS } from '../../../test-ids';
import { PreviewSwiperSelect } from './PreviewSwiperSelect';
import type { Preview } from './use-second-dashboard-previews';
import { type SharingChoice, useSharingState } from './use-sharing-state';
import { VisibilitySettings } from './VisibilitySettings';

type Props = {
  previews: readonly Preview[];
  onShare: (choice: SharingChoice) => void;
  pending: boolean;
};

/** Offers to share the aggregated portfolio, with a choice of pictures and options. */
export const SharingCardsPrompt = ({ previews, onShare, pending }: Props) => {
  const { t } = useTranslation();
  const { kind, setKind, swiperItems, ...visibility } = useSharingState(previews);
  const { shareAbsolute, shareUsername } = visibility;
  return (
    <>
      <PreviewSwiperSelect items={swiperItems} onChange={setKind} />
      <Typography.Headline align="center" headingLevel={2} size="large" style={styles.title}>
        {t('dashboard:sharing_portfolio_title')}
      </Typography.Headline>
      <Typography align="center" color="secondary" size="large">
        {t('dashboard:sharing_portfolio_description')}
      </Typography>
      <Divider style={styles.divider} />
      <VisibilitySettings {...visibility} />
      <Button
        iconEnd={<SendOutlined />}
        loading={pending}
        onPress={() => onShare({ kind, shareAbsolute, shareUsername })}
        size="large"
        style={styles.button}
        testID={TEST_IDS.DASHBOARD.SHARE_BUTTON}
      >
        {t('dashboard:sharing_portfolio_cta')}
      </Button>
    </>
  );
};

const styles = RStyleSheet.create({
  title: { marginTop: 8, marginBottom: 8 },
  // As wide as the sheet.
  divider: { marginVertical: 24, marginHorizontal: -16 },
  button: { marginTop: 24 },
});

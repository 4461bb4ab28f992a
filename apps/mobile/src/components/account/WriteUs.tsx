import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { TEST_IDS } from '../../test-ids';
import { openKorvaneSupportLink } from '../../utils/support-mail';

/** Link to the support. */
export const WriteUs = () => {
  const { t } = useTranslation();
  return (
    <Typography
      color="link"
      onPress={openKorvaneSupportLink}
      size="medium"
      style={styles.link}
      testID={TEST_IDS.VERIFICATION.OPEN_KORVANE_LINK}
      weight="bold"
    >
      {t('auth:write_us').trim()}
    </Typography>
  );
};

// Makes the touch area larger than the text.
const styles = RStyleSheet.create({ link: { margin: -12, padding: 12 } });

import { isPaidDividend } from '@korvane/dividends';
import { getDividendsLastPayoutDate } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { Section } from '../Section';

/** Shown instead of the key figures if the instrument pays dividends irregularly. */
export const InstrumentDividendsLastPayoutDate = ({
  dividends,
}: {
  dividends: readonly { pay_date: string }[];
}) => {
  const { t, i18n } = useTranslation();
  // Announced dividends aren't paid yet.
  const date = getDividendsLastPayoutDate(dividends.filter(isPaidDividend), i18n.language);
  if (!date) return null;
  return (
    <Section title={t('instrument:general')}>
      <Typography>{t('instrument:dividends_last_payout_date', { date })}</Typography>
    </Section>
  );
};

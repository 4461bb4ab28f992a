import { isPaidDividend } from '@korvane/dividends';
import { getDividendsLastPayoutDate } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { Section } from '../Section';

/** Stands for the key figures of an instrument that pays as it likes. */
export const InstrumentDividendsLastPayoutDate = ({
  dividends,
}: {
  dividends: readonly { pay_date: string }[];
}) => {
  const { t, i18n } = useTranslation();
  // Some are only announced.
  const date = getDividendsLastPayoutDate(dividends.filter(isPaidDividend), i18n.language);
  if (!date) return null;
  return (
    <Section title={t('instrument:general')}>
      <Typography>{t('instrument:dividends_last_payout_date', { date })}</Typography>
    </Section>
  );
};

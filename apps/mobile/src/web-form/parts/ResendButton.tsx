/*
 * Counts down the seconds and then offers a button that requests another code. Every new value of
 * seconds starts one timeout for the next, so the chain stops by itself at zero.
 */
import { Trans, useTranslation } from '@korvane/translations';
import { Button, Typography } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';

type Props = {
  /** Seconds until the user can request another code. */
  count: number;
  onPress(): Promise<void>;
};

export const ResendButton = ({ count, onPress }: Props) => {
  const { t } = useTranslation();
  // The prop gives just the initial value. A changed count doesn't restart the countdown of a
  // mounted button.
  const [seconds, setSeconds] = useState(count);
  const [isAsking, setIsAsking] = useState(false);
  useEffect(() => {
    if (seconds <= 0) return;
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    // Stops a pending tick when the button unmounts.
    return () => clearTimeout(timer);
  }, [seconds]);

  if (seconds > 0) {
    return (
      <Typography align="center" color="secondary" size="medium">
        <Trans
          components={{ bold: <Typography color="secondary" size="medium" weight="bold" /> }}
          i18nKey="portfolio_import:import_via_api_resend_code_waiting"
          t={t}
          values={{ count: seconds }}
        />
      </Typography>
    );
  }
  return (
    <Button
      loading={isAsking}
      onPress={async () => {
        // The button shows that it is loading until the request has resolved.
        setIsAsking(true);
        await onPress();
        setIsAsking(false);
      }}
      type="plaintext"
    >
      {t('portfolio_import:import_via_api_resend_code')}
    </Button>
  );
};

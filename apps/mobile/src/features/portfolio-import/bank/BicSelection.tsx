import type { Bic } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { useState } from 'react';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { CheckboxCard } from '../../../controls/CheckboxCard';
import { RadioGroup } from '../../../controls/RadioGroup';

type Props = {
  open: boolean;
  onClose: () => void;
  bics: readonly Bic[];
  onSelect: (id: number, bic: string) => void;
};

export const BicSelection = ({ open, onClose, bics, onSelect }: Props) => {
  const { t } = useTranslation();
  const [bic, setBic] = useState<string>();
  const chosen = bics.find((one) => one.bic === bic);
  const confirm = () => {
    if (!chosen) return;
    onSelect(chosen.id, chosen.bic);
    onClose();
  };
  return (
    <BottomSheet
      classes={{ content: styles.content }}
      onClose={onClose}
      open={open}
      title={t('portfolio_import:choose_bic')}
    >
      <RadioGroup label={t('portfolio_import:choose_bic')} style={styles.content}>
        {bics.map((one) => (
          <CheckboxCard
            key={one.bic}
            onChange={() => setBic(one.bic)}
            text={one.bic}
            value={one === chosen}
          />
        ))}
      </RadioGroup>
      <Button block disabled={!chosen} onPress={confirm} size="hero" style={styles.button}>
        {t('shared:confirm')}
      </Button>
    </BottomSheet>
  );
};

const styles = RStyleSheet.create({ content: { gap: 12 }, button: { marginTop: 12 } });

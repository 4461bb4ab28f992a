import { useTranslation } from '@korvane/translations';
import { NumberedTag } from '@korvane/ui-kit';
import { formatNumber } from '@korvane/utils';
import { SensitiveInfo } from '../../../components/SensitiveInfo';

type Props = { amount?: number; covered?: boolean };

/** How many units are held. */
export const PositionAmountTag = ({ amount = 0, covered = false }: Props) => {
  const { i18n } = useTranslation();
  const units = formatNumber(Math.abs(amount), { locale: i18n.language, minimumFractionDigits: 0 });
  const text = `${amount < 0 ? '-' : ''}x${units}`;
  return (
    <SensitiveInfo covered={covered} sensitive>
      <NumberedTag>{text}</NumberedTag>
    </SensitiveInfo>
  );
};

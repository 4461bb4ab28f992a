import { useTranslation } from '@korvane/translations';
import { NumberedTag, RStyleSheet } from '@korvane/ui-kit';
import { formatNumber } from '@korvane/utils';
import { View } from 'react-native';
import { SensitiveInfo } from '../../../components/SensitiveInfo';

type Props = { amount?: number; covered?: boolean };

/** Shows how many units are held. */
export const PositionAmountTag = ({ amount = 0, covered = false }: Props) => {
  const { i18n } = useTranslation();
  const units = formatNumber(Math.abs(amount), { locale: i18n.language, minimumFractionDigits: 0 });
  const text = `${amount < 0 ? '-' : ''}x${units}`;
  return (
    <View style={styles.room}>
      <SensitiveInfo covered={covered} sensitive>
        <NumberedTag adjustsFontSizeToFit numberOfLines={1}>
          {text}
        </NumberedTag>
      </SensitiveInfo>
    </View>
  );
};

// A long number shrinks before the ticker beside it does.
const styles = RStyleSheet.create({ room: { flexShrink: 4 } });

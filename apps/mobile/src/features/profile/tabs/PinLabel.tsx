import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { PinOutlined } from '@korvane/ui-kit/icons/PinOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';

export const PinLabel = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <View style={[styles.row, style]}>
      <SvgContainer color={palette.textContrast} size={16}>
        <PinOutlined />
      </SvgContainer>
      <Typography color="inverted" size="medium" weight="bold">
        {t('activities:pinned_post')}
      </Typography>
    </View>
  );
};

const styles = RStyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });

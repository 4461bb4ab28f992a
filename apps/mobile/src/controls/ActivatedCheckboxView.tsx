import { px2dp, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import { CheckMark } from './CheckMark';

/** A check mark on a filled circle, for a chosen option. */
export const ActivatedCheckboxView = ({ size = 24 }: { size?: number }) => {
  const { palette } = useTheme();
  const diameter = px2dp(size);
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: diameter,
        height: diameter,
        borderRadius: diameter,
        backgroundColor: palette.checkboxCheckedBg,
      }}
    >
      <CheckMark />
    </View>
  );
};

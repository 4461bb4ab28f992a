import { px2dp, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import { CheckMark } from './CheckMark';

/** The check mark of what has been chosen. */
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

import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createDynamicStyles } from '../../styles/dynamic-styles';
import type { TypographyProps } from '../Typography/Base';
import { Typography } from '../Typography/Typography';
import { tagStyles } from './Tag';
import { type NUMBERED_TAG_SIZE, TYPOGRAPHY_SIZE_BY_NUMBERED_TAG_SIZE } from './values';

type Props = Omit<TypographyProps, 'size' | 'style'> & {
  size?: (typeof NUMBERED_TAG_SIZE)[number];
  style?: StyleProp<ViewStyle>;
};

/** A short number on a grey pill. */
export const NumberedTag = ({ size = 'default', style, children, ...props }: Props) => {
  const styles = useStyles();
  return (
    <View style={style}>
      <View style={[tagStyles.pill, styles.container]}>
        <Typography.Numeric
          {...props}
          size={TYPOGRAPHY_SIZE_BY_NUMBERED_TAG_SIZE[size]}
          style={styles.text}
        >
          {children}
        </Typography.Numeric>
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  container: { justifyContent: 'center', backgroundColor: palette.numberedTagBackground },
  text: { color: palette.numberedTagText },
}));

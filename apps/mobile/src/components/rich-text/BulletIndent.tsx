import { createDynamicStyles, px2dp } from '@korvane/ui-kit';
import { View } from 'react-native';

const SIZE = 4;
const MARGIN_START = { 0: 5, 1: 20 };
const MARGIN_END = 10;

/** Lists have two levels. Other values are shown on the first one. */
const getLevel = (indent: number) => (indent === 1 ? 1 : 0);

/** The space that a bullet takes from the width of its line. */
export const getBulletWidth = (indent: number) =>
  px2dp(MARGIN_START[getLevel(indent)] + SIZE + MARGIN_END);

export const BulletIndent = ({ indent }: { indent: number }) => {
  const styles = useStyles();
  return <View style={[styles.dot, getLevel(indent) === 1 && styles.ring]} />;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  dot: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    marginTop: 8,
    marginStart: MARGIN_START[0],
    marginEnd: MARGIN_END,
    backgroundColor: palette.textPrimary,
  },
  ring: {
    marginStart: MARGIN_START[1],
    backgroundColor: 'transparent',
    borderWidth: 1,
    borderColor: palette.textPrimary,
  },
}));

import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** The path draws the top left corner; the others are mirrored. */
const CORNERS = [
  { top: 0, left: 0 },
  { top: 0, right: 0, transform: [{ scaleX: -1 }] },
  { bottom: 0, left: 0, transform: [{ scaleY: -1 }] },
  { bottom: 0, right: 0, transform: [{ scaleX: -1 }, { scaleY: -1 }] },
];

/** Shows where to hold the QR code. */
export const AimingFrame = () => (
  <View pointerEvents="none" style={styles.area}>
    <View style={styles.frame}>
      {CORNERS.map((corner, index) => (
        <View key={String(index)} style={[styles.corner, corner]}>
          <Svg height="100%" viewBox="0 0 33 32" width="100%">
            <Path
              d="M2.5 32V12.5a10 10 0 0 1 10-10H33"
              fill="none"
              stroke="white"
              strokeWidth={5}
            />
          </Svg>
        </View>
      ))}
    </View>
  </View>
);

const styles = RStyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  frame: { width: 200, height: 200, marginBottom: 100 },
  corner: { position: 'absolute', width: 33, height: 32 },
});

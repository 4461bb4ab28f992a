import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { PortfolioSensitiveInfo } from '../../../../components/SensitiveInfo';
import { DonutChart } from './DonutChart';
import { type ChartSector, getColors, isDefaultIndex } from './slices';

type Props = {
  sections: readonly ChartSector[];
  half?: boolean;
  /** The text in the middle: a figure and its description. */
  title: string;
  description: string;
  /** Whether the figure is an amount of money. */
  isSensitive?: boolean;
  /** The index of the highlighted slice. All others are faded. */
  activeSlice: number;
  onSlicePress?: (index: number) => void;
  onBackgroundClick?: () => void;
};

/** A donut chart with a text in the middle. */
export const AnalyticsChart = ({
  sections,
  half = false,
  title,
  description,
  isSensitive = false,
  activeSlice,
  ...presses
}: Props) => {
  const { mainColors, defaultColors } = getColors(sections.length);
  const colorScale = isDefaultIndex(activeSlice)
    ? mainColors
    : defaultColors.map((color, index) =>
        index === activeSlice ? (mainColors[index] ?? color) : color,
      );
  const figure = (
    <Typography.Numeric adjustsFontSizeToFit align="center" numberOfLines={1} size="large">
      {title}
    </Typography.Numeric>
  );
  const words = (
    <Typography.Headline
      align="center"
      color="secondary"
      numberOfLines={1}
      size="small"
      style={styles.description}
    >
      {description}
    </Typography.Headline>
  );
  return (
    <DonutChart
      {...presses}
      colorScale={colorScale}
      data={sections}
      half={half}
      renderChildren={(height, width) => (
        <View
          style={[
            styles.text,
            { width: width * 0.65, height: height * 0.65 },
            half && styles.bottom,
          ]}
        >
          {!half && words}
          <View style={styles.figure}>
            {isSensitive ? (
              <PortfolioSensitiveInfo sensitive>{figure}</PortfolioSensitiveInfo>
            ) : (
              figure
            )}
          </View>
          {half && words}
        </View>
      )}
    />
  );
};

const styles = RStyleSheet.create({
  text: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  description: { marginVertical: 4 },
  // A long amount shrinks to fit into the ring.
  figure: { maxWidth: '100%' },
});

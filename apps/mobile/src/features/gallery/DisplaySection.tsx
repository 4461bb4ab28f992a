/*
 * Shows performance values, tags, progress bars and spinners in the sizes and colours listed by
 * the ui-kit's constants. The progress bars share one percentage, which the link below them moves
 * forward. The other examples are static.
 */
import {
  NumberedTag,
  PerformanceValue,
  ProgressBar,
  Spinner,
  Tag,
  Typography,
  useTheme,
} from '@korvane/ui-kit';
import {
  NUMBERED_TAG_SIZE,
  PERFORMANCE_VALUE_SIZES,
  PROGRESS_BAR_COLORS,
  SPINNER_SIZE,
  TAG_COLORS,
} from '@korvane/ui-kit/constants';
import { useState } from 'react';
import { View } from 'react-native';
import { Row, Section } from './Section';

/**
 * Plain strings that nothing here parses. The loss has no minus sign, so its direction comes from
 * isPositive={false} alone, and the zero is shown with colored={false}.
 */
const TEXTS = {
  gain: '3.21 %',
  loss: '€1,208.40',
  none: '0.00 %',
  amount: 'x 12.5',
  next: 'Move on',
};

export const DisplaySection = () => {
  // Needed for the spinners of each size, which get an explicit colour; the last spinner shows the
  // defaults.
  const { palette } = useTheme();
  // Each press adds 35 and wraps at 100, so the bars go from 30 to 65, 0, 35, 70 and 5. This shows
  // growing, shrinking and empty bars, but the value never reaches 100.
  const [percent, setPercent] = useState(30);
  return (
    <>
      <Section title="Gains and losses">
        {PERFORMANCE_VALUE_SIZES.map((size) => (
          <Row key={size}>
            <PerformanceValue size={size}>{TEXTS.gain}</PerformanceValue>
            <PerformanceValue isPositive={false} size={size}>
              {TEXTS.loss}
            </PerformanceValue>
            <PerformanceValue colored={false} size={size}>
              {TEXTS.none}
            </PerformanceValue>
            <PerformanceValue size={size} withIcon={false}>
              {TEXTS.gain}
            </PerformanceValue>
          </Row>
        ))}
      </Section>
      <Section title="Tags">
        <Row>
          {TAG_COLORS.map((color) => (
            <Tag key={color} color={color}>
              {color}
            </Tag>
          ))}
          {NUMBERED_TAG_SIZE.map((size) => (
            <NumberedTag key={size} size={size}>
              {TEXTS.amount}
            </NumberedTag>
          ))}
        </Row>
      </Section>
      <Section title="Progress">
        {PROGRESS_BAR_COLORS.map((color) => (
          <ProgressBar key={color} color={color} initial percent={percent} />
        ))}
        <ProgressBar initial percent={percent} reverse rounded={false} transparent />
        <Typography color="link" onPress={() => setPercent((percent + 35) % 100)}>
          {TEXTS.next}
        </Typography>
        {/* Hidden from screen readers, because nothing is loading here. */}
        <View aria-hidden>
          <Row>
            {SPINNER_SIZE.map((size) => (
              <Spinner key={size} color={palette.textPrimary} size={size} />
            ))}
            <Spinner />
          </Row>
        </View>
      </Section>
    </>
  );
};

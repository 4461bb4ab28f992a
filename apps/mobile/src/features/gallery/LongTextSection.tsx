/*
 * Shows how a text container limited to three lines treats texts of different lengths.
 */
import { View } from 'react-native';
import { MentionableTextContainer } from '../../components/rich-text/MentionableTextContainer';
import { SCREEN_PADDING } from '../../controls/page-layout';
import { Section } from './Section';

const LONG =
  'Compound interest is patient. It asks for nothing but time, and pays those who leave it alone: in the first years hardly anything, in the last ones more than all that was ever put in. 🌱 Whoever sells in a storm keeps the storm.';
/**
 * The last text has four lines by its line breaks alone, one above the limit at any screen width.
 * The texts also serve as React keys, so they must differ.
 */
const TEXTS = [LONG, 'One line is never cut.', 'One\ntwo\nthree\nfour'];

export const LongTextSection = () => (
  <Section title="Long texts">
    {TEXTS.map((text) => (
      <View key={text} testID="LONG_TEXT">
        <MentionableTextContainer
          contentPadding={SCREEN_PADDING}
          description={text}
          numberOfLines={3}
          size="large"
        />
      </View>
    ))}
  </Section>
);

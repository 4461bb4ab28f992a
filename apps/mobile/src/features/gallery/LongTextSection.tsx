import { Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { LineLimit } from '../../ui-kit/LineLimit/LineLimit';
import { Section } from './Section';

const LONG =
  'Compound interest is patient. It asks for nothing but time, and pays those who leave it alone: in the first years hardly anything, in the last ones more than all that was ever put in. 🌱 Whoever sells in a storm keeps the storm.';
const TEXTS = [LONG, 'One line is never cut.', 'One\ntwo\nthree\nfour'];

export const LongTextSection = () => (
  <Section title="Long texts">
    {TEXTS.map((text) => (
      <LongText key={text} text={text} />
    ))}
  </Section>
);

const MORE = { suffix: '… ', more: 'more', less: ' less' };

const LongText = ({ text }: { text: string }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <LineLimit numberOfLines={3} size="large" suffix={MORE.suffix + MORE.more} text={text}>
      {({ end }) => (
        <Typography testID="LONG_TEXT">
          {isOpen || end === undefined ? text : text.slice(0, end).trimEnd() + MORE.suffix}
          {end !== undefined && (
            <Typography color="link" onPress={() => setOpen(!isOpen)}>
              {isOpen ? MORE.less : MORE.more}
            </Typography>
          )}
        </Typography>
      )}
    </LineLimit>
  );
};

/*
 * Shows avatars, switches, checkboxes and date pickers in a gallery. The controls are driven by
 * two pieces of state, one for the choices and one for the time, so using one control moves the
 * others that share its state.
 */
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { useState } from 'react';
import { Avatar } from '../../controls/Avatar';
import { Checkbox } from '../../controls/Checkbox';
import { CheckboxCard } from '../../controls/CheckboxCard';
import { DatePicker } from '../../controls/DatePicker/DatePicker';
import { TimePicker } from '../../controls/DatePicker/TimePicker';
import { Switch } from '../../controls/Switch';
import { Row, Section } from './Section';

/**
 * Read once when the module loads, so it stays the same across renders. It is a moment in
 * milliseconds, not the start of a day.
 */
const TODAY = Date.now();

export const ControlSection = () => {
  const [isOn, setOn] = useState(true);
  // Shared by both pickers, so each has to return a full timestamp. It starts exactly at their
  // maxDate.
  const [time, setTime] = useState(TODAY);
  // Spread into the disabled controls too, so they still follow the value. The last card gets
  // neither value nor handler.
  const choice = { value: isOn, onChange: setOn };
  return (
    <>
      <Section title="People">
        <Row>
          {Object.values(Avatar.SIZES).map((size) => (
            <Avatar key={size} size={size} />
          ))}
          <Avatar size={Avatar.SIZES.BIG} withOutline />
        </Row>
      </Section>
      <Section title="Choices">
        <Row>
          <Switch {...choice} aria-label="Prices" />
          <Switch {...choice} aria-label="News" disabled />
          <Checkbox {...choice} text="Remind me" />
          <Checkbox {...choice} aria-label="Remind somebody else" disabled />
        </Row>
        <CheckboxCard {...choice} text="Everybody can see this portfolio">
          <StarOutlined />
        </CheckboxCard>
        <CheckboxCard {...choice} simpleCheckbox text="Only a mark" />
        <CheckboxCard text="Not chosen" />
      </Section>
      <Section title="Dates and times">
        <DatePicker label="Date" maxDate={TODAY} onChange={setTime} value={time} />
        <TimePicker label="Time" maxDate={TODAY} onChange={setTime} value={time} />
      </Section>
    </>
  );
};

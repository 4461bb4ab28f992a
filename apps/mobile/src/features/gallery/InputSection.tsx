/*
 * Shows the text inputs and related form controls, with one record of texts behind the editable
 * ones. `bind` connects a control to its entry in that record, and a button switches the error
 * messages of the first two fields on and off together.
 */
import { Button } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { FormField } from '../../controls/FormField';
import { InputView } from '../../controls/InputView';
import { PasswordInput } from '../../controls/PasswordInput';
import { Search } from '../../controls/Search/Search';
import { TextInput } from '../../controls/TextInput';
import { TextWithCopyInput } from '../../controls/TextWithCopyInput';
import { Section } from './Section';

const TEXTS = {
  email: 'somebody.with.quite.a.long.name@example.com',
  failing: 'Let them fail',
  link: 'https://korvane.example/invite/7Q2M',
  longError: 'Please enter no more than 8 decimal digits, and write them without any blanks.',
  notes: 'Bought on the way to work.\nA second line.',
  search: 'Siemens Energy AG, bearer shares without par value',
  shortError: 'Invalid email',
  time: '9:30 am',
};

export const InputSection = () => {
  // `password` and `other` have no entry at first; `bind` fills the gap with an empty string until
  // something is typed.
  const [texts, setTexts] = useState<Record<string, string>>({
    email: TEXTS.email,
    notes: TEXTS.notes,
    search: TEXTS.search,
  });
  const [isFailing, setFailing] = useState(false);
  // Two controls bound to the same name share a text: what is typed into the email field also
  // appears in the disabled one.
  const bind = (name: string) => ({
    name,
    // The update starts from the current record, not from the one of this render, so two changes
    // made before the next render both survive. The computed key replaces one entry and the spread
    // keeps the others.
    onChange: (text: string) => setTexts((current) => ({ ...current, [name]: text })),
    value: texts[name] ?? '',
  });
  return (
    <Section title="Inputs">
      <View style={{ gap: 28 }}>
        <TextInput
          {...bind('email')}
          error={isFailing ? TEXTS.shortError : undefined}
          label="Email"
          placeholder="Email"
          type="email-address"
        />
        <PasswordInput
          {...bind('password')}
          error={isFailing ? TEXTS.longError : undefined}
          label="Password"
          placeholder="Password"
        />
        <Button onPress={() => setFailing(!isFailing)} type="outlined">
          {TEXTS.failing}
        </Button>
        <TextInput {...bind('notes')} label="Notes" multiline />
        <TextInput {...bind('email')} disabled label="Disabled" />
        <TextWithCopyInput
          editable={false}
          label="Invitation"
          onChange={() => {}}
          text={TEXTS.link}
          value={TEXTS.link}
        />
        <InputView formattedValue={TEXTS.time} label="Time" onOpen={() => {}} />
        <FormField label="Chosen">
          <Button size="small">{TEXTS.time}</Button>
        </FormField>
        <Search {...bind('search')} clearable placeholder="Search" />
        <View style={{ flexDirection: 'row' }}>
          <Search {...bind('other')} animatable cancelable clearable placeholder="Search" />
        </View>
      </View>
    </Section>
  );
};

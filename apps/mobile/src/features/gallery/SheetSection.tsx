/*
 * Shows bottom sheets with different contents, a confirmation, the guest sheet and two selects.
 * `Example` pairs a button with a sheet and keeps the open state of that pair, so the sheets open
 * independently of each other. The two selects share one month and one list of options.
 */
import { Button, Typography } from '@korvane/ui-kit';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { FlagOutlined } from '@korvane/ui-kit/icons/FlagOutlined';
import { SendOutlined } from '@korvane/ui-kit/icons/SendOutlined';
import { useState } from 'react';
import { useAuthBottomContext } from '../../components/GuestSheet/auth-bottom-sheet';
import { useConfirmation } from '../../components/sheets/use-confirmation';
import { BottomSheet, type BottomSheetProps } from '../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SearchableSelect } from '../../controls/Select/SearchableSelect';
import { Select } from '../../controls/Select/Select';
import { TextInput } from '../../controls/TextInput';
import { Row, Section } from './Section';

const TEXTS = {
  actions: 'Actions',
  form: 'A form',
  growing: 'Growing',
  guest: 'Guest',
  more: 'Three lines more',
  question: 'A question',
  tall: 'Three quarters',
};

const ACTIONS = [
  { icon: <SendOutlined />, text: 'Share' },
  { icon: <EyeOffOutlined />, text: 'Hide', selected: true },
  { icon: <FlagOutlined />, text: 'Report', disabled: true },
];

/**
 * `Date` carries surplus months over into the following years: index 41 is three years and five
 * months after January 2020, hence June 2023. The last index, 59, is December 2024.
 */
const listMonths = () => {
  const { format } = new Intl.DateTimeFormat('en', { month: 'long', year: 'numeric' });
  return Array.from({ length: 60 }, (_, index) => ({
    value: index,
    text: format(new Date(2020, index)),
  }));
};

export const SheetSection = () => {
  // The hook returns the dialog as an element, which has to be rendered below for the question to
  // have a place on the screen.
  const [dialog, ask] = useConfirmation({});
  const [, inviteGuest] = useAuthBottomContext();
  const [month, setMonth] = useState(41);
  // The function itself is passed, not its result, so React calls it for the first render only and
  // the options stay the same array afterwards.
  const [months] = useState(listMonths);
  return (
    <Section title="Sheets">
      <Row>
        <Example name={TEXTS.actions} options={ACTIONS} />
        <Example name={TEXTS.growing}>
          <Growing />
        </Example>
        <Example name={TEXTS.form}>
          <Form />
        </Example>
        <Example maxHeight="75%" name={TEXTS.tall} />
        <Button onPress={ask}>{TEXTS.question}</Button>
        <Button onPress={inviteGuest}>{TEXTS.guest}</Button>
      </Row>
      <Select label="Month" maxHeight="80%" onChange={setMonth} options={months} value={month} />
      <SearchableSelect
        label="Month to find"
        onChange={setMonth}
        options={months}
        searchPlaceholder="Month or year"
        value={month}
      />
      {dialog}
    </Section>
  );
};

/**
 * `open` is left out because `Example` controls it.
 */
type ExampleProps = Omit<BottomSheetProps, 'open'> & { name: string };

/**
 * The remaining props are spread last, so a caller's `title` or `onClose` would replace the one
 * set here.
 */
const Example = ({ name, ...props }: ExampleProps) => {
  const [isOpen, open, close] = useBottomSheetControllers();
  return (
    <>
      <Button onPress={open}>{name}</Button>
      <BottomSheet onClose={close} open={isOpen} title={name} {...props} />
    </>
  );
};

/**
 * Changes the height of the content while its sheet is open: two lines at first, then 5, 8 and so
 * on.
 */
const Growing = () => {
  const [count, setCount] = useState(2);
  return (
    <>
      <Button onPress={() => setCount(count + 3)}>{TEXTS.more}</Button>
      {[...Array(count).keys()].map((line) => (
        <Typography key={line}>{line + 1}</Typography>
      ))}
    </>
  );
};

/**
 * Contains another `Example`, so a second sheet can be opened from within the first.
 */
const Form = () => {
  const [name, setName] = useState('');
  return (
    <>
      <TextInput label="Name" onChange={setName} value={name} />
      <Example name={TEXTS.actions} options={ACTIONS} />
    </>
  );
};

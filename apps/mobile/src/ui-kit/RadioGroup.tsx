import { createContext, useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { moveAlongRadios } from './arrow-keys';

const RadioContext = createContext(false);

/** Whether a choice stands among others that it excludes. */
export const useIsRadio = () => useContext(RadioContext);

type Props = ViewProps & { label: string };

/** Choices of which one holds: the cards in it are radio buttons, and not checkboxes. */
export const RadioGroup = ({ label, ...props }: Props) => (
  <RadioContext value>
    <View {...props} aria-label={label} onKeyDown={moveAlongRadios} role="radiogroup" />
  </RadioContext>
);

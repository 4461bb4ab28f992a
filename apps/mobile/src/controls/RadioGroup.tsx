import { createContext, useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { moveAlongRadios } from './arrow-keys';

const RadioContext = createContext(false);

/** Whether the component is inside a `RadioGroup`. */
export const useIsRadio = () => useContext(RadioContext);

type Props = ViewProps & { label: string };

/**
 * A group in which only one option can be chosen. The cards inside are radio buttons instead of
 * checkboxes.
 */
export const RadioGroup = ({ label, ...props }: Props) => (
  <RadioContext value>
    <View {...props} aria-label={label} onKeyDown={moveAlongRadios} role="radiogroup" />
  </RadioContext>
);

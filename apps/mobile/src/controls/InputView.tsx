import { Pressable, useTheme } from '@korvane/ui-kit';
import { TEST_IDS } from '../test-ids';
import { Choice } from './Choice';
import { InputWrapper, type InputWrapperProps } from './InputWrapper';

type Props = Omit<InputWrapperProps, 'children'> & {
  formattedValue: string;
  onOpen(): void;
  disabled?: boolean;
};

/** A field that opens a picker when pressed. */
export const InputView = ({ formattedValue, onOpen, disabled = false, ...props }: Props) => {
  const { palette } = useTheme();
  const color = disabled ? palette.inputLabelDisabled : palette.inputLabelActive;
  return (
    <Pressable
      disabled={disabled}
      onPress={onOpen}
      role="button"
      style={{ outlineColor: palette.focusOutline }}
      testID={TEST_IDS.DATE_AND_TIME_PICKERS.TIME_PICKER_FIELD}
    >
      <InputWrapper {...props}>
        <Choice iconColor={color} style={{ color }}>
          {formattedValue}
        </Choice>
      </InputWrapper>
    </Pressable>
  );
};

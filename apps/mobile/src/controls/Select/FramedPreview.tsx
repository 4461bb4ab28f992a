import { Choice } from '../Choice';
import { Chooser } from '../Chooser';
import { InputWrapper } from '../InputWrapper';
import type { SelectPreviewProps } from './SelectPreview';

/** The preview of a select that stands between text fields. It has the same frame as they have. */
export const FramedPreview = ({
  open,
  label,
  selected,
  placeholder,
  required,
  error,
  disabled,
  style,
  testID,
}: SelectPreviewProps) => {
  const text = selected?.text || placeholder;
  return (
    <InputWrapper classes={{ container: style }} error={error} label={label} required={required}>
      <Chooser
        disabled={disabled}
        isEmpty={!selected}
        onPress={open}
        style={FILLING}
        testID={testID}
        text={text}
      >
        <Choice>{text}</Choice>
      </Chooser>
    </InputWrapper>
  );
};

const FILLING = { flex: 1 };

/*
 * Puts an input and an eye button into an `InputWrapper`, which gets the label and the error,
 * while the remaining props go to the input. One state, `isHidden`, drives the masking of the text
 * as well as the name and icon of the button. It starts as true, so a newly mounted field hides
 * its text.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { EyeOffOutlined } from '@korvane/ui-kit/icons/EyeOffOutlined';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';
import { useState } from 'react';
import { TEST_IDS } from '../test-ids';
import { Input, type InputProps, TEXT_INPUT_PADDING_HORIZONTAL } from './Input';
import { InputWrapper, type InputWrapperProps } from './InputWrapper';
import { KEEP_FOCUS } from './keep-focus';
import { SmartlookSensitive } from './SmartlookSensitive';
import { SvgContainer } from './SvgContainer';

/**
 * The input's props are spread after its defaults and replace them. A `style` therefore isn't
 * merged with `styles.input` and has to bring its own space for the button. In `errorProps`, on
 * the other hand, a `testID` is overridden.
 */
type Props = InputProps & Pick<InputWrapperProps, 'classes' | 'error' | 'errorProps' | 'label'>;

/**
 * A password field with a button that shows the text. For a new password, pass
 * `autoComplete="new-password"`.
 */
export const PasswordInput = ({ classes, error, errorProps, label, ...props }: Props) => {
  const { t } = useTranslation();
  // The icon shows the present state, a crossed eye while hidden, but the button's name tells what
  // a press does, which is then to show.
  const [isHidden, setHidden] = useState(true);
  return (
    <InputWrapper
      classes={classes}
      error={error}
      errorProps={{ ...errorProps, testID: TEST_IDS.COMMON_INPUTS.PASSWORD_ERROR }}
      label={label}
      required
    >
      <SmartlookSensitive flex isSensitive>
        <Input
          autoCapitalize="none"
          autoComplete="current-password"
          autoCorrect={false}
          secureTextEntry={isHidden}
          style={styles.input}
          testID={TEST_IDS.COMMON_INPUTS.PASSWORD}
          {...props}
        />
      </SmartlookSensitive>
      <Touchable
        {...KEEP_FOCUS}
        aria-label={`${t(isHidden ? 'shared:show' : 'shared:hide')} ${t('shared:password')}`}
        hitSlop={12}
        onPress={() => setHidden(!isHidden)}
        role="button"
        style={styles.eye}
        testID={TEST_IDS.COMMON_BUTTONS.DO_NOT_HIDE_TEXT}
      >
        <SvgContainer>{isHidden ? <EyeOffOutlined /> : <EyeOutlined />}</SvgContainer>
      </Touchable>
    </InputWrapper>
  );
};

const styles = RStyleSheet.create({
  // Keeps the text clear of the button.
  input: { paddingRight: TEXT_INPUT_PADDING_HORIZONTAL + 32 },
  eye: { position: 'absolute', right: 16 },
});

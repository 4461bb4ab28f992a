import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import { Pressable } from 'react-native';
import { TEST_IDS } from '../test-ids';
import { InputWrapper, type InputWrapperProps } from './InputWrapper';
import { SvgContainer } from './SvgContainer';

type Props = Omit<InputWrapperProps, 'children'> & {
  formattedValue: string;
  onOpen(): void;
  disabled?: boolean;
};

/** A field whose value is chosen elsewhere. */
export const InputView = ({
  formattedValue,
  onOpen,
  disabled = false,
  classes,
  ...props
}: Props) => {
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
      <InputWrapper
        {...props}
        classes={{ ...classes, content: [styles.content, classes?.content] }}
      >
        <Typography.Headline size="medium" style={{ color }}>
          {formattedValue}
        </Typography.Headline>
        <SvgContainer color={color}>
          <ChevronDownOutlined />
        </SvgContainer>
      </InputWrapper>
    </Pressable>
  );
};

const styles = RStyleSheet.create({ content: { paddingLeft: 16, paddingRight: 8 } });

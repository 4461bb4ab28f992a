import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { dayjs } from '@korvane/utils';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { InputWrapper, type InputWrapperProps } from '../InputWrapper';
import { SvgContainer } from '../SvgContainer';

const DEFAULT_DATEPICKER_FORMAT = 'MMMM DD, YYYY';

/** A day as the language puts it: only English names the month first. */
export const formatDay = (value: Parameters<typeof dayjs>[0]) =>
  dayjs(value).format(dayjs.locale().startsWith('en') ? DEFAULT_DATEPICKER_FORMAT : 'LL');

const CHEVRON = <ChevronDownOutlined />;

export type PreviewProps = Pick<InputWrapperProps, 'classes' | 'error' | 'label' | 'labelProps'> & {
  value: Date;
  icon?: IconElement;
  onPress?: () => void;
  disabled?: boolean;
  renderLabel?: (value: Date) => ReactNode;
};

/** A date that can be pressed: the field itself, and the head of its sheet. */
export const Preview = ({
  value,
  icon = CHEVRON,
  onPress,
  disabled,
  renderLabel = renderDefaultLabel,
  ...wrapper
}: PreviewProps) => (
  <InputWrapper {...wrapper}>
    <Pressable
      aria-label={[wrapper.label, formatDay(value)]
        .filter((part) => typeof part === 'string')
        .join(', ')}
      disabled={disabled}
      onPress={onPress}
      role="button"
      style={styles.row}
    >
      {renderLabel(value)}
      <SvgContainer>{icon}</SvgContainer>
    </Pressable>
  </InputWrapper>
);

const renderDefaultLabel = (value: Date) => (
  <Typography.Headline
    size="medium"
    style={styles.date}
    testID={TEST_IDS.DATE_AND_TIME_PICKERS.DATE_PICKER_FIELD}
    weight="bold"
  >
    {formatDay(value)}
  </Typography.Headline>
);

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: 12,
  },
  date: { height: 48, paddingTop: 14, fontSize: 15 },
});

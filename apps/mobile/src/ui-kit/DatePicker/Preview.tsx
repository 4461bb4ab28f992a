import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ChevronDownOutlined } from '@korvane/ui-kit/icons/ChevronDownOutlined';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { type ConfigType, formatDate } from '@korvane/utils';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { InputWrapper, type InputWrapperProps } from '../InputWrapper';
import { SvgContainer } from '../SvgContainer';

export const formatDay = (value: ConfigType, language?: string) =>
  formatDate(value, 'longDate', language);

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
  renderLabel,
  ...wrapper
}: PreviewProps) => {
  const { i18n } = useTranslation();
  const day = formatDay(value, i18n.language);
  return (
    <InputWrapper {...wrapper}>
      <Pressable
        aria-label={[wrapper.label, day].filter((part) => typeof part === 'string').join(', ')}
        disabled={disabled}
        onPress={onPress}
        role="button"
        style={styles.row}
      >
        {renderLabel ? (
          renderLabel(value)
        ) : (
          <Typography.Headline
            size="medium"
            style={styles.date}
            testID={TEST_IDS.DATE_AND_TIME_PICKERS.DATE_PICKER_FIELD}
            weight="bold"
          >
            {day}
          </Typography.Headline>
        )}
        <SvgContainer>{icon}</SvgContainer>
      </Pressable>
    </InputWrapper>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingLeft: 16,
    paddingRight: 12,
  },
  date: { height: 48, paddingTop: 14, fontSize: 15 },
});

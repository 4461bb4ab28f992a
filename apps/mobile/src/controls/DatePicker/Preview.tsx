/*
 * Shows a date in a labelled field that acts as a button. `renderLabel` can replace the text that
 * is seen, but the spoken name keeps the written date, after the label if that is a string.
 */
import { useTranslation } from '@korvane/translations';
import { Pressable } from '@korvane/ui-kit';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { type ConfigType, formatDate } from '@korvane/utils';
import type { ReactNode } from 'react';
import { TEST_IDS } from '../../test-ids';
import { Choice } from '../Choice';
import { InputWrapper, type InputWrapperProps } from '../InputWrapper';

/**
 * 6 May 2024 becomes "May 06, 2024" in English and "6. Mai 2024" in German. Without `language`,
 * the current language of dayjs counts.
 */
export const formatDay = (value: ConfigType, language?: string) =>
  formatDate(value, 'longDate', language);

export type PreviewProps = Pick<InputWrapperProps, 'classes' | 'error' | 'label' | 'labelProps'> & {
  value: Date;
  icon?: IconElement;
  onPress?: () => void;
  disabled?: boolean;
  renderLabel?: (value: Date) => ReactNode;
};

/** A date that can be pressed. Used as the field itself, and at the top of its sheet. */
export const Preview = ({
  value,
  icon,
  onPress,
  disabled,
  renderLabel,
  ...wrapper
}: PreviewProps) => {
  const { i18n } = useTranslation();
  // Takes the language from the translations, so the date changes together with the other texts.
  const day = formatDay(value, i18n.language);
  return (
    <InputWrapper {...wrapper}>
      <Pressable
        aria-label={[wrapper.label, day].filter((part) => typeof part === 'string').join(', ')}
        disabled={disabled}
        onPress={onPress}
        role="button"
        style={FILLING}
      >
        <Choice icon={icon} testID={TEST_IDS.DATE_AND_TIME_PICKERS.DATE_PICKER_FIELD}>
          {renderLabel ? renderLabel(value) : day}
        </Choice>
      </Pressable>
    </InputWrapper>
  );
};

const FILLING = { flex: 1 };

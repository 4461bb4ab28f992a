import type { useTanForm } from '@korvane/connections/web-form';
import { useTranslation } from '@korvane/translations';
import { Font, px2dp, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';

type Fields = ReturnType<typeof useTanForm>['fields'];

type Props = {
  fields: Fields;
  values: string[];
  /** By the keyboard; only a complete code can be sent. */
  onSubmit?: () => void;
};

/** As if it had been pasted. */
export const typeAll = (fields: Fields, code = '') =>
  fields[0]?.onPaste({ clipboardData: { getData: () => code }, preventDefault() {} });

/** After a deletion one goes on behind what is left, and doesn't write over it. */
const leaveUnselected = (place: Element | null) => {
  if (place instanceof HTMLInputElement) place.setSelectionRange(1, 1);
};

/** A place for each character of a code. */
export const CodeFields = ({ fields, values, onSubmit }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      {fields.map(({ key, ref, onChange, onKeyDown, onPaste }, index) => (
        <input
          aria-label={`${t('portfolio_import:import_via_api_tan_field')} ${index + 1}`}
          aria-required
          // A phone that has read the message offers the whole code to the first place.
          autoComplete={index === 0 ? 'one-time-code' : 'off'}
          inputMode="numeric"
          key={key}
          maxLength={fields.length}
          onChange={({ target }) => {
            const before = values[index];
            const text = target.value;
            if (text.length < 2) onChange(text);
            // Typed behind the character that stands here, so it is the next one.
            else if (before && text.length === 2)
              fields[index + 1]?.onChange(text.replace(before, ''));
            else typeAll(fields, text);
            if (text === '') leaveUnselected(document.activeElement);
          }}
          onFocus={({ target }) => target.select()}
          onKeyDown={(event) => {
            if (event.key === 'Enter') onSubmit?.();
            else onKeyDown(event);
          }}
          onPaste={onPaste}
          ref={ref}
          style={{ ...PLACE, color: palette.inputLabelActive, backgroundColor: palette.inputBg }}
          value={values[index]}
        />
      ))}
    </View>
  );
};

const PLACE = {
  boxSizing: 'border-box',
  width: px2dp(56),
  height: px2dp(64),
  border: 0,
  borderRadius: px2dp(8),
  fontFamily: Font.BOLD,
  fontSize: px2dp(24),
  textAlign: 'center',
} as const;

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
});

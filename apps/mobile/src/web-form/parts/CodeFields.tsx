import type { useTanForm } from '@korvane/connections/web-form';
import { useTranslation } from '@korvane/translations';
import { Font, px2dp, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';

type Fields = ReturnType<typeof useTanForm>['fields'];

type Props = {
  fields: Fields;
  values: string[];
  /** Called by the Enter key. Undefined while the code is incomplete. */
  onSubmit?: () => void;
};

/** Fills all fields, as if the code were pasted. */
export const typeAll = (fields: Fields, code = '') =>
  fields[0]?.onPaste({ clipboardData: { getData: () => code }, preventDefault() {} });

/** After a deletion: without a selection, the next key doesn't replace the field's character. */
const moveCursorToEnd = (field: Element | null) => {
  if (field instanceof HTMLInputElement) field.setSelectionRange(1, 1);
};

/** One field for each character of a code. */
export const CodeFields = ({ fields, values, onSubmit }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      {fields.map(({ key, ref, onChange, onKeyDown, onPaste }, index) => (
        <input
          aria-label={`${t('portfolio_import:import_via_api_tan_field')} ${index + 1}`}
          aria-required
          // Phones offer the code from the message in the first field.
          autoComplete={index === 0 ? 'one-time-code' : 'off'}
          inputMode="numeric"
          key={key}
          maxLength={fields.length}
          onChange={({ target }) => {
            const before = values[index];
            const text = target.value;
            if (text.length < 2) onChange(text);
            // A second character belongs into the next field.
            else if (before && text.length === 2)
              fields[index + 1]?.onChange(text.replace(before, ''));
            else typeAll(fields, text);
            if (text === '') moveCursorToEnd(document.activeElement);
          }}
          onFocus={({ target }) => target.select()}
          onKeyDown={(event) => {
            if (event.key === 'Enter') onSubmit?.();
            else onKeyDown(event);
          }}
          onPaste={onPaste}
          ref={ref}
          style={{ ...FIELD, color: palette.inputLabelActive, backgroundColor: palette.inputBg }}
          value={values[index]}
        />
      ))}
    </View>
  );
};

const FIELD = {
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

import { IS_WEB } from '@korvane/platform';
import type { TextInputProps } from 'react-native';

type FocusHandler = NonNullable<TextInputProps['onFocus']>;

/**
 * Selects a field's text when it gets the focus. The browser's layer would do so a moment later, when
 * a fast typist's first digit is there already, and be replaced by the second.
 */
export const selectOnFocus = (onFocus: FocusHandler): TextInputProps =>
  IS_WEB
    ? {
        onFocus(event) {
          selectText(event.target as unknown as HTMLInputElement);
          onFocus(event);
        },
      }
    : { onFocus, selectTextOnFocus: true };

function selectText(input: HTMLInputElement) {
  const { value } = input;
  input.select();
  // Safari drops a selection that is made before a press has ended.
  setTimeout(() => {
    if (input.value === value && document.activeElement === input) input.select();
  });
}

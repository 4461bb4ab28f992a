import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BottomSheet, type BottomSheetProps } from '../BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../BottomSheet/use-bottom-sheet-controllers';
import { OptionList, type OptionListProps, type SelectValue } from './OptionList';
import { SelectOption } from './SelectOption';
import { SelectPreview, type SelectPreviewProps } from './SelectPreview';

export type SelectProps<Value extends SelectValue> = Pick<
  OptionListProps<Value>,
  'listStyle' | 'options' | 'value'
> & {
  /** `index` only counts the visible options. */
  onChange: (value: Value, name: string, index: number) => void;
  name?: string;
  label?: SelectPreviewProps['label'];
  /** The title of the sheet, instead of the label. */
  helper?: string;
  placeholder?: string;
  required?: SelectPreviewProps['required'];
  error?: SelectPreviewProps['error'];
  onOpen?: () => void;
  maxHeight?: BottomSheetProps['maxHeight'];
  /** Shown in the sheet, above the options. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
  PreviewComponent?: ComponentType<SelectPreviewProps>;
  OptionComponent?: OptionListProps<Value>['OptionComponent'];
  previewCompTestID?: string;
  disabled?: boolean;
};

/** A field that shows the chosen option, and opens a sheet with all options. */
export const Select = <Value extends SelectValue>({
  value,
  onChange,
  name = '',
  options = [],
  label = '',
  helper,
  placeholder = '',
  required,
  error,
  onOpen,
  maxHeight,
  header,
  style,
  listStyle,
  PreviewComponent = SelectPreview,
  OptionComponent = SelectOption,
  previewCompTestID,
  disabled,
}: SelectProps<Value>) => {
  const [isOpen, open, close] = useBottomSheetControllers();
  const selected = options.find((option) => option.value === value) ?? null;
  return (
    <>
      <PreviewComponent
        disabled={disabled}
        error={error}
        label={label}
        open={() => {
          onOpen?.();
          open();
        }}
        placeholder={placeholder}
        required={required}
        selected={selected}
        style={style}
        testID={previewCompTestID}
      />
      <BottomSheet
        hasList
        maxHeight={maxHeight}
        onClose={close}
        open={isOpen}
        title={helper || (typeof label === 'string' ? label : '')}
      >
        {header}
        <OptionList
          OptionComponent={OptionComponent}
          listStyle={listStyle}
          onPick={(picked, index) => {
            onChange(picked, name, index);
            close();
          }}
          options={options}
          value={value}
        />
      </BottomSheet>
    </>
  );
};

import { SelectOption, type SelectOptionProps } from '../Select/SelectOption';

export type SheetOption = SelectOptionProps & { key?: string };

/** A row for each thing that can be done. */
export const DefaultContent = ({ options }: { options: readonly SheetOption[] }) =>
  options.map(({ key, ...option }) => <SelectOption key={key || option.text} {...option} />);

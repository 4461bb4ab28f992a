import { SelectOption, type SelectOptionProps } from '../Select/SelectOption';

export type SheetOption = SelectOptionProps & { key?: string };

/** One row for each option. */
export const DefaultContent = ({ options }: { options: readonly SheetOption[] }) =>
  options.map(({ key, ...option }) => <SelectOption key={key || option.text} {...option} />);

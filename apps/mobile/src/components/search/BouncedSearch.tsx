import { useDebounce } from '@korvane/utils';
import { type ComponentProps, useState } from 'react';
import { Search } from '../../controls/Search/Search';

const TYPING_PAUSE_MS = 300;

export type BouncedSearchProps = Omit<
  ComponentProps<typeof Search>,
  'onBlur' | 'onChange' | 'style' | 'value'
> & {
  defaultValue?: string;
  /** Gets the trimmed text after a pause in typing, or at once when the field is cleared. */
  onChange?: (text: string) => void;
  /** Called when the field loses the focus. */
  onLeave?: (text: string) => void;
  /** The search of the parent. If the parent changes it, the text in the field changes too. */
  search?: string;
};

/** A search field that waits for a pause in typing before it reports the text. */
export const BouncedSearch = ({
  defaultValue = '',
  onChange,
  onLeave,
  search,
  ...props
}: BouncedSearchProps) => {
  const [typed, setTyped] = useState(defaultValue);
  const text = typed.trim();
  const settled = useDebounce(text, onChange, { delay: text ? TYPING_PAUSE_MS : 0 });

  const [known, setKnown] = useState(search);
  if (search !== known) {
    setKnown(search);
    if (search !== undefined && search !== settled) setTyped(search);
  }

  return (
    <Search
      {...props}
      onBlur={() => onLeave?.(typed)}
      onChange={setTyped}
      style={SHRINKING}
      value={typed}
    />
  );
};

/** By default, browsers keep the field wide, so that its clear button would be pushed out. */
const SHRINKING = { minWidth: 0 };

import { useDebounce } from '@korvane/utils';
import { type ComponentProps, useState } from 'react';
import { Search } from '../../ui-kit/Search/Search';

const PAUSE = 300;

export type BouncedSearchProps = Omit<
  ComponentProps<typeof Search>,
  'onBlur' | 'onChange' | 'style' | 'value'
> & {
  defaultValue?: string;
  /** Told the text, without blanks around it, after a pause in the typing; at once when it's gone. */
  onChange?: (text: string) => void;
  /** The field has lost the focus. */
  onLeave?: (text: string) => void;
  /** What the owner searches for. Who changes it elsewhere, such as by a choice, changes the field. */
  search?: string;
};

/** A search field for what a server is asked. */
export const BouncedSearch = ({
  defaultValue = '',
  onChange,
  onLeave,
  search,
  ...props
}: BouncedSearchProps) => {
  const [typed, setTyped] = useState(defaultValue);
  const text = typed.trim();
  const settled = useDebounce(text, onChange, { delay: text ? PAUSE : 0 });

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

/** A browser would keep the field wide, and push the cross out of it. */
const SHRINKING = { minWidth: 0 };

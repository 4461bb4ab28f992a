import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useId,
  useState,
} from 'react';
import { View, type ViewProps } from 'react-native';

/* Phones have no dialogs for views, so the application hides what lies under an open sheet. */

type Sheets = readonly string[];

const TopmostContext = createContext<string | undefined>(undefined);
const ChangeContext = createContext<Dispatch<SetStateAction<Sheets>>>(() => {});

/** Knows which of the sheets inside are open, and which one was opened last. */
export const OpenSheets = ({ children }: { children: ReactNode }) => {
  const [sheets, change] = useState<Sheets>([]);
  return (
    <ChangeContext value={change}>
      <TopmostContext value={sheets.at(-1)}>{children}</TopmostContext>
    </ChangeContext>
  );
};

/**
 * Counts a sheet as open until its caller closes it, its screen is removed or `leave` is called.
 */
export const useOpenSheet = (open: boolean) => {
  const sheet = useId();
  const change = useContext(ChangeContext);
  const [leave] = useState(() => () => change((all) => all.filter((other) => other !== sheet)));
  useEffect(() => {
    if (!open) return;
    change((others) => [...others, sheet]);
    return leave;
  }, [open, change, sheet, leave]);
  return { sheet, leave };
};

type Props = ViewProps & {
  /** The sheet that contains the view. Without it, the view lies under all sheets. */
  sheet?: string;
};

/** A view that screen readers only read while no other sheet is open above it. */
export const ReadableOnTop = ({ sheet, ...props }: Props) => (
  <View
    {...props}
    aria-hidden={useContext(TopmostContext) !== sheet}
    // Otherwise, the native view would only exist while it is hidden, and all views inside would be
    // moved each time.
    collapsable={false}
  />
);

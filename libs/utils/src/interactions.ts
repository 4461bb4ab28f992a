type Listener = (testID?: string) => void;

let listener: Listener | undefined;

/** Hears of each press of a control, by its `testID`. Until `use` has bound a listener, none does. */
export const Interactions = {
  use(next: Listener) {
    listener = next;
  },
  press(testID?: string) {
    listener?.(testID);
  },
};

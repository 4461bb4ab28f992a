type Listener = (testID?: string) => void;

let listener: Listener | undefined;

/** Passes the `testID` of each pressed control to the listener set with `use`. */
export const Interactions = {
  use(next: Listener) {
    listener = next;
  },
  press(testID?: string) {
    listener?.(testID);
  },
};

type Props = { testID?: string };

/** Leads to the notices, and tells of new ones; there are none yet. */
export const Bell = (_: Props) => null;

/** Asks whether there is anything new. */
export const renewBell = () => {};

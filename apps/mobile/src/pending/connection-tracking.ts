type Flow = [slug: string | undefined, type: string, reason?: unknown];

/** Counts how ways of filling a portfolio end. */
export const ConnectivityTracker = {
  finished: (..._: Flow) => {},
  failed: (..._: Flow) => {},
};

/** Counts who leaves the screen without having done what it is for. */
export const useConnectivityCancelled = (
  _slug: string | undefined,
  _type: string,
  _isDisabled: boolean,
) => {};

type WarningProps = { selectedDashboardKind?: string | null; isEditing: boolean };

/** Says that a connection corrects what is entered by hand. */
export const ConnectionWarning = (_: WarningProps) => null;

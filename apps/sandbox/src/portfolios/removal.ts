import type { State } from '../state/state.ts';

/** Deletes a portfolio and everything that only belongs to it. */
export function removePortfolio(state: State, uuid: string) {
  const portfolio = state.portfolios.find((other) => other.uuid === uuid);
  const owner = state.accounts.find(({ id }) => id === portfolio?.owner);
  // The onboarding stays completed after the last portfolio was deleted.
  if (owner && !portfolio?.is_sample) owner.onboarding.status = 'COMPLETED';
  const isAbout = ({ portfolio }: { portfolio: string | null }) => portfolio === uuid;
  state.portfolios = state.portfolios.filter((other) => other.uuid !== uuid);
  state.analyses = state.analyses.filter((analysis) => !isAbout(analysis));
  state.connections = state.connections.filter((connection) => !isAbout(connection));
  state.shares = state.shares.filter((share) => !isAbout(share));
}

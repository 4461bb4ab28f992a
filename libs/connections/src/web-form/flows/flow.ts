import type { ConnectionFlow } from '@korvane/gql';
import type { FlowAnalytics } from '../analytics';

/** What a page knows when its form is loaded. */
export interface FlowProps {
  flow: ConnectionFlow;
  /** Where the page goes when all is done, and when it isn't wanted. */
  redirectUrl: string;
  abortUrl: string;
  /** The connection that is renewed. */
  connectionId?: number | null;
  /** The portfolio that is attached. */
  dashboardUuid?: string | null;
}

export interface StepProps<Result> extends FlowProps {
  onSuccess(result: Result): void;
  onCancel(): void;
}

export interface SecondStepProps<First, Result> extends StepProps<Result> {
  firstStepResult: First;
  onBackToFirstStep(): void;
}

/** How a flow begins and ends; pages hand in what leaving means there. */
export interface FlowOptions<Finish extends unknown[]> {
  /** Names the component for developers. */
  name: string;
  useOnFlowFinish(redirectUrl: string): (...results: Finish) => void;
  useOnFlowCancel(abortUrl: string): () => void;
  analytics: FlowAnalytics;
}

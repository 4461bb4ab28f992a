import type { ConnectionFlow } from '@korvane/gql';
import type { FlowAnalytics } from '../analytics';

/** The props of a flow when its web form is loaded. */
export interface FlowProps {
  flow: ConnectionFlow;
  /** The addresses to open after the flow is completed or cancelled. */
  redirectUrl: string;
  abortUrl: string;
  /** The id of the connection that is renewed. */
  connectionId?: number | null;
  /** The portfolio that is reconnected. */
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

/** The hooks and events of a flow. The page decides how it is left. */
export interface FlowOptions<Finish extends unknown[]> {
  /** Used for the component's display name. */
  name: string;
  useOnFlowFinish(redirectUrl: string): (...results: Finish) => void;
  useOnFlowCancel(abortUrl: string): () => void;
  analytics: FlowAnalytics;
}

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type OnboardingUpdateInput = {
  goal?: string | null | undefined;
  status?: string | null | undefined;
};

export type UpdateOnboardingMutationVariables = Exact<{
  payload: OnboardingUpdateInput;
}>;


export type UpdateOnboardingMutation = { updateOnboarding: { status: string | null, goal: string | null } | null };

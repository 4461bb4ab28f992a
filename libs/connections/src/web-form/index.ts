export { BitpandaAnalytics, type LoadAnalytics, ScalableAnalytics, TrAnalytics } from './analytics';
export { type BitpandaResult, useBitpandaApiKeyForm } from './brokers/bitpanda';
export {
  type ScalableConnection,
  type ScalableFirstStepResult,
  type SecondFactor,
  useScalableEmailPasswordForm,
  useScalableFirstStepSkip,
} from './brokers/scalable';
export {
  type CodeSent,
  useTRFirstStepSkip,
  useTRFirstStepSkipLegacy,
  useTRPhonePinForm,
  useTRPhonePinFormLegacy,
  useTRTanForm,
  useTRTanFormLegacy,
} from './brokers/trade-republic';
export type { TrConfirmation } from './brokers/trade-republic-operations';
export { useScalable2FaConfirmation } from './brokers/use-scalable-2fa-confirmation';
export type { SkipFirstStep } from './codes';
export { createConnectionFlowFactory } from './flows/create-connection-flow-factory';
export { createFirstStepSkip } from './flows/create-first-step-skip';
export { createSingleStepFlow } from './flows/create-single-step-flow';
export { createOptionalTwoStepsFlow, createTwoStepsFlow } from './flows/create-two-steps-flow';
export { createWebFormLoader } from './flows/create-web-form-loader';
export type { FlowOptions, FlowProps, SecondStepProps, StepProps } from './flows/flow';
export { ApiKeyField, useApiKeyForm } from './forms/use-api-key-form';
export { EmailPasswordField, useEmailPasswordForm } from './forms/use-email-password-form';
export { PhonePinField, usePhonePinForm } from './forms/use-phone-pin-form';
export { useTanForm } from './forms/use-tan-form';
export { serializeMessage } from './messages';
export { createPhoneInput, type PhoneInputViewProps } from './phone/create-phone-input';
export { useConnectedCheck } from './use-connected-check';
export { useCreateWebForm } from './use-create-web-form';
export { useGetWebForm } from './use-get-web-form';

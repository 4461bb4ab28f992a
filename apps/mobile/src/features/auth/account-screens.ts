export { VerificationOfEmailScreen } from '../../components/account/VerificationOfEmailScreen';
export { ForgotPasswordScreen } from './screens/ForgotPasswordScreen';
export { InstructionScreen } from './screens/InstructionScreen';
export { RegistrationScreen } from './screens/RegistrationScreen';
export { ResetPasswordScreen } from './screens/ResetPasswordScreen';
export { VerificationScreen } from './screens/VerificationScreen';

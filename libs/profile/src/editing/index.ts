/** Hooks that change a profile, in a module of their own because few screens need them. */
export { useDescriptionFieldValidation, useUsernameFieldValidation } from './form-rules';
export {
  useDeleteProfileImages,
  useUploadProfileAvatar,
  useUploadProfileBackground,
} from './profile-images';
export { useCheckUsername } from './use-check-username';
export { useProfileInformation } from './use-profile-information';
export {
  type ProfileInformation,
  useProfileInformationForm,
} from './use-profile-information-form';
export { useProfileInformationUpdate } from './use-profile-information-update';
export { useUpdateProfileMutation } from './use-update-profile-mutation';

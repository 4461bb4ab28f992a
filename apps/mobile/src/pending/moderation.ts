/** Whether the signed-in person looks after what others write; nobody does yet. */
export const useIsMeModerator = () => false;

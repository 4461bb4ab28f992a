/** Phones never enlarge the texts of the application. */
export const useTextScale = () => 1;

/** Devices leave the application's texts as large as designed. */
export const useTextScale = () => 1;

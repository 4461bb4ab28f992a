/** On phones, the application has only one window. */
export const otherWindows = {
  async tell(_subject: string, _text: string): Promise<void> {},
  listen(_subject: string, _listener: (text: string) => void): void {},
  listenToReturn(_listener: () => void): void {},
  alone: (_subject: string, task: () => Promise<void>): Promise<void> => task(),
};

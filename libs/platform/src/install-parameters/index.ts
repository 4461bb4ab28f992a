/** Only phones install the application. */
export const takeInstallParameters = async (): Promise<Record<string, string> | undefined> =>
  undefined;

export type DownloadedFile = {
  /** Where the file lies on this device. */
  data: string;
  info(): { status: number };
  base64(): Promise<string>;
};

export type DownloadedFile = {
  /** The address of the file on this device. */
  data: string;
  info(): { status: number };
  base64(): Promise<string>;
};

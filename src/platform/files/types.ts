export type Files = {
  /** Reads a file of the phone, such as a picked picture, as a part of a form to send. */
  forUpload(uri: string, fileName: string, type: string): Promise<Blob>;
};

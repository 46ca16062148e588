export type Files = {
  /** Returns a file on the phone, such as a picked picture, as a part for a form. */
  forUpload(uri: string, fileName: string, type: string): Promise<Blob>;
};

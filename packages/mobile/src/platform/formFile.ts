export interface LocalFile {
  uri: string;
  name: string;
  /** Media type. */
  type: string;
}

/** A file of the device as a form takes it: `form.append('file', await formFile(photo))`. */
export type FormFile = (file: LocalFile) => Promise<Blob>;

export const formFile: FormFile = async ({uri, name, type}) =>
  new File([await (await fetch(uri)).blob()], name, {type});

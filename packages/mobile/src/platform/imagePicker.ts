export interface Photo {
  uri: string;
  fileName?: string;
  /** Media type. */
  type?: string;
}

/** Both give nothing when the patient cancels or doesn't let the app use the camera. */
export interface ImagePicker {
  takePhoto(): Promise<Photo | undefined>;
  choosePhoto(): Promise<Photo | undefined>;
}

export const imagePickerStandIn = {
  /** What a test's patient picks. */
  photo: undefined as Photo | undefined,
};

export const imagePicker: ImagePicker = {
  takePhoto: () => pick({camera: true}),
  choosePhoto: () => pick({camera: false}),
};

async function pick({camera}: {camera: boolean}) {
  if (typeof document === 'undefined') return imagePickerStandIn.photo;
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  if (camera) input.capture = 'environment';
  const file = await new Promise<File | undefined>(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
  return file && {uri: URL.createObjectURL(file), fileName: file.name, type: file.type || undefined};
}

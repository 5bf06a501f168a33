import type {FormFile} from './formFile';

/** React Native's forms read the file themselves when they send it; its types don't say so. */
export const formFile: FormFile = async file => file as unknown as Blob;

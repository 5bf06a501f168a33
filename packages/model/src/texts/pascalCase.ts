/** Capitalises each word and keeps what stands between them: "anne-marie O'NEIL" becomes "Anne-Marie O'Neil". */
export function convertStringToPascalCase(text: string): string;
export function convertStringToPascalCase(text?: string): string | undefined;
export function convertStringToPascalCase(text?: string): string | undefined {
  return text?.replace(/\w+/g, word => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
}

/** A keyboard leaves a blank where a suggested word was deleted: alone it is no text. Any other text stays as typed. */
export const unlessBlank = <Text extends string | undefined>(text: Text): Text | '' =>
  text?.trim() === '' ? '' : text;

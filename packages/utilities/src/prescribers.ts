/** The regulator and the number: "gmc__1234567" is ["gmc", "1234567"]. */
export function parsePrescriberRegistrationNumber(text: string): [body: string, number?: string] {
  const [body, number] = text.split('__');
  return [body, number];
}

export function formatPrescriberRegistrationDetails(body: string, number: string): string {
  return `${body}__${number}`;
}

/** The part before the last three characters: "SW1A" of "sw1a 1aa". */
export function extractOutcode(postcode: string): string {
  const characters = postcode.toUpperCase().replace(/\s/g, '');
  return characters.length <= 4 ? characters : characters.slice(0, -3);
}

export function postcodeToUrlFormat(postcode: string): string {
  return postcode.replace(' ', '+');
}

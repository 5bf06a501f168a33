/** Each character is drawn with equal chance from the system's secure random source. */
export function generateSecureCode(length = 4, alphabet = '1234567890'): string {
  return Array.from({length}, () => alphabet[secureRandomBelow(alphabet.length)]).join('');
}

function secureRandomBelow(limit: number): number {
  // Draws from the incomplete last stretch would favour the first characters.
  const usable = 2 ** 32 - (2 ** 32 % limit);
  const draw = new Uint32Array(1);
  do {
    crypto.getRandomValues(draw);
  } while (draw[0] >= usable);
  return draw[0] % limit;
}

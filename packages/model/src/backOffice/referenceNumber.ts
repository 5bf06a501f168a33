import {generateSecureCode} from '@kelvo/utilities';

/** Sixteen random digits in groups that can be read out: "1234-5678-9012-3456". */
export const generateHumanFriendlyReferenceNumber = async (): Promise<string> =>
  Array.from({length: 4}, () => generateSecureCode(4)).join('-');

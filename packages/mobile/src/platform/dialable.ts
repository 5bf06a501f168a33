/** Some iPhones dial nothing when a telephone number has blanks in it. */
export const dialable = (url: string) => (url.startsWith('tel:') ? url.replace(/\s|%20/g, '') : url);

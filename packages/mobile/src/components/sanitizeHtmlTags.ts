/** For texts from afar, which may have been written for a web page. */
export const sanitizeHtmlTags = (text: string): string => text.replace(/<[^>]+>/g, '');

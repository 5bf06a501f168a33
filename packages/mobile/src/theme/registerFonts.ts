import {IconFamilies} from './fontFamilies';
import {fontFiles} from './fontFiles';

const icons: string[] = Object.values(IconFamilies);

/** Text shows at once in the system's face and changes to its own when that has arrived. */
export function registerFonts() {
  if (typeof FontFace === 'undefined') return;
  for (const [family, [face, bold]] of Object.entries(fontFiles)) {
    const display = icons.includes(family) ? 'block' : 'swap';
    document.fonts.add(new FontFace(family, `url(${face})`, {weight: '1 599', display}));
    document.fonts.add(new FontFace(family, `url(${bold})`, {weight: '600 1000', display}));
  }
}

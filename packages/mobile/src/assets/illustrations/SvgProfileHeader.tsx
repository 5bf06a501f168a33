// Made from svg/SvgProfileHeader.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * The loops of the motif are hollow because their inner outlines run in the opposite direction to
 * the outer ones, which the default nonzero fill rule leaves unpainted. Reversing an inner outline
 * would fill its loop solid.
 */
function ProfileHeaderSvg() {
  // The white rectangle covers the whole viewBox, so only the rounded corners are transparent. The
  // motif spans x=37.8 to 75.2, which centres it on 56.5, half of 113.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 113 68" fill="none">
      <Rect width="113" height="68" x="0" y="0" fill="#fff" rx="10.2" />
      <G fill="#1FB5C7">
        <Path d="M56.5 15.3a6.3 6.3 0 0 1 6.29 6.29c0 1.35-.11 3.64-1.4 6.63-.82 1.9-1.94 3.69-3.37 5.51a24 24 0 0 1 3.37 5.5 16 16 0 0 1 1.4 6.63 6.28 6.28 0 1 1-12.58 0c0-1.35.11-3.64 1.4-6.63.82-1.9 1.94-3.69 3.37-5.51a24 24 0 0 1-3.37-5.5 16 16 0 0 1-1.4-6.63 6.3 6.3 0 0 1 6.29-6.29m-2.78 3.5a4 4 0 0 0-1.15 2.79c0 3.52 1.34 6.85 3.93 10.26 2.6-3.41 3.93-6.74 3.93-10.26a3.94 3.94 0 0 0-6.71-2.79m5.56 29.85a4 4 0 0 0 1.15-2.79c0-3.52-1.34-6.85-3.93-10.26-2.6 3.41-3.93 6.74-3.93 10.26a3.94 3.94 0 0 0 6.71 2.79" />
        <Path d="M37.8 33.72a6.3 6.3 0 0 1 6.29-6.29c2.15 0 3.92.27 5.94.9.6.2.95.86.77 1.47-.2.63-.87.98-1.5.77a16 16 0 0 0-5.21-.78 3.94 3.94 0 0 0 0 7.86c1.94 0 3.45-.2 5.21-.77.63-.2 1.3.14 1.5.77a1.2 1.2 0 0 1-.77 1.47c-2.02.63-3.8.88-5.94.88a6.3 6.3 0 0 1-6.29-6.28m37.4 0A6.3 6.3 0 0 1 68.91 40c-2.15 0-3.92-.25-5.94-.88a1.2 1.2 0 0 1-.77-1.47c.2-.63.87-.98 1.5-.77 1.76.56 3.27.77 5.21.77a3.94 3.94 0 0 0 0-7.86c-1.94 0-3.45.22-5.21.78-.63.2-1.3-.14-1.5-.77a1.2 1.2 0 0 1 .77-1.47c2.02-.63 3.8-.9 5.94-.9a6.3 6.3 0 0 1 6.29 6.29" />
      </G>
    </Svg>
  );
}

export default function SvgProfileHeader(props: SizedIllustrationProps) {
  // The 113 by 68 size must stay equal to the viewBox for the white card to fill its box.
  return <Image Source={ProfileHeaderSvg} containerStyle={sizeDrivenBox(113, 68, props)} />;
}

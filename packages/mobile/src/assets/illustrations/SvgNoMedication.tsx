// Made from svg/SvgNoMedication.svg by scripts/artwork: change the drawing there.
import {Ellipse, Path, Rect, Svg} from 'react-native-svg';
import {Image, type StyledIllustrationProps, styleOnlyBox} from '../../components/Image';

/**
 * Shapes paint in order, later ones over earlier ones. The open door comes after the case outline
 * because it reaches x=70.5 and so hides the case's left edge at x=66.5. The starburst is one path
 * in which each ray after the first starts relative to the end of the ray before, so editing one
 * ray shifts those that follow.
 */
function NoMedicationSvg() {
  // The root fill of none is inherited by outline-only shapes such as the starburst, which SVG
  // would otherwise fill with black.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 161 156" fill="none">
      <Ellipse cx="82" cy="77" fill="#D9F5F8" rx="74" ry="72.5" />
      <Ellipse cx="82" cy="77" fill="#D9F5F8" rx="74.6" ry="73.1" />
      <Ellipse cx="82" cy="77" fill="#B5EBF0" rx="55.5" ry="54.5" />
      <Rect width="77" height="76" x="66.5" y="39" fill="#FFC916" rx="8" />
      <Rect width="64" height="63" x="73" y="45.5" fill="#fff" rx="3.5" />
      <Path fill="#FFD7E9" fillOpacity=".5" d="M73 54.5h64V58H73zM73 97h64v3.5H73z" />
      <Path
        stroke="#1D1D1B"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeMiterlimit="10"
        strokeWidth="1.5"
        d="M105 64.5v-5m4.8 6 1.9-4.7m2.1 7.4 3.6-3.6m-.9 7.6 4.7-1.9m-3.7 6.7h5m-6 4.8 4.7 1.9m-7.4 2.1 3.6 3.6m-7.6-.9 1.9 4.7m-6.7-3.7v5m-4.8-6-1.9 4.7m-2.1-7.4-3.6 3.6m.9-7.6-4.7 1.9m3.7-6.7h-5m6-4.8-4.7-1.9m7.4-2.1-3.6-3.6m7.6.9-1.9-4.7"
      />
      <Rect width="77" height="76" x="66.5" y="39" stroke="#1D1D1B" strokeMiterlimit="10" rx="8" />
      <Path fill="#DE2963" d="m70.5 39.7-41-13.9a5 5 0 0 0-6.5 4.7v93a5 5 0 0 0 6.5 4.7l41-13.9z" />
      <Path fill="#fff" d="m70.5 41.7-37.7-13A4.5 4.5 0 0 0 27 33v88a4.5 4.5 0 0 0 5.8 4.3l37.7-13z" />
      <Path
        stroke="#FFD7E9"
        strokeMiterlimit="10"
        d="m70.5 41.7-37.7-13A4.5 4.5 0 0 0 27 33v88a4.5 4.5 0 0 0 5.8 4.3l37.7-13"
      />
      <Path fill="#FFD7E9" d="m70.5 41.7-37.7-13A4.5 4.5 0 0 0 27 33v88a4.5 4.5 0 0 0 5.8 4.3l37.7-13z" opacity=".46" />
      <Path fill="#FFD7E9" d="m42.5 59.3 8.5 1.9v11.2l8 .2v8.8l-8 .2v11.2l-8.5 1.9V81.8L34 82V72l8.5.2z" />
    </Svg>
  );
}

export default function SvgNoMedication(props: StyledIllustrationProps) {
  // 161 and 156 repeat the viewBox size and must change with it, because a box of another ratio
  // leaves empty bands around the drawing.
  return <Image Source={NoMedicationSvg} containerStyle={styleOnlyBox(161, 156, props)} />;
}

// Made from svg/SvgNhsNumberPrompt.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws two tilted identity cards, one behind the other, with a question mark badge over two
 * tinted circles. The back card carries a white label with cut-out letters, the front one a round
 * white spot with a four-lobed mark. The exported component passes the drawing to Image and builds
 * the container style with widthDrivenBox. Paint order gives the depth: back card, its label,
 * front card, badge.
 */
function NhsNumberPromptSvg() {
  // Transforms apply from right to left, so each card is scaled before it is turned. Both use the
  // same 76-unit outer width, 73.4 plus the 2.6 stroke: the back one becomes 76 * .92105 = 70 wide
  // and the front one 76 * .97368 = 74. The label stands outside the back card's group with the
  // tilt built into its points, a rise of 3.92 over 24.7 or about 9 degrees, so turning that card
  // would leave the label behind. The spot and mark share the front card's rotation but not its
  // scale.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 116 116" fill="none">
      <G clipPath="url(#SvgNhsNumberPrompt_svg__a)">
        <Circle cx="58" cy="58" r="58" fill="#AEE5EB" opacity=".25" />
        <Circle cx="58" cy="58" r="42.5" fill="#7AD3DE" opacity=".35" />
        <G transform="rotate(9 -38.94 236.3) scale(.92105)">
          <Rect width="73.4" height="49.4" x="1.3" y="1.3" fill="#7AD3DE" stroke="#2F345F" strokeWidth="2.6" rx="6" />
          <Path
            fill="#fff"
            d="M19.5 12.5a7 7 0 0 1 7 7c0 2.6-1.1 5.2-2.8 6.7v1.3c4.6 1 8.3 3.6 8.3 8.5v1.5a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V36c0-4.9 3.7-7.5 8.3-8.5v-1.3a9.2 9.2 0 0 1-2.8-6.7 7 7 0 0 1 7-7"
          />
          <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="2.6" d="M39 25h25.5M39 32h25.5M39 39h16" />
        </G>
        <Path
          fill="#fff"
          fillRule="evenodd"
          d="m70.53 20.97 24.7 3.92-1.62 10.16-24.69-3.9Zm.18 8.74 2.45-6.6 2.76.43.86 4.3 1.46-3.93 2.04.32-2.45 6.61-2.69-.43-.91-4.38-1.49 4Zm7.84 1.25L81 24.35l2.1.33-.85 2.32 2.1.33.86-2.32 2.11.34-2.45 6.6-2.1-.33.93-2.53-2.1-.33-.94 2.53Zm10.27 1.6q-.98-.16-1.65-.53t-.92-.95.04-1.4l1.93.31q-.09.3 0 .53t.32.37.63.2q.33.06.58.03.24-.04.4-.14t.22-.27q.05-.14-.02-.27-.07-.12-.28-.25t-.61-.27l-.7-.26q-.93-.34-1.35-.86-.41-.53-.15-1.28.22-.62.74-1.02t1.26-.55q.75-.15 1.64-.01.91.14 1.51.51t.82.9 0 1.17l-1.95-.31q.1-.32-.1-.53-.17-.22-.67-.3-.31-.04-.53-.01t-.36.12-.19.24q-.05.15 0 .28.07.13.27.25t.52.24l.57.21q.58.22.96.47t.58.55.22.62-.1.7q-.23.63-.73 1.01-.49.4-1.22.52t-1.68-.03"
        />
        <G transform="rotate(-7 50 66)">
          <G transform="translate(11 42) scale(.97368)">
            <Rect width="73.4" height="49.4" x="1.3" y="1.3" fill="#FFC916" stroke="#2F345F" strokeWidth="2.6" rx="6" />
            <Path
              fill="#fff"
              d="M19.5 12.5a7 7 0 0 1 7 7c0 2.6-1.1 5.2-2.8 6.7v1.3c4.6 1 8.3 3.6 8.3 8.5v1.5a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V36c0-4.9 3.7-7.5 8.3-8.5v-1.3a9.2 9.2 0 0 1-2.8-6.7 7 7 0 0 1 7-7"
            />
            <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="2.6" d="M39 25h25.5M39 32h25.5M39 39h16" />
          </G>
          <Circle cx="73" cy="53" r="8.2" fill="#fff" />
          <G fill="#00A9BE">
            <Path d="M73 47.3c1.08 0 1.95.87 1.95 1.95 0 .42-.03 1.13-.43 2.06q-.38.87-1.05 1.7.67.84 1.05 1.71c.4.93.43 1.64.43 2.06a1.95 1.95 0 1 1-3.9 0c0-.42.03-1.13.43-2.06q.38-.87 1.05-1.7a8 8 0 0 1-1.05-1.71 5 5 0 0 1-.43-2.06c0-1.08.87-1.95 1.95-1.95m-.86 1.09q-.35.36-.36.86c0 1.1.42 2.12 1.22 3.18a5.2 5.2 0 0 0 1.22-3.18 1.22 1.22 0 0 0-2.08-.86m1.72 9.25q.35-.36.36-.86A5.2 5.2 0 0 0 73 53.6a5.2 5.2 0 0 0-1.22 3.18 1.22 1.22 0 0 0 2.08.86" />
            <Path d="M67.2 53.01c0-1.07.87-1.95 1.95-1.95.67 0 1.22.09 1.84.28.2.06.3.27.24.46-.06.2-.27.3-.46.24a5 5 0 0 0-1.62-.25q-.5.02-.86.36a1.22 1.22 0 0 0 .86 2.08c.6 0 1.07-.06 1.62-.24.2-.06.4.05.46.24.06.2-.05.4-.24.46-.62.2-1.17.27-1.84.27a1.95 1.95 0 0 1-1.95-1.95m11.6 0c0 1.08-.87 1.95-1.95 1.95-.67 0-1.22-.08-1.84-.27a.37.37 0 0 1-.24-.46c.06-.2.27-.3.46-.24.55.18 1.02.24 1.62.24q.5 0 .86-.36a1.22 1.22 0 0 0-.86-2.08c-.6 0-1.07.07-1.62.25a.37.37 0 0 1-.46-.24.37.37 0 0 1 .24-.46c.62-.2 1.17-.28 1.84-.28 1.08 0 1.95.88 1.95 1.95" />
          </G>
        </G>
        <Circle cx="86" cy="81" r="15" fill="#008593" />
        <Path
          stroke="#fff"
          strokeLinecap="round"
          strokeWidth="3"
          d="M81.3 77.3a4.8 4.8 0 1 1 7.4 4c-1.7 1.1-2.6 1.9-2.6 3.7"
        />
        <Circle cx="86.1" cy="89.4" r="1.9" fill="#fff" />
      </G>
      <Defs>
        <ClipPath id="SvgNhsNumberPrompt_svg__a">
          <Path fill="#fff" d="M0 0h116v116H0z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgNhsNumberPrompt(props: IllustrationProps) {
  // Both numbers are 116 because the artwork is square, with the outer circle of radius 58
  // touching its four sides. The clip rectangle in the drawing has the same size, so a new artwork
  // size affects the viewBox, the clip and this call.
  return <Image Source={NhsNumberPromptSvg} containerStyle={widthDrivenBox(116, 116, props)} />;
}

// Made from svg/SvgVisaCard.svg by scripts/artwork: change the drawing there.
import {Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function VisaCardSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 24 14" fill="none">
      <Rect width="24" height="13.71" fill="#224DBA" rx="1.85" ry="1.71" />
      <Path
        fill="#fff"
        d="M4.81 9.4 3.4 4.23h1.03q.17 0 .27.07t.12.18l.6 2.85.09.4.08.44q.08-.23.19-.44l.18-.4 1.35-2.85.06-.1.1-.07.14-.06.15-.02h1.05L5.98 9.4zm5.8-5.17-.7 5.17h-1.3l.71-5.17zm4.16.56-.38.47q-.07.09-.14.13t-.16.04-.18-.06l-.2-.11q-.12-.07-.27-.12-.14-.05-.34-.05-.18 0-.32.04-.13.05-.22.13-.1.08-.14.2-.04.1-.04.23 0 .15.08.24.1.1.24.17.15.07.33.13l.38.13.39.17q.19.09.33.23t.24.33.09.47q0 .4-.15.74t-.43.6-.68.4q-.4.16-.9.16-.25 0-.5-.05t-.49-.14-.42-.22-.34-.28l.46-.53q.05-.06.13-.1t.17-.04q.11 0 .21.07l.23.15q.13.08.3.15t.41.07q.36 0 .56-.17t.2-.52q0-.16-.1-.27-.09-.1-.23-.17t-.33-.13l-.38-.12q-.2-.06-.38-.15t-.33-.22q-.14-.14-.23-.35t-.09-.5q0-.35.15-.66t.4-.57q.28-.24.66-.39.38-.14.86-.14.24 0 .47.04.24.05.44.13t.36.2q.17.1.28.24m3.6-.56L19.7 9.4h-1q-.16 0-.26-.07t-.12-.18l-.18-.93H16.2l-.43.93q-.04.1-.17.17t-.28.08h-1l2.74-5.17zm-1.15 1.73-.67 1.47h1.44l-.28-1.48-.08-.37-.07-.35-.08.2-.1.2-.1.2z"
      />
    </Svg>
  );
}

export default function SvgVisaCard(props: IllustrationProps) {
  return <Image Source={VisaCardSvg} containerStyle={widthDrivenBox(24, 14, props)} />;
}

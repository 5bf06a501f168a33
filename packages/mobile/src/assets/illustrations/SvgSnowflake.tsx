// Made from svg/SvgSnowflake.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function SnowflakeSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 20 20" fill="none">
      <Rect width="20" height="20" x="0" y="0" fill="#074793" rx="10" />
      <G fill="#fff">
        <Path d="M10 4.5c1.02 0 1.85.83 1.85 1.85 0 .4-.03 1.07-.41 1.95a7 7 0 0 1-1 1.62q.64.79 1 1.62c.38.88.4 1.55.4 1.95a1.85 1.85 0 1 1-3.69 0c0-.4.03-1.07.41-1.95q.36-.83 1-1.62a7 7 0 0 1-1-1.62 5 5 0 0 1-.4-1.95c0-1.02.82-1.85 1.84-1.85m-.82 1.03q-.33.34-.34.82c0 1.03.4 2.01 1.16 3.02q1.15-1.49 1.16-3.02a1.16 1.16 0 0 0-1.98-.82m1.64 8.78q.33-.35.34-.82-.01-1.54-1.16-3.02a5 5 0 0 0-1.16 3.02 1.16 1.16 0 0 0 1.98.82" />
        <Path d="M4.5 9.92c0-1.02.83-1.85 1.85-1.85.63 0 1.15.08 1.75.26.18.06.28.26.22.44a.35.35 0 0 1-.44.22 5 5 0 0 0-1.53-.23q-.47.01-.82.34a1.16 1.16 0 0 0 .82 1.97c.57 0 1.02-.06 1.53-.22.19-.06.38.04.44.22a.35.35 0 0 1-.22.44c-.6.18-1.12.26-1.75.26A1.85 1.85 0 0 1 4.5 9.92m11 0c0 1.02-.83 1.85-1.85 1.85-.63 0-1.15-.08-1.75-.26a.35.35 0 0 1-.22-.44.35.35 0 0 1 .44-.22c.51.16.96.22 1.53.22q.47 0 .82-.34a1.16 1.16 0 0 0-.82-1.97c-.57 0-1.02.07-1.53.23a.35.35 0 0 1-.44-.22.35.35 0 0 1 .22-.44c.6-.18 1.12-.26 1.75-.26 1.02 0 1.85.83 1.85 1.85" />
      </G>
    </Svg>
  );
}

export default function SvgSnowflake(props: IllustrationProps) {
  return <Image Source={SnowflakeSvg} containerStyle={widthDrivenBox(20, 20, props)} />;
}

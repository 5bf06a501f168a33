// Made from svg/RedeliveryTruck.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function RedeliveryTruckSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 67 49" fill="none">
      <Rect width="67" height="49" x="0" y="0" fill="#F1F8FC" rx="7.3" />
      <G fill="#fff">
        <Path d="M33.5 11.02c2.5 0 4.52 2.03 4.52 4.53 0 .97-.07 2.63-1 4.78a18 18 0 0 1-2.43 3.97q1.55 1.93 2.43 3.97c.93 2.15 1 3.8 1 4.77a4.53 4.53 0 1 1-9.05 0c0-.97.07-2.62 1-4.77q.9-2.03 2.43-3.98a18 18 0 0 1-2.43-3.96c-.93-2.15-1-3.8-1-4.78 0-2.5 2.02-4.53 4.52-4.53m-2 2.53a2.8 2.8 0 0 0-.84 2c0 2.54.97 4.94 2.83 7.4 1.87-2.46 2.84-4.86 2.84-7.4a2.84 2.84 0 0 0-4.84-2m4 21.5c.53-.53.83-1.26.83-2 0-2.54-.97-4.94-2.84-7.4-1.86 2.46-2.83 4.86-2.83 7.4a2.84 2.84 0 0 0 4.84 2" />
        <Path d="M20.02 24.3c0-2.5 2.03-4.54 4.53-4.54 1.55 0 2.83.2 4.28.65.44.14.69.62.55 1.06a.85.85 0 0 1-1.07.56c-1.27-.41-2.36-.57-3.76-.57a2.84 2.84 0 0 0 0 5.66c1.4 0 2.5-.15 3.76-.55.45-.15.93.1 1.07.55a.86.86 0 0 1-.55 1.07c-1.45.45-2.73.63-4.28.63a4.53 4.53 0 0 1-4.53-4.53m26.95 0c0 2.5-2.03 4.52-4.53 4.52-1.55 0-2.83-.18-4.28-.63a.86.86 0 0 1-.55-1.07.85.85 0 0 1 1.07-.55c1.27.4 2.36.55 3.76.55.75 0 1.47-.3 2-.82a2.84 2.84 0 0 0-2-4.84c-1.4 0-2.5.16-3.76.57a.85.85 0 0 1-1.07-.56.86.86 0 0 1 .55-1.06c1.45-.46 2.73-.65 4.28-.65 2.5 0 4.53 2.04 4.53 4.53" />
      </G>
    </Svg>
  );
}

export default function RedeliveryTruck(props: IllustrationProps) {
  return <Image Source={RedeliveryTruckSvg} containerStyle={widthDrivenBox(67, 49, props)} />;
}

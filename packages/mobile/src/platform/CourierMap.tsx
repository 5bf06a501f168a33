import {type ComponentType, type ReactElement, useEffect, useState} from 'react';
import {type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

interface Place {
  latitude: number;
  longitude: number;
}

export interface MapMarker {
  /** Another one for another place: the marker is then drawn anew. */
  id: string;
  place: Place;
  icon: ReactElement;
}

export interface CourierMapProps {
  /** For the service that the map comes from. */
  accessToken: string;
  /** In the middle of the map. */
  centre: Place;
  /** 0 shows the whole world; each further level twice as much detail. */
  zoom: number;
  markers: MapMarker[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A street map with markers. */
export type CourierMap = ComponentType<CourierMapProps>;

/** What the map shows now. */
export const courierMapStandIn: {shown?: Pick<CourierMapProps, 'accessToken' | 'markers'>} = {};

/** The width of the whole world at a zoom of 0. */
const WORLD = 512;

/** Streets come from a service; here the markers stand on plain ground, as far apart as on the real map. */
export const CourierMap: CourierMap = ({accessToken, centre, zoom, markers, style, testID}) => {
  const [{width, height}, setSize] = useState<Pick<LayoutRectangle, 'width' | 'height'>>({width: 0, height: 0});

  useEffect(() => {
    courierMapStandIn.shown = {accessToken, markers};
    return () => {
      courierMapStandIn.shown = undefined;
    };
  }, [accessToken, markers]);

  const scale = WORLD * 2 ** zoom;
  const middle = project(centre);
  return (
    <View onLayout={({nativeEvent}) => setSize(nativeEvent.layout)} style={[styles.ground, style]} testID={testID}>
      {markers.map(({id, place, icon}) => {
        const {x, y} = project(place);
        const position = {left: width / 2 + (x - middle.x) * scale, top: height / 2 + (y - middle.y) * scale};
        return (
          <View key={id} style={[styles.marker, position]}>
            {icon}
          </View>
        );
      })}
    </View>
  );
};

/** Where a place stands on a map of the world that is one wide and one high. */
const project = ({latitude, longitude}: Place) => ({
  x: longitude / 360,
  y: -Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360)) / (2 * Math.PI),
});

const styles = StyleSheet.create({
  ground: {backgroundColor: '#E8EDE4', overflow: 'hidden'},
  marker: {position: 'absolute', transform: [{translateX: '-50%'}, {translateY: '-50%'}]},
});

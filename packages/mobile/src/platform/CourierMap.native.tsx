import {Camera, MapView, MarkerView, setAccessToken} from '@rnmapbox/maps';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import type {CourierMap as CourierMapComponent, MapMarker} from './CourierMap';

const position = ({latitude, longitude}: MapMarker['place']) => [longitude, latitude];

export const CourierMap: CourierMapComponent = ({accessToken, centre, zoom, markers, style, testID}) => {
  const [givenToken, setGivenToken] = useState('');

  // A map that is drawn before the service has its token ends the app on Android.
  useEffect(() => {
    setAccessToken(accessToken).then(
      () => setGivenToken(accessToken),
      () => undefined,
    );
  }, [accessToken]);

  if (givenToken !== accessToken) return <View style={style} />;
  return (
    <MapView style={style} testID={testID}>
      <Camera centerCoordinate={position(centre)} zoomLevel={zoom} animationMode="moveTo" animationDuration={1000} />
      {markers.map(({id, place, icon}) => (
        <MarkerView key={id} allowOverlap coordinate={position(place)}>
          {icon}
        </MarkerView>
      ))}
    </MapView>
  );
};

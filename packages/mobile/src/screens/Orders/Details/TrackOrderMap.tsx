import {DeliveryVehicleType, type OrderDeliveryAttempt} from '@kelvo/model';
import {type ComponentProps, useCallback, useMemo} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {Icon} from '../../../components/Icon';
import {CourierMap, type MapMarker} from '../../../platform/CourierMap';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';

type Tracking = NonNullable<OrderDeliveryAttempt['realtimeTracking']>;
type Place = MapMarker['place'];
type MapIcon = Extract<ComponentProps<typeof Icon>, {set: 'awesome'}>['name'];

type TrackOrderMapProps = Omit<Tracking, 'vehicleType'> & {courierVehicleType?: Tracking['vehicleType']};

const vehicleIcons: Record<DeliveryVehicleType, MapIcon> = {
  [DeliveryVehicleType.Car]: 'car',
  [DeliveryVehicleType.Van]: 'truck',
  [DeliveryVehicleType.Bike]: 'bicycle',
  [DeliveryVehicleType.Motorbike]: 'motorcycle',
};

const marker = (name: string, place: Place, icon: MapIcon, colour?: string): MapMarker => ({
  id: `${name}-${place.longitude}-${place.latitude}`,
  place,
  icon: <Icon set="awesome" name={icon} size={26} color={colour} />,
});

/** The last one stays good while the next can't be loaded. */
let accessToken: string | undefined;

/** Where the courier is, between the pharmacy and the patient. Without one of the three places there is no map. */
export const TrackOrderMap = ({courierLocation, fromLocation, toLocation, courierVehicleType}: TrackOrderMapProps) =>
  courierLocation &&
  fromLocation &&
  toLocation && (
    <MapOfPlaces
      {...{courierLocation, fromLocation, toLocation}}
      // The pharmacy may also name a vehicle that this version of the app doesn't know.
      courierIcon={vehicleIcons[courierVehicleType ?? DeliveryVehicleType.Motorbike] ?? vehicleIcons.motorbike}
    />
  );

type MapOfPlacesProps = Record<'courierLocation' | 'fromLocation' | 'toLocation', Place> & {courierIcon: MapIcon};

function MapOfPlaces({courierLocation, fromLocation, toLocation, courierIcon}: MapOfPlacesProps) {
  const {settings} = useStores();
  const {height} = useWindowDimensions();

  const load = useCallback(async () => {
    try {
      accessToken = (await settings.getMapsSettings()).mapApiKey;
    } catch (error) {
      logFailure('Failed to load the settings of the map', error);
    }
    return accessToken;
  }, [settings]);
  const {status, value: token} = useAsync(load);

  const markers = useMemo(
    () => [
      marker('from', fromLocation, 'map-marker', '#1cb595'),
      marker('to', toLocation, 'map-marker', '#e40045'),
      marker('courier', courierLocation, courierIcon),
    ],
    [fromLocation, toLocation, courierLocation, courierIcon],
  );

  const size = {width: '100%', height: 0.4 * height} as const;
  if (status === AsyncCallStatus.idle || status === AsyncCallStatus.pending) return <View style={size} />;
  if (!token) return null;
  return (
    <CourierMap
      accessToken={token}
      centre={courierLocation}
      zoom={10}
      markers={markers}
      style={size}
      testID="track-order-map"
    />
  );
}

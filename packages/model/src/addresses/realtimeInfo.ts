/** Whether a courier delivers to a postcode on the same day. */
export interface RealtimeInfo {
  isSameDayZone: boolean;
  isEnglandAndNotSameDayZone: boolean;
}

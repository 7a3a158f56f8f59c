/*
 * Runs the address map: it finds the first position, follows the camera and the device, and keeps
 * the area name and collection points in step with the pin. Changes of position meet in
 * setLocation, which either moves the camera or searches at once. A moved camera comes back
 * through regionChangeComplete, which stores the span, searches for points and looks up the area.
 * Refs hold the newest position and span, because these steps run before the next drawing.
 * Locating the device can be overtaken by a newer attempt or by the customer's own move.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState, InteractionManager } from "react-native";
import { type MapPoint, type MapRegion, type MapViewHandle, platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { useNewest } from "../../utils/useNewest";
import { LocationProviderV2 } from "../LocationProviderV2";
import { MapUtil } from "../MapUtil";
import type { MapProps } from "./MapProps";
import { toServer, useArea } from "./useArea";
import { useCollectionPoints } from "./useCollectionPoints";

const { LOCATION_STATES, LOCATION_DATA, ZOOMED_IN_DELTA, ZOOMED_OUT_DELTA } = MapUtil;
type LocationState = keyof typeof LOCATION_STATES;

const { denied, never_ask_again, disabled } = LocationProviderV2.geolocationErrorStatus;
/**
 * Compared with the caught value itself, so the provider has to reject with the bare status for a
 * refusal to be recognised.
 */
const refusals: readonly unknown[] = [denied, never_ask_again, disabled];

/** Closer together than this are two positions the same. */
const NO_MOVE = 0.000001;

export function useMap(props: MapProps) {
  const { isStaticMap, isCollectionPointSelection, disableCollectionPoints } = props;
  const view = useRef<MapViewHandle>(null);
  const [showMap, setShowMap] = useState(false);
  const [locationState, setLocationState] = useState<LocationState>(LOCATION_STATES.DEFAULT);
  // The prop comes in the server's scale and is read at the first drawing only; later changes to
  // it don't move the pin.
  const [location, keepLocation] = useState(() => MapUtil.getFormattedLocation(props.location));
  /** The same without waiting for the next drawing. */
  const latest = useRef(location);
  const span = useRef<Pick<MapRegion, "latitudeDelta" | "longitudeDelta">>(undefined);
  const countryCode = useAppSelector(({ settings }) => settings.country.code);
  const area = useArea();
  const points = useCollectionPoints(props);
  const [showCollectionPoints, setShowCollectionPoints] = useState(true);
  const begin = useNewest();

  const searchPoints = () => points.search(latest.current && { ...latest.current, span: span.current });

  // With moveCamera the search is left to the region that settles afterwards; searching here too
  // would ask twice. The ref is written first because searchPoints reads it in the same call.
  const setLocation = (position: MapPoint, state: LocationState, moveCamera = true) => {
    latest.current = position;
    keepLocation(position);
    setLocationState(state);
    setShowMap(true);
    props.onChangeLatLng?.(position);
    if (moveCamera) {
      // Never zooms the customer out: a span of 0.002 is kept, while one of 0.1 shrinks to 0.005.
      // An unknown span counts as infinitely wide.
      const isCloser = (span.current?.latitudeDelta ?? Infinity) < ZOOMED_IN_DELTA.latitudeDelta;
      view.current?.animateToRegion({ ...position, ...(isCloser ? span.current : ZOOMED_IN_DELTA) });
    } else if (Marketplace.has("collectionPoints") && !disableCollectionPoints) {
      void searchPoints();
    }
  };

  /** Where the camera stays no region settles, and nothing would search for collection points. */
  const didLocationChange = ({ latitude, longitude }: MapPoint) => {
    const before = latest.current;
    if (!isCollectionPointSelection || !before?.latitude || !before.longitude) return true;
    return (
      Math.abs(before.latitude - latitude) >= NO_MOVE || Math.abs(before.longitude - longitude) >= NO_MOVE
    );
  };

  const selectCurrentLocation = async (options: { forceLocationRequest?: boolean } = {}) => {
    AnalyticsZAT.track("map_locateme");
    const isNewest = begin();
    setLocationState(LOCATION_STATES.LOADING);
    try {
      const { coords } = await LocationProviderV2.getCurrentPosition(options);
      if (!isNewest()) return;
      points.clear();
      const position = { latitude: coords.latitude, longitude: coords.longitude };
      // didLocationChange runs before setLocation overwrites the position it compares with.
      setLocation(position, LOCATION_STATES.SUCCESS, didLocationChange(position));
      // Goes out in the server's scale, whereas onChangeLatLng gets degrees.
      props.onDeviceLocation?.(toServer(position));
    } catch (failure) {
      if (!isNewest()) return;
      setLocationState(
        refusals.includes(failure) ? LOCATION_STATES.PERMISSION_DENIED : LOCATION_STATES.ERROR,
      );
      // The map appears after a failure too, so that a place can still be picked by hand.
      setShowMap(true);
    }
  };

  /** Whoever has gone on by hand is not to be taken back by a late answer of the device. */
  const stopLocating = () => {
    // Calling begin without keeping its result is enough to make a running request outdated.
    begin();
    setLocationState((state) => (state === LOCATION_STATES.LOADING ? LOCATION_STATES.DEFAULT : state));
  };

  const open = useEffectEvent(() => {
    if (latest.current) setShowMap(true);
    else void selectCurrentLocation({ forceLocationRequest: true });
  });
  useEffect(() => {
    const opening = InteractionManager.runAfterInteractions(() => open());
    return () => opening.cancel();
  }, []);

  /** The customer went to the phone's settings to allow it. */
  const shouldSelectCurrentLocationOnActive = useRef(false);
  const handleAppStateChange = useEffectEvent((state: string) => {
    if (state !== "active" || !shouldSelectCurrentLocationOnActive.current) return;
    // Cleared before locating, so that later returns to the app don't ask again.
    shouldSelectCurrentLocationOnActive.current = false;
    void selectCurrentLocation({ forceLocationRequest: true });
  });
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => handleAppStateChange(state));
    return () => subscription.remove();
  }, []);

  const readBoundaries = () =>
    void view.current?.getMapBoundaries().then(points.setBoundaries, () => undefined);

  return {
    view,
    showMap,
    locationState,
    location,
    area,
    points,
    selectCurrentLocation,
    searchPoints,
    readBoundaries,
    showCollectionPoints,
    toggleCollectionPoints: () => setShowCollectionPoints(!showCollectionPoints),

    // Without a position the customer's country decides, and a country that isn't listed gives
    // undefined. With one, a static map spans 0.12 degrees and any other 0.005.
    getInitialRegion(): MapRegion | undefined {
      const known = LOCATION_DATA[countryCode ?? ""];
      if (!location) return known && { ...known.location, ...known.locationDelta };
      return { ...location, ...(isStaticMap ? ZOOMED_OUT_DELTA : ZOOMED_IN_DELTA) };
    },

    regionChangeComplete(region?: MapRegion) {
      readBoundaries();
      if (!region) return;
      const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
      // Has to come before setLocation, whose search sends this span. A region without a span
      // leaves the earlier one in place.
      if (latitudeDelta) span.current = { latitudeDelta, longitudeDelta };
      setLocation({ latitude, longitude }, locationState, false);
      void area.lookUp(region);
    },

    startDrag() {
      stopLocating();
      points.clear();
    },

    selectPlace(position: MapPoint) {
      stopLocating();
      points.clear();
      setLocation(position, LOCATION_STATES.SUCCESS);
    },

    // Does nothing for a code that isn't in the present list or a point without a position. If the
    // pin is already there, setLocation searches directly, since no region would settle to end the
    // LOADING that choose sets.
    setCollectionPoint(code: string) {
      const point = points.points.find(({ collectionPointCode }) => collectionPointCode === code);
      const position = point && MapUtil.getFormattedLocation({ latitude: point.lat, longitude: point.lng });
      if (!position) return;
      stopLocating();
      points.choose(code);
      setLocation(position, LOCATION_STATES.SUCCESS, didLocationChange(position));
    },

    goToSettings() {
      // Merely marks the wish; handleAppStateChange acts on it once the app is active again.
      shouldSelectCurrentLocationOnActive.current = true;
      void platform.permissions.openSettings().catch(() => undefined);
    },
  };
}

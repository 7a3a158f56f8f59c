/*
 * Adapts the Huawei map component to the props and handle that the other map view has. Regions
 * become a target with a zoom, and camera events become region events.
 */
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import type { MapPoint, MapViewProps } from "../../../platform";
import { FlavorPackagesProvider, type HMSMapHandle } from "../../api/FlavorManager";

const UNTIL_READY = 500;
const FAR_ZOOM = 6;
const NEAR_ZOOM = 15;
const NO_MOVE = 0.000001;

const isSame = (one: MapPoint, other: MapPoint) =>
  Math.abs(one.latitude - other.latitude) < NO_MOVE && Math.abs(one.longitude - other.longitude) < NO_MOVE;

/** The map of phones with Huawei mobile services. It has a camera in place of a region, and carries no markers. */
export function HuaweiMapView({ ref, style, initialRegion, ...handlers }: MapViewProps) {
  const { HMSMap, MapTypes } = FlavorPackagesProvider;
  const [isReady, setReady] = useState(false);
  const map = useRef<HMSMapHandle>(null);
  const settled = useRef<MapPoint>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending timer from setting state after the view is gone.
  useEffect(() => () => clearTimeout(timer.current), []);
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: ({ latitude, longitude }) =>
        map.current?.setCameraPosition({ target: { latitude, longitude }, zoom: NEAR_ZOOM }),
      getMapBoundaries: () => Promise.reject(new Error("This map doesn't tell")),
    }),
    [],
  );
  // Stands after the hooks, which must run in the same order on each render.
  if (!HMSMap) return null;
  const start = initialRegion && { target: initialRegion, zoom: FAR_ZOOM };
  return (
    <HMSMap
      ref={map}
      style={style}
      mapType={MapTypes?.NORMAL}
      camera={isReady ? undefined : start}
      onMapReady={() => {
        // The start camera is held for 500 ms after the map is ready and then dropped, so later
        // renders no longer name a place.
        if (!isReady) timer.current = setTimeout(() => setReady(true), UNTIL_READY);
      }}
      onCameraMoveStarted={handlers.onRegionChange}
      onCameraIdle={({ target }) => {
        // Compares with the last place reported, not the last one seen, so small drifts add up
        // until they count as a move.
        if (settled.current && isSame(settled.current, target)) return;
        settled.current = target;
        handlers.onRegionChangeComplete?.(target);
      }}
    />
  );
}

import { act, render } from "@testing-library/react";
import { createRef, useImperativeHandle } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { MapViewHandle } from "../../../platform";
import { FlavorPackagesProvider, type HMSMapProps } from "../../api/FlavorManager";
import { HuaweiMapView } from "./HuaweiMapView";

let map: HMSMapProps;
const setCameraPosition = vi.fn();
function HMSMap(props: HMSMapProps) {
  map = props;
  useImperativeHandle(props.ref, () => ({ setCameraPosition }));
  return null;
}

beforeEach(() => {
  vi.useFakeTimers();
  // The view reads its packages from the provider while rendering, so they must be in place before
  // the test renders it.
  Object.assign(FlavorPackagesProvider, { HMSMap, MapTypes: { NORMAL: 1 } });
});
afterEach(() => {
  vi.useRealTimers();
  Object.assign(FlavorPackagesProvider, { HMSMap: undefined, MapTypes: undefined });
});

test("holds its camera until it is ready, and tells of each place once", () => {
  const target = { latitude: 25, longitude: 55 };
  const onRegionChangeComplete = vi.fn();
  const ref = createRef<MapViewHandle>();
  render(<HuaweiMapView ref={ref} initialRegion={target} onRegionChangeComplete={onRegionChangeComplete} />);
  expect(map).toMatchObject({ mapType: 1, camera: { target, zoom: 6 } });
  act(() => {
    map.onMapReady();
    vi.advanceTimersByTime(500);
  });
  expect(map.camera).toBeUndefined();

  // The second latitude is 0.0000005 from the first, below the 0.000001 that counts as a move, so
  // it isn't reported; 25.1 is.
  for (const latitude of [25, 25.0000005, 25.1]) map.onCameraIdle({ target: { latitude, longitude: 55 } });
  expect(onRegionChangeComplete.mock.calls.map(([{ latitude }]) => latitude)).toEqual([25, 25.1]);
  ref.current?.animateToRegion(target);
  expect(setCameraPosition).toHaveBeenCalledWith({ target, zoom: 15 });
});

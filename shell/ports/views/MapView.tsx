/*
 * Shows a Leaflet map with tiles painted on canvases and markers filled by React. One effect makes
 * the map and puts it into state, so markers and gesture settings wait until it exists; a ref
 * holds the same map for calls from the parent. Leaflet's listeners are attached once and
 * therefore read the current props through another ref. The user's own position is fetched apart
 * and drawn as one more marker.
 */
import leaflet, { type LatLngBounds, type Map as LeafletMap } from "leaflet";
import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { View } from "react-native";
import { tileSize } from "../../../backend/geography/town";
import type { MapMarker, MapRegion, MapViewProps } from "../../../platform";
import { location } from "../location";
import { permissions } from "../permissions";
import { drawTile } from "./drawTile";
import "leaflet/dist/leaflet.css";
import "./map.css";

const DrawnTiles = leaflet.GridLayer.extend({
  createTile({ x, y, z }: { x: number; y: number; z: number }) {
    // Dense screens get more pixels for each tile, but at most twice as many each way, which
    // bounds the memory. The context is scaled alike, so drawing still counts in units of
    // tileSize.
    const sharpness = Math.min(2, window.devicePixelRatio || 1);
    const tile = document.createElement("canvas");
    tile.width = tile.height = tileSize * sharpness;
    const canvas = tile.getContext("2d");
    canvas?.scale(sharpness, sharpness);
    if (canvas) drawTile(canvas, { x, y, zoom: z });
    return tile;
  },
});

/**
 * The span in degrees for a region that names none.
 */
const closest = 0.005;

function boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): LatLngBounds {
  // Half the span lies on each side of the centre: latitude 25 with a delta of 0.2 reaches from
  // 24.9 to 25.1.
  const [high, wide] = [(latitudeDelta ?? closest) / 2, (longitudeDelta ?? closest) / 2];
  return leaflet.latLngBounds([latitude - high, longitude - wide], [latitude + high, longitude + wide]);
}

/**
 * Reports what is visible. This can be wider or higher than a region passed to boundsOf, because
 * the box has its own shape.
 */
function regionOf(map: LeafletMap): MapRegion {
  const [centre, bounds] = [map.getCenter(), map.getBounds()];
  return {
    latitude: centre.lat,
    longitude: centre.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

const Pin = () => (
  <svg width="28" height="36" viewBox="0 0 28 36" aria-hidden="true">
    <path d="M14 35C8 26 2 20 2 13a12 12 0 0 1 24 0c0 7-6 13-12 22z" fill="#e0344b" stroke="#fff" />
    <circle cx="14" cy="13" r="4.5" fill="#fff" />
  </svg>
);

interface MarkerProps {
  map: LeafletMap;
  marker: MapMarker;
  onPress?: () => void;
  children?: ReactNode;
}

function Marker({ map, marker, onPress, children }: MarkerProps) {
  const { latitude, longitude, title } = marker;
  // One element for the marker's whole life: Leaflet places it on the map, and the portal below
  // renders into it.
  const [place] = useState(() => document.createElement("div"));
  // The click listener is attached once, so it finds the newest handler here.
  const press = useRef(onPress);
  press.current = onPress;
  // These options are read only at creation. A later position is passed on by an effect, but a
  // changed title, or an onPress that comes or goes, is not.
  const [drawn] = useState(() =>
    leaflet.marker([latitude, longitude], {
      icon: leaflet.divIcon({ html: place, className: "map-marker", iconSize: [0, 0] }),
      alt: title ?? "",
      title,
      bubblingMouseEvents: false,
      interactive: !!onPress,
      keyboard: !!onPress,
    }),
  );
  useEffect(() => {
    // The cleanup removes both marker and listener, so a repeated run doesn't answer one press
    // twice.
    drawn.addTo(map).on("click", () => press.current?.());
    return () => {
      drawn.remove().off();
    };
  }, [map, drawn]);
  useEffect(() => {
    drawn.setLatLng([latitude, longitude]);
  }, [drawn, latitude, longitude]);
  return createPortal(<div className="map-marker-foot">{children ?? <Pin />}</div>, place);
}

/** A real map over a drawn town: no tile server can be reached from here. */
export default function MapView(props: MapViewProps) {
  const { ref, style, initialRegion, markers = [], scrollEnabled = true, zoomEnabled = true } = props;
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LeafletMap>();
  /** The same, for whoever asks before the next drawing. */
  const live = useRef<LeafletMap>(undefined);
  const [own, setOwn] = useState<MapMarker>();
  // Refreshed at each drawing, so a parent can pass new functions without the map being made
  // again.
  const handlers = useRef(props);
  handlers.current = props;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the region is only the first one
  useEffect(() => {
    if (!box.current) return;
    // Quarter steps of zoom let a region fill the box more closely than whole ones would.
    const made = leaflet.map(box.current, {
      attributionControl: false,
      zoomControl: false,
      zoomSnap: 0.25,
      minZoom: 7,
      maxZoom: 19,
    });
    live.current = made;
    // Listening starts before the first fitBounds, so setting the first region is already reported
    // as a move, ahead of onMapReady.
    made.on("movestart", () => handlers.current.onRegionChange?.());
    made.on("moveend", () => handlers.current.onRegionChangeComplete?.(regionOf(made)));
    made.on("dragstart", () => handlers.current.onPanDrag?.());
    new DrawnTiles().addTo(made);
    // The default region has no longitudeDelta and gets the narrow 0.005, so in a box of ordinary
    // shape its height decides the zoom.
    made.fitBounds(boundsOf(initialRegion ?? { latitude: 25.2, longitude: 55.27, latitudeDelta: 0.2 }));
    const resized = new ResizeObserver(([entry]) => {
      // A hidden screen has no size, and the map is to stay where it is.
      if (entry?.contentRect.width) made.invalidateSize({ pan: false });
    });
    resized.observe(box.current);
    setMap(made);
    handlers.current.onMapReady?.();
    return () => {
      resized.disconnect();
      // Cleared before the map is removed, so a late call from the parent meets no map instead of
      // a removed one.
      live.current = undefined;
      made.off().remove();
    };
  }, []);

  // Runs again once the map is in state, which applies switches that were off from the start.
  useEffect(() => {
    if (!map) return;
    const zoom = zoomEnabled ? "enable" : "disable";
    map.dragging[scrollEnabled ? "enable" : "disable"]();
    map.keyboard[scrollEnabled ? "enable" : "disable"]();
    for (const way of [map.touchZoom, map.scrollWheelZoom, map.doubleClickZoom, map.boxZoom]) way[zoom]();
  }, [map, scrollEnabled, zoomEnabled]);

  useEffect(() => {
    // Turning the option off also takes the marker away.
    if (!props.showsUserLocation) return setOwn(undefined);
    const locate = async () => {
      // The map shows what it may know, and doesn't ask.
      if ((await permissions.check("location")) !== "granted") return;
      const { coords } = await location.getCurrentPosition();
      setOwn({ id: "own", latitude: coords.latitude, longitude: coords.longitude });
    };
    // A position that can't be had leaves the map without this marker and raises no error.
    locate().catch(() => undefined);
  }, [props.showsUserLocation]);

  useImperativeHandle(
    ref,
    () => ({
      // Before the map exists this does nothing, while getMapBoundaries rejects because it has no
      // answer to give. Both read the ref, so the handle needn't be renewed.
      animateToRegion: (region) => live.current?.flyToBounds(boundsOf(region), { duration: 0.5 }),
      async getMapBoundaries() {
        if (!live.current) throw new Error("The map is not ready");
        const bounds = live.current.getBounds();
        return {
          northEast: { latitude: bounds.getNorth(), longitude: bounds.getEast() },
          southWest: { latitude: bounds.getSouth(), longitude: bounds.getWest() },
        };
      },
    }),
    [],
  );

  // The map's box is drawn at once, since the effect needs it to make the map; the markers follow
  // in the next drawing. It runs left to right even in an Arabic layout.
  return (
    <View style={style}>
      <div ref={box} dir="ltr" className="map" />
      {map && own ? (
        <Marker map={map} marker={own}>
          <div className="map-own" />
        </Marker>
      ) : null}
      {map
        ? markers.map((marker) => (
            <Marker
              key={marker.id}
              map={map}
              marker={marker}
              onPress={() => handlers.current.onMarkerPress?.(marker.id)}
            >
              {marker.icon}
            </Marker>
          ))
        : null}
    </View>
  );
}

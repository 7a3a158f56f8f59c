/*
 * Shows a picture that can be zoomed and moved within a scrolling box. `makeZoomable` works on the
 * element outside of React: its gestures lead to `zoomTo`, which limits the zoom, hands it to the
 * stylesheet as `--zoom`, corrects the scroll position and reports. The component attaches this
 * once per pair of limits and detaches it on cleanup.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import type { ZoomableImageProps } from "../../../platform";
import { netUrl } from "../../network";
import "./zoomable.css";

/**
 * Fewer than two fingers have no distance and give 0.
 */
const distance = ([one, other]: TouchList) =>
  one && other ? Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) : 0;

/** Zooms by two fingers, two quick presses, the wheel with Ctrl, and the keys + and -. */
function makeZoomable(
  box: HTMLElement,
  least: number,
  most: number,
  onZoom: (zoom: number) => void,
): () => void {
  const events = new AbortController();
  const { signal } = events;
  let zoom = 1;
  let pinch = { distance: 0, zoom };
  let isDragging = false;

  /** What lies under the point stays there. */
  const zoomTo = (wanted: number, clientX?: number, clientY?: number) => {
    const next = Math.min(most, Math.max(least, wanted));
    const { left, top } = box.getBoundingClientRect();
    const x = clientX === undefined ? box.clientWidth / 2 : clientX - left;
    const y = clientY === undefined ? box.clientHeight / 2 : clientY - top;
    // From zoom 1 to 2, with 50 scrolled and the finger at 100, the point lies at 150 and moves to
    // 300. Scrolling to 200 puts it under the finger again.
    const across = ((box.scrollLeft + x) * next) / zoom - x;
    const down = ((box.scrollTop + y) * next) / zoom - y;
    zoom = next;
    // Set before scrolling, because the browser limits a scroll to the size that the content has
    // by then.
    box.style.setProperty("--zoom", String(zoom));
    box.scrollTo(across, down);
    onZoom(zoom);
  };

  // Not passive, since the listeners for pinching and the wheel must be able to prevent the
  // browser's own zoom.
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => box.addEventListener(name, listener, { signal, passive: false });

  on("touchstart", ({ touches }) => {
    pinch = { distance: distance(touches), zoom };
  });
  on("touchmove", (event) => {
    const [one, other] = event.touches;
    if (!one || !other) return;
    event.preventDefault();
    const middle = [(one.clientX + other.clientX) / 2, (one.clientY + other.clientY) / 2] as const;
    // Measured from the start of the pinch, so rounding doesn't add up: begun at zoom 1.5 with
    // fingers 100 apart, 200 apart gives 3.
    zoomTo((pinch.zoom * distance(event.touches)) / pinch.distance, ...middle);
  });
  on("wheel", (event) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    // The exponent makes equal turns there and back cancel out: a delta of -100 multiplies by
    // about 2.72, and 100 divides by it.
    zoomTo(zoom * Math.exp(-event.deltaY / 100), event.clientX, event.clientY);
  });
  on("dblclick", ({ clientX, clientY }) => zoomTo(zoom === 1 ? most : 1, clientX, clientY));
  on("keydown", ({ key }) => {
    if (key === "+" || key === "=") zoomTo(zoom * 1.5);
    if (key === "-") zoomTo(zoom / 1.5);
  });
  on("mousedown", (event) => {
    if (zoom <= 1) return;
    // A row of pictures around it stays where it is.
    event.stopPropagation();
    isDragging = true;
  });
  // On the window, so that letting go outside the box ends the dragging too.
  window.addEventListener("mouseup", () => (isDragging = false), { signal });
  window.addEventListener(
    "mousemove",
    ({ movementX, movementY }) => isDragging && box.scrollBy(-movementX, -movementY),
    { signal },
  );
  // One signal removes all these listeners, those on the window included.
  return () => events.abort();
}

export function ZoomableImage(props: ZoomableImageProps) {
  const { source, minimumZoom = 1, maximumZoom = 3, accessibilityLabel, style } = props;
  const box = useRef<HTMLDivElement>(null);
  // Calls the latest `onZoom` without being a dependency, so a new handler doesn't attach the
  // gestures again and reset their zoom.
  const tellZoom = useEffectEvent((zoom: number) => props.onZoom?.(zoom));
  useEffect(
    () =>
      box.current ? makeZoomable(box.current, minimumZoom, maximumZoom, (zoom) => tellZoom(zoom)) : undefined,
    [minimumZoom, maximumZoom],
  );
  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: who has no mouse scrolls what has the focus */}
      <div ref={box} className="zoomable" dir="ltr" tabIndex={0}>
        <img
          key={source.uri}
          src={netUrl(source.uri)}
          alt={accessibilityLabel ?? ""}
          draggable={false}
          // Phones show nothing, browsers a torn sheet.
          onError={({ currentTarget }) => {
            // The `key` gives another address a new element, so this doesn't hide the next
            // picture.
            currentTarget.style.visibility = "hidden";
          }}
        />
      </div>
    </View>
  );
}

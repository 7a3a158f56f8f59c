/*
 * Follows a drag by finger or mouse and calls `onRefresh` on release if it went far enough. A
 * press sets `from`, moves turn into `distance`, and the release decides and forgets the start.
 * The listeners are attached once, on mounting, so they read the newest props through `latest`.
 * The state `pulled` only serves the drawing, and `refreshing` stays in the hands of the app.
 */
import { type CSSProperties, useEffect, useRef, useState } from "react";
import type { View as NativeView, RefreshControlProps } from "react-native";
import { ActivityIndicator, View } from "react-native-web";

/**
 * Both are measured after halving the pull: a refresh takes 128 pixels of finger, and beyond 192
 * the disc stays put.
 */
const farEnough = 64;
const furthest = 96;

const place: CSSProperties = {
  position: "absolute",
  insetInline: 0,
  display: "flex",
  justifyContent: "center",
  pointerEvents: "none",
};
const disc: CSSProperties = {
  padding: 8,
  borderRadius: "50%",
  background: "#fff",
  boxShadow: "0 2px 8px rgb(0 0 0 / 0.2)",
};

/** Pulled by finger or mouse from the top of the list that it is wrapped around. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, onRefresh, progressViewOffset = 0, tintColor, colors, children, style } = props;
  const view = useRef<NativeView>(null);
  const [pulled, setPulled] = useState(0);
  const latest = useRef({ onRefresh, isIdle: true });
  latest.current = { onRefresh, isIdle: !refreshing && props.enabled !== false };

  useEffect(() => {
    const node = view.current as unknown as HTMLElement | null;
    const list = node?.firstElementChild;
    if (!node || !list) return;
    let from: number | undefined;
    let distance = 0;
    const start = (y: number) => {
      // Undefined makes the moves that follow count for nothing: the list was not at its top, is
      // refreshing already, or is disabled.
      from = latest.current.isIdle && list.scrollTop <= 0 ? y : undefined;
      distance = 0;
    };
    const move = (y: number) => {
      if (from === undefined) return;
      // A list that scrolls in mid-drag brings the distance back to 0, and so does a pull upwards.
      distance = list.scrollTop > 0 ? 0 : Math.min(furthest, Math.max(0, (y - from) / 2));
      // A mouse would select the texts that it passes.
      node.style.userSelect = distance > 0 ? "none" : "";
      setPulled(distance);
    };
    const end = () => {
      if (from !== undefined && distance >= farEnough) latest.current.onRefresh?.();
      from = undefined;
      node.style.userSelect = "";
      setPulled(0);
    };
    const events = new AbortController();
    const { signal } = events;
    const on = <Name extends keyof HTMLElementEventMap>(
      name: Name,
      listener: (event: HTMLElementEventMap[Name]) => void,
    ) => node.addEventListener(name, listener, { signal, passive: true });
    on("touchstart", (event) => start(event.touches[0]?.clientY ?? 0));
    on("touchmove", (event) => move(event.touches[0]?.clientY ?? 0));
    on("touchend", end);
    on("touchcancel", end);
    on("mousedown", (event) => start(event.clientY));
    // On the window, since a mouse may leave the list and be released elsewhere. The value 1 means
    // that the main button alone is held.
    window.addEventListener("mousemove", (event) => event.buttons === 1 && move(event.clientY), { signal });
    window.addEventListener("mouseup", end, { signal });
    // One abort removes every listener, those on the window too.
    return () => events.abort();
  }, []);

  const isShown = refreshing || pulled > 0;
  // The disc comes in from above the edge: without an offset, a `pulled` of 10 puts it at -22, and
  // 64 at 32 with full opacity. While refreshing it rests at 16.
  return (
    <View ref={view} style={[{ flexGrow: 1, flexShrink: 1 }, style]}>
      {children}
      {isShown && (
        <div style={{ ...place, top: progressViewOffset + (refreshing ? 16 : pulled - 32) }}>
          <div style={{ ...disc, opacity: refreshing ? 1 : pulled / farEnough }}>
            <ActivityIndicator
              size={20}
              color={tintColor ?? colors?.[0]}
              animating={Boolean(refreshing)}
              hidesWhenStopped={false}
            />
          </div>
        </div>
      )}
    </View>
  );
}

/*
 * Measures the element with the id phone, or the browser's window while there is none, and tells
 * listeners when width, height or scale changes. Resizes of either lead to `update`, which
 * replaces `current` only on a real difference. The hook depends on that: `useSyncExternalStore`
 * needs the same object back as long as nothing has changed.
 */
import { useSyncExternalStore } from "react";
import type { ScaledSize } from "react-native";
import { signal } from "../ports/signal";
import { fontScale } from "./fontScale";

type Sizes = { window: ScaledSize; screen: ScaledSize };

const changes = signal<Sizes>();
let frame: HTMLElement | null = null;
let current = measure();

function measure(): ScaledSize {
  // A frame without layout reports 0, and `||` then takes the window's size.
  return {
    width: frame?.clientWidth || window.innerWidth,
    height: frame?.clientHeight || window.innerHeight,
    scale: window.devicePixelRatio || 1,
    fontScale,
  };
}

function update(tell = changes.emit): void {
  findFrame();
  const next = measure();
  if (next.width === current.width && next.height === current.height && next.scale === current.scale) return;
  current = next;
  tell({ window: next, screen: next });
}

const observer = typeof ResizeObserver === "undefined" ? undefined : new ResizeObserver(() => update());

function findFrame(): void {
  // A connected frame is kept. One that is missing or detached is looked up again, and the
  // observer moves to the new node.
  if (frame?.isConnected) return;
  frame = document.getElementById("phone");
  if (!frame) return;
  observer?.disconnect();
  observer?.observe(frame);
}

/** The app's window is the phone's frame, whatever the size of the browser's window. */
function size(): ScaledSize {
  // Asked while something is drawn, when nothing else may be drawn again yet.
  if (!frame?.isConnected) update((sizes) => queueMicrotask(() => changes.emit(sizes)));
  return current;
}

window.addEventListener("resize", () => update());

export const Dimensions = {
  get: (_dimension: "window" | "screen"): ScaledSize => size(),
  addEventListener: (_event: "change", listener: (sizes: Sizes) => void) => changes.on(listener),
};

const subscribe = (listener: () => void) => {
  const subscription = changes.on(listener);
  return () => subscription.remove();
};

export const useWindowDimensions = (): ScaledSize => useSyncExternalStore(subscribe, size);

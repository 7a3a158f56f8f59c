/*
 * Joins the page's visibility with the calls that send the app away or bring it back into one
 * state, and emits its changes to listeners. Both sources end in `update`, which reads them
 * together: a hidden page stays in the background even after `bringToForeground`.
 */
import type { AppStateEvent, AppStateStatus } from "react-native";
import { type Signal, signal } from "../ports/signal";
import { Platform } from "./Platform";

const changes: Record<AppStateEvent, Signal<AppStateStatus>> = {
  change: signal(),
  memoryWarning: signal(),
  blur: signal(),
  focus: signal(),
};
let sentAway = false;
let current: AppStateStatus = document.hidden ? "background" : "active";

function become(state: AppStateStatus): void {
  if (state === current) return;
  current = state;
  changes.change.emit(state);
}

function update(): void {
  const away = sentAway || document.hidden;
  // On iOS leaving passes through inactive first, so listeners hear inactive and then background.
  // Coming back goes straight to active.
  if (away && current === "active" && Platform.OS === "ios") become("inactive");
  become(away ? "background" : "active");
}

document.addEventListener("visibilitychange", update);

export const AppState = {
  isAvailable: true,
  get currentState(): AppStateStatus {
    return current;
  },
  addEventListener: (event: AppStateEvent, listener: (state: AppStateStatus) => void) =>
    changes[event].on(listener),
};

/** What a person does with the phone: the app is left, and comes back. */
export function sendToBackground(): void {
  sentAway = true;
  update();
}

export function bringToForeground(): void {
  sentAway = false;
  update();
}

import type { KeyboardEvent, KeyboardEventName, KeyboardMetrics } from "react-native";
import { Keyboard as WebKeyboard } from "react-native-web";
import { type Signal, signal } from "../ports/signal";

const events = new Map<KeyboardEventName, Signal<KeyboardEvent>>();
const smallest = 120;
let metrics: KeyboardMetrics | undefined;

function eventOf(name: KeyboardEventName): Signal<KeyboardEvent> {
  const known = events.get(name) ?? signal<KeyboardEvent>();
  events.set(name, known);
  return known;
}

/** Only a touch device has a keyboard on the screen: it takes its room from the visible part of the page. */
function update(view: VisualViewport): void {
  const height = window.innerHeight - view.height * view.scale;
  const shown = height > smallest;
  if (height === metrics?.height || (!shown && !metrics)) return;
  const endCoordinates = {
    screenX: 0,
    screenY: window.innerHeight - height,
    width: window.innerWidth,
    height: shown ? height : 0,
  };
  metrics = shown ? endCoordinates : undefined;
  const event: KeyboardEvent = { duration: 0, easing: "keyboard", endCoordinates };
  for (const name of shown
    ? (["keyboardWillShow", "keyboardDidShow"] as const)
    : (["keyboardWillHide", "keyboardDidHide"] as const)) {
    eventOf(name).emit(event);
  }
  // Once the screen has made room, which may be less than what the field stands in had.
  if (shown) setTimeout(() => document.activeElement?.scrollIntoView({ block: "nearest" }), 100);
}

const view = window.visualViewport;
view?.addEventListener("resize", () => update(view));

export const Keyboard = {
  addListener: (name: KeyboardEventName, listener: (event: KeyboardEvent) => void) =>
    eventOf(name).on(listener),
  removeAllListeners: (name: KeyboardEventName) => {
    events.delete(name);
  },
  dismiss: () => WebKeyboard.dismiss(),
  isVisible: () => metrics !== undefined,
  metrics: () => metrics,
  scheduleLayoutAnimation: () => {},
};

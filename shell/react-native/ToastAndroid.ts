/*
 * Shows one short message at a time on the phone's screen: a new toast removes the one before it.
 */
import { element, phone } from "./phone";

let current: HTMLElement | undefined;

function show(message: string, duration: number, gravity = ToastAndroid.BOTTOM): void {
  current?.remove();
  const place = { [ToastAndroid.TOP]: "top", [ToastAndroid.CENTER]: "center" }[gravity] ?? "bottom";
  const toast = element("div", { class: `phone-toast phone-toast-${place}`, role: "status" }, message);
  current = toast;
  phone().append(toast);
  // Removes this toast and not `current`, so the timer of a toast already replaced can't take away
  // its successor.
  setTimeout(() => toast.remove(), duration === ToastAndroid.LONG ? 3500 : 2000);
}

export const ToastAndroid = {
  SHORT: 0,
  LONG: 1,
  TOP: 49,
  BOTTOM: 81,
  CENTER: 17,
  show: (message: string, duration: number) => show(message, duration),
  showWithGravity: show,
  showWithGravityAndOffset: (message: string, duration: number, gravity: number) =>
    show(message, duration, gravity),
};

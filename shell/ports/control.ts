import { bringToForeground, sendToBackground } from "../react-native/AppState";
import { deliverLink } from "../react-native/Linking";
import { settings } from "../react-native/settings";
import { restart } from "./application";
import { events, onEvent } from "./events";
import { clearFiles } from "./files";
import { messages, onMessage } from "./messages";
import { setPermission } from "./permissions";
import { deliver, startFrom } from "./push";
import { clearStorage } from "./storage";

/** What a person, the device panel or a test does with the phone. */
export const control = {
  events,
  onEvent,
  /** What the shop has written to the customer, with its one-time codes; the last is the newest. */
  messages,
  onMessage,
  setPermission,
  /** A notification that arrives now. Its link is `data.link`. */
  notify: deliver,
  /** A notification whose press starts the app. */
  startFrom,
  background: sendToBackground,
  foreground: bringToForeground,
  restart,

  setPosition(position: { latitude: number; longitude: number } | null): void {
    settings.set("position", position);
  },
  /** Opens the running app with a link. */
  openLink(url: string): void {
    bringToForeground();
    deliverLink(url);
  },
  /** Another phone: the app starts anew. */
  setPlatform(platform: "ios" | "android"): void {
    settings.set("platform", platform);
    restart();
  },
  /** Keys in place of texts, from the next start, which follows at once. */
  showTextKeys(shown: boolean): void {
    settings.set("showTextKeys", shown);
    restart();
  },
  /** The grocery marketplace as it was first, from the next start, which follows at once. */
  setFirstGroceries(areFirst: boolean): void {
    settings.set("firstGroceries", areFirst);
    restart();
  },
  /** Deletes the app with all that it kept, and installs it again. */
  async reset(): Promise<void> {
    await clearFiles();
    await fetch("/net/", { method: "DELETE" }).catch(() => undefined);
    // Last, as the app still runs and may store something meanwhile.
    clearStorage();
    settings.uninstall();
    restart();
  },
};

/*
 * Keeps the app's permissions in the settings and plays the system's questions about them. A
 * request first checks the known state and asks only when that is "denied", which here means that
 * asking is still possible; "blocked" means that only the settings sheet can change it. Location
 * is the exception, as the browser may have to grant it.
 */
import type { PermissionName, PermissionState, Permissions } from "../../platform";
import { Alert } from "../react-native/Alert";
import { bringToForeground, sendToBackground } from "../react-native/AppState";
import { Platform } from "../react-native/Platform";
import { element } from "../react-native/phone";
import { settings } from "../react-native/settings";
import { say } from "./say";
import { showSheet } from "./sheet";

/**
 * Besides the wording, the keys decide which switches the settings sheet shows and in what order.
 */
const names: Record<PermissionName, readonly [english: string, arabic: string]> = {
  location: ["your location", "موقعك"],
  notifications: ["notifications", "الإشعارات"],
  contacts: ["your contacts", "جهات الاتصال"],
  camera: ["the camera", "الكاميرا"],
  tracking: ["your activity in other apps", "نشاطك في التطبيقات الأخرى"],
};

/**
 * Copies the other permissions along, as the setting is replaced as a whole; with nothing stored
 * yet, the spread adds nothing.
 */
export function setPermission(name: PermissionName, state: PermissionState): void {
  settings.set("permissions", { ...settings.get("permissions"), [name]: state });
}

async function check(name: PermissionName): Promise<PermissionState> {
  if (name === "tracking" && Platform.OS === "android") return "unavailable";
  // A stored answer wins over every default below, including the browser's own state for location.
  const known = settings.get("permissions")?.[name];
  if (known) return known;
  // A new phone lets apps notify; for the rest they have to ask first.
  if (name === "notifications") return "granted";
  if (name !== "location") return "denied";
  // A position set by hand needs no consent from the browser.
  if (settings.get("position")) return "granted";
  const browser = await navigator.permissions?.query({ name: "geolocation" });
  // A browser that has yet to ask, or can't be queried, counts as "denied", so request may still
  // ask.
  return browser?.state === "granted" ? "granted" : browser?.state === "denied" ? "blocked" : "denied";
}

function ask(name: PermissionName): Promise<PermissionState> {
  return new Promise((resolve) => {
    // The app is told one state while another may be stored: after a refusal on an iPhone this
    // request gives "denied", but the next check finds "blocked" and asks no more.
    const answer = (state: PermissionState, kept: PermissionState) => () => {
      setPermission(name, kept);
      resolve(state);
    };
    Alert.alert(
      say(`Let zarn use ${names[name][0]}?`, `هل تسمح لتطبيق زارن باستخدام ${names[name][1]}؟`),
      undefined,
      [
        {
          text: say("Don't allow", "عدم السماح"),
          // An iPhone lets an app ask once, an Android phone again.
          onPress: answer("denied", Platform.OS === "ios" ? "blocked" : "denied"),
        },
        { text: say("Allow", "السماح"), onPress: answer("granted", "granted") },
      ],
    );
  });
}

/**
 * Asks for a position only to bring up the browser's question. With a timeout of 0 the attempt may
 * fail at once after consent, so any error but a refusal counts as granted. Nothing is stored
 * here; check queries the browser again.
 */
function askBrowserForLocation(): Promise<PermissionState> {
  return new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve("granted"),
      ({ code, PERMISSION_DENIED }) => resolve(code === PERMISSION_DENIED ? "denied" : "granted"),
      { timeout: 0 },
    );
  });
}

function permissionSwitch(name: PermissionName, allowed: boolean): HTMLElement {
  const box = element("input", { type: "checkbox", role: "switch", checked: allowed });
  // Switching off stores "blocked" rather than "denied", so the app can't simply ask again.
  box.addEventListener("change", () => setPermission(name, box.checked ? "granted" : "blocked"));
  const text = say(...names[name]);
  return element("label", { class: "phone-sheet-row" }, text.charAt(0).toUpperCase() + text.slice(1), box);
}

export const permissions: Permissions = {
  check,
  async request(name) {
    const state = await check(name);
    if (state !== "denied") return state;
    const isBrowsersToGrant = name === "location" && !settings.get("position");
    return isBrowsersToGrant ? askBrowserForLocation() : ask(name);
  },
  async openSettings() {
    const all = Object.keys(names) as PermissionName[];
    // The states are read before the app goes to the background and the sheet opens; closing the
    // sheet brings the app back, when it can check what changed.
    const states = await Promise.all(all.map(check));
    sendToBackground();
    showSheet(
      say("Settings: zarn", "الإعدادات: زارن"),
      all.map((name, index) => permissionSwitch(name, states[index] === "granted")),
      bringToForeground,
    );
  },
};

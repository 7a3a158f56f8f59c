/*
 * Describes the phone that the page plays. The platform setting picks brand, model and system
 * version, while the identifiers all derive from one stored id and so stay the same between
 * starts.
 */
import type { DeviceInformation } from "../../platform";
import { insets } from "../navigation/bars";
import { Platform } from "../react-native/Platform";
import { settings } from "../react-native/settings";

/**
 * Read once when the module loads, so another platform shows only after a reload.
 */
const isIOS = Platform.OS === "ios";

/** Made at the first start, and anew after the app was deleted. */
function uniqueId(): string {
  const id = settings.get("deviceId") ?? crypto.randomUUID();
  settings.set("deviceId", id);
  return id;
}

export const deviceInfo: DeviceInformation = {
  getUniqueId: async () => uniqueId(),
  // An id that begins "3f2a" gives an advertisingId that begins "ad2a"; androidId is its first 16
  // digits without hyphens.
  async getIds() {
    const id = uniqueId();
    const mayTrack = !isIOS || settings.get("permissions")?.tracking === "granted";
    return {
      advertisingId: mayTrack ? `ad${id.slice(2)}` : "00000000-0000-0000-0000-000000000000",
      vendorId: id,
      androidId: id.replaceAll("-", "").slice(0, 16),
    };
  },
  getSafeAreaInsets: async () => ({ ...insets, left: 0, right: 0 }),
  hasSystemFeature: async () => false,
  languages: navigator.languages,
  brand: isIOS ? "Apple" : "Google",
  model: isIOS ? "iPhone 15" : "Pixel 8",
  systemVersion: isIOS ? "17.4" : "14",
  deviceType: "Handset",
};

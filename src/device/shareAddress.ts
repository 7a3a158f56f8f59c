import { Platform } from "react-native";
import { platform } from "../../platform";

/** Offers a web address to the phone's other apps. Those of Android read it in the message alone. */
export function shareAddress(url: string, title = ""): void {
  const message = Platform.OS === "android" ? url : "";
  platform.sharing.open({ title, message, url }).catch(() => undefined);
}

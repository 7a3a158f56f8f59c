import { Alert } from "react-native";
import { platform } from "../../platform";
import { I18n } from "../i18n/I18n";

const STORAGE_KEY = "@zarn:xAlertKeys";
const shownKeys: string[] = [];

/** Messages that the server sends along with an answer. One with a key shows once per install. */
export class XAlertControl {
  static async show(message: string, key?: string): Promise<void> {
    try {
      if (key) {
        const stored: unknown = JSON.parse((await platform.storage.getItem(STORAGE_KEY)) ?? "[]");
        // No waiting from here on, so that two answers with one key show one alert.
        for (const old of Array.isArray(stored) ? stored : [])
          if (!shownKeys.includes(old)) shownKeys.push(old);
        if (shownKeys.includes(key)) return;
        shownKeys.push(key);
        platform.storage.setItem(STORAGE_KEY, JSON.stringify(shownKeys)).catch(() => undefined);
      }
      Alert.alert("", message, [{ text: I18n.t("alert_ok"), style: "cancel" }], { cancelable: false });
    } catch {
      // Without knowing what was shown before, nothing is shown.
    }
  }
}

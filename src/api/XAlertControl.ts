import { Alert } from "react-native";
import { I18n } from "../i18n/I18n";
import { presentTexts } from "../utils/presentTexts";
import { storedValue } from "../utils/storedValue";

const stored = storedValue("@zarn:xAlertKeys", presentTexts);
const shownKeys: string[] = [];

/** Messages that the server sends along with an answer. One with a key shows once per install. */
export class XAlertControl {
  static async show(message: string, key?: string): Promise<void> {
    try {
      if (key) {
        const earlier = await stored.read();
        // No waiting from here on, so that two answers with one key show one alert.
        shownKeys.push(...earlier.filter((old) => !shownKeys.includes(old)));
        if (shownKeys.includes(key)) return;
        shownKeys.push(key);
        void stored.write(shownKeys);
      }
      Alert.alert("", message, [{ text: I18n.t("alert_ok"), style: "cancel" }], { cancelable: false });
    } catch {
      // Without knowing what was shown before, nothing is shown.
    }
  }
}

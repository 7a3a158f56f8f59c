import type { ApplicationModule } from "../../platform";
import { Alert } from "../react-native/Alert";
import { I18nManager } from "../react-native/I18nManager";
import { launchLink } from "../react-native/launchLink";
import { element, phone } from "../react-native/phone";
import { settings } from "../react-native/settings";
import { say } from "./say";
import { showSheet } from "./sheet";

let hasUnsavedChanges = false;
window.addEventListener("beforeunload", (event) => {
  if (hasUnsavedChanges) event.preventDefault();
});

/** Starts the app anew; it opens its launch link again only if it has not taken it yet. */
export function restart(): void {
  hasUnsavedChanges = false;
  if (launchLink.get()) window.location.reload();
  else window.location.replace("/");
}

let rateInArabic = false;

function askForRating(arabic: boolean): Promise<void> {
  return new Promise((resolve) => {
    const stars = [1, 2, 3, 4, 5].map((count) =>
      element("button", { type: "button", "aria-label": `${count} / 5`, click: () => sheet.close() }, "★"),
    );
    const title = arabic ? "ما رأيك في تطبيق زارن؟" : "Enjoying zarn?";
    const request = arabic ? "اضغط على نجمة لتقييمه في المتجر." : "Tap a star to rate it on the store.";
    const sheet = showSheet(
      title,
      [element("p", {}, request), element("div", { class: "phone-stars" }, ...stars)],
      resolve,
    );
  });
}

export const application: ApplicationModule = {
  // Nothing in the page's address may choose the environment.
  launchArguments: {
    showTextKeys: settings.get("showTextKeys") ?? false,
    hasFirstGroceries: settings.get("firstGroceries") ?? false,
  },
  restart,
  getURL: async () => launchLink.get(),
  clearUrl: launchLink.clear,
  setBlackBackground() {
    phone().style.backgroundColor = "#000";
  },
  /** No page can keep a browser from taking pictures of it. */
  setScreenshotsAllowed() {},
  setHasUnsavedChanges(hasChanges) {
    hasUnsavedChanges = hasChanges;
  },
  startAppUpdate: () =>
    new Promise((resolve) => {
      Alert.alert(
        say("Update zarn?", "تحديث زارن؟"),
        say("A new version is ready to install.", "إصدار جديد جاهز للتثبيت."),
        [
          {
            text: say("No, thanks", "لا، شكرًا"),
            style: "cancel",
            onPress: () => resolve(false),
          },
          { text: say("Update", "تحديث"), onPress: () => resolve(true) },
        ],
      );
    }),
  /** A browser has no home screen with widgets. */
  refreshWidgets() {},
  isHuaweiFlavour: async () => false,
  lockOrientation(orientation) {
    const { orientation: screen } = window.screen as { orientation?: { lock?(to: string): Promise<void> } };
    // Only a full-screen page on a phone may do this.
    screen?.lock?.(orientation).catch(() => undefined);
  },
  initRateDialog(locale) {
    rateInArabic = locale.startsWith("ar");
  },
  showRateDialog: () => askForRating(rateInArabic),
  requestStoreReview: () => void askForRating(I18nManager.isRTL),
};

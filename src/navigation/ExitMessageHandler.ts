// biome-ignore lint/correctness/useReactNativePlatformComponents: only asked for on Android
import { BackHandler, type NativeEventSubscription, Platform, ToastAndroid } from "react-native";
import { I18n } from "../i18n/I18n";

const WARNING_LASTS = 5000;

/** On Android, the first back press on a tab's first screen warns; a second one soon after leaves the app. */
export class ExitMessageHandler {
  private subscription: NativeEventSubscription | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private isTimer = false;

  registerExitMessageHandler(): void {
    if (Platform.OS !== "android") return;
    this.unregisterExitMessageHandler();
    this.subscription = BackHandler.addEventListener("hardwareBackPress", this.handleBackButtonPress);
  }

  unregisterExitMessageHandler(): void {
    this.subscription?.remove();
    this.subscription = undefined;
    this.clearWarning();
  }

  /** Answers whether the press was used up here. */
  handleBackButtonPress = (): boolean => {
    if (this.isTimer) return false;
    this.clearWarning();
    this.isTimer = true;
    this.timer = setTimeout(() => {
      this.isTimer = false;
    }, WARNING_LASTS);
    ToastAndroid.show(I18n.t("back_btn_exit"), ToastAndroid.SHORT);
    return true;
  };

  private clearWarning(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.isTimer = false;
  }
}

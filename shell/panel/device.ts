import { AppState, Platform } from "react-native";
import type { BrowserNavigation } from "../navigation";
import { control } from "../ports/control";
import { leaveSheet, pressBack } from "../react-native/backHandler";

declare global {
  interface Window {
    /** What a person does with the phone, for tests and for the console. */
    device: Device;
  }
}

export type Device = ReturnType<typeof createDevice>;

export function createDevice(navigation: BrowserNavigation) {
  return {
    ...control,
    /** The hardware back button; on an iPhone, which has none, the swipe that leaves a screen or a sheet. */
    back(): void {
      if (AppState.currentState !== "active") return;
      if (Platform.OS === "ios") {
        if (!leaveSheet()) navigation.swipeBack();
      } else if (!pressBack() && !navigation.goBack()) {
        control.background();
      }
    },
  };
}

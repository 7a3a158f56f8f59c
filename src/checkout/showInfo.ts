/*
 * Opens the overlay with a title, empty if there is none, and an icon only where one is given.
 */
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { InfoData } from "./CheckoutSessionData";

export const showInfo = (navigator: ScreenNavigator, { title = "", description, icon }: InfoData): void =>
  void navigator.showOverlay({
    screen: "zarn.LearnMoreScreen",
    passProps: { icon: icon ? () => ({ uri: icon }) : undefined, title, textContent: description },
  });

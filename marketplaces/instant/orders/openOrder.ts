/*
 * Pushes the tracking or the details screen of an order onto the navigator it is given, and
 * doesn't wait for the push to finish.
 */
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { InstantOrderTrackingBackModes } from "../instantConstants";

/**
 * Shared by both, so that either screen hides the tabs and fills their space.
 */
const options = { bottomTabs: { visible: false, drawBehind: true } };

export const openOrderTracking = (navigator: ScreenNavigator, orderNr: string) =>
  void navigator.push({
    screen: "zarn.InstantOrderTrackingScreen",
    passProps: { orderNr, backMode: InstantOrderTrackingBackModes.POP, allowPopGesture: true },
    options,
  });

/** From a page that has no tabs either. */
export const openOrderDetails = (navigator: ScreenNavigator, orderNr: string) =>
  void navigator.push({ screen: "zarn.InstantOrderDetailsScreen", passProps: { orderNr }, options });

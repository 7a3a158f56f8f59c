/*
 * Gives the Money theme its measures: fixed spacing and font sizes, and functions for what depends
 * on the device.
 */
import { Dimensions } from "react-native";
import { SafeArea } from "../../../src/device/SafeArea";
import { themePart } from "../../../src/theme/themePart";

export class MoneyMetrics extends themePart({
  statusBarHeight: (): number => SafeArea.getStatusBarHeight(),
  edgeSpacing: 15,
  // Asked at each call, since rotation or a resized window changes it.
  screenWidth: (): number => Dimensions.get("window").width,
  screenHeight: (): number => Dimensions.get("window").height,
  safeAreaBottomSpacing: (): number => SafeArea.getBottom(),
  increasedBaseFont: 14,
  increasedMediumFont: 12,
  increasedLargeFont: 16,
  appFontTitleBig: 28,
  appFontTitleMedium: 22,
  appFontTitleSmall: 20,
  appFontFootnote: 13,
}) {}

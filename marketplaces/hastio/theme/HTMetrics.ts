/*
 * Defines the edge spacing as a number and the screen measures as functions, which leaves the
 * reading of the device to whoever calls them.
 */
import { Dimensions } from "react-native";
import { SafeArea } from "../../../src/device/SafeArea";
import { themePart } from "../../../src/theme/themePart";

export class HTMetrics extends themePart({
  edgeSpacing: 16,
  screenWidth: (): number => Dimensions.get("window").width,
  screenHeight: (): number => Dimensions.get("window").height,
  safeAreaBottomSpacing: (): number => SafeArea.getBottom(),
  statusBarHeight: (): number => SafeArea.getStatusBarHeight(),
}) {}

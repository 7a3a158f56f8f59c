import { Platform } from "react-native";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";

/** What every press in the game feels like. */
export const lightPress = (): string =>
  Platform.OS === "android" ? AndroidHapticsStyles.CONFIRM : IOSHapticsStyles.IMPACT_LIGHT;

import { AndroidHapticsStyles } from "../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../utils/IOSHapticsStyles";

/** How a press on the wheel's controls feels. */
export const feel = {
  iosHapticsStyle: IOSHapticsStyles.IMPACT_LIGHT,
  androidHapticsStyle: AndroidHapticsStyles.CONFIRM,
};

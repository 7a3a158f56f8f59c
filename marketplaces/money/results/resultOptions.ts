import { MoneyUtil } from "../MoneyUtil";

/** Nobody swipes back to where the same would be sent once more. */
export const resultOptions = () => ({ ...MoneyUtil.getDefaultScreenOptions(false), popGesture: false });

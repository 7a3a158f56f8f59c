/*
 * Gives the Money theme two styles, both made at the call.
 */
import { Dimensions } from "react-native";
import { Styles } from "../../../src/theme/Styles";
import { themePart } from "../../../src/theme/themePart";

export class MoneyStyles extends themePart({
  // The size is read anew each time, so a style kept across a rotation has the old one.
  backgroundImage: () => ({ position: "absolute", left: 0, right: 0, top: 0, bottom: 0, ...size() }) as const,
  semiboldTextStyle: () => new Styles().semiboldTextStyle(),
}) {}

function size() {
  const { width, height } = Dimensions.get("window");
  return { width, height };
}

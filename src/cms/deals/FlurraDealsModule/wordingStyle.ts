import type { TextStyle } from "react-native";
import type { Wording } from "../deals";

/** The weight counts only beside a colour. */
export function wordingStyle({ fontColor, fontWeight }: Wording = {}): TextStyle | undefined {
  if (!fontColor) return undefined;
  return { color: fontColor, ...(fontWeight && { fontWeight: fontWeight as TextStyle["fontWeight"] }) };
}

import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from "react-native";
import type { ImageSource } from "../../../kit/Image";

export interface TagProps {
  catalogTag?: string;
  /** The tag's colour, where it is a dark one. */
  catalogTagType?: string;
  fontSize?: number;
  numberOfLines?: number;
  icon?: ImageSource;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** A short label on a product, in a colour of the server's choice. */
export function Tag(_props: TagProps): null {
  return null;
}

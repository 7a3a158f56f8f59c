/*
 * Draws a short label, with an icon and a press handler where they are given, in a colour derived
 * from the server's value. Daily fills the label with that colour and writes in white; other
 * marketplaces use it for the border and the text on a white ground. The content is built once and
 * then placed in either a Touchable or a plain View.
 */
import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Image, type ImageSource } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { ColorUtils } from "../../../utils/ColorUtils";

export interface TagProps {
  catalogTag?: string | null;
  /** The tag's colour, where it is a dark one. */
  catalogTagType?: string | null;
  fontSize?: number;
  numberOfLines?: number;
  icon?: ImageSource;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** The server's colour, unless it is none or too bright to be read. */
const colorOf = (color: string | null | undefined): string =>
  color && ColorUtils.isValidHexColor(color) && !ColorUtils.isBrightColor(color)
    ? color
    : ThemeManager.colors.accentColor();

/** A short label on a product, in a colour of the server's choice. */
export function Tag(props: TagProps) {
  const { catalogTag, catalogTagType, fontSize = 10, numberOfLines = 2, icon, onPress, style } = props;
  // A missing tag and an empty string both end here, so no empty frame is drawn.
  if (!catalogTag) return null;
  const isDaily = Marketplace.isDaily();
  // A missing, malformed or too bright value becomes the accent colour. The colour has to be dark
  // in every marketplace, because it lies either under white text or on a white ground.
  const color = colorOf(catalogTagType);
  // Later entries win: `dailyTag` takes away the base border, and the caller's tagStyle comes
  // last, so it can override both.
  const look = [
    styles.tag,
    isDaily ? [styles.dailyTag, { backgroundColor: color }] : { borderColor: color },
    props.tagStyle,
  ];
  const content = (
    <>
      {icon ? <Image source={icon} style={[styles.icon, props.iconStyle]} /> : null}
      <Text
        numberOfLines={numberOfLines}
        style={[
          styles.text,
          { fontSize, color: isDaily ? ThemeManager.colors.whiteColor() : color },
          props.textStyle,
        ]}
      >
        {catalogTag}
      </Text>
    </>
  );
  // The outer row keeps the label as wide as its content, where a column would stretch it. `style`
  // therefore places the whole block, while `tagStyle` changes the label itself.
  return (
    <View style={[styles.place, style]}>
      {onPress ? (
        <Touchable accessibilityLabel={undefined} onPress={onPress} style={look}>
          {content}
        </Touchable>
      ) : (
        <View style={look}>{content}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: "row", alignItems: "flex-start" },
  tag: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    overflow: "hidden",
    paddingVertical: 2,
    paddingHorizontal: "$halfSpacing",
    borderWidth: 1,
    backgroundColor: "$whiteColor",
  },
  dailyTag: { borderWidth: 0, borderRadius: 2, paddingHorizontal: "$halfSpacing / 2" },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1 },
});

/*
 * Lays out a short note with an optional icon before it. The value goes either into a plain text
 * or, with isHtml, into an HTML view that is given matching text styles, so both forms look alike.
 */
import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { HtmlView } from "../HtmlView";
import { Image, type ImageSource } from "../Image";
import { Text } from "../Text";

export interface MessageProps {
  value: string;
  /** The value is mark-up of the server. */
  isHtml?: boolean;
  /**
   * Used for mark-up alone; a plain text ignores it.
   */
  onLinkPress?: (address: string) => void;
  /** The address of an icon; goes before `icon`. */
  iconUrl?: string | null;
  icon?: ImageSource;
  iconStyle?: StyleProp<ImageStyle>;
  /** Bold parts are green. */
  isVipMessage?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A note among a screen's content. */
export function Message(props: MessageProps) {
  const { value, isHtml = false, iconUrl, icon, isVipMessage = false } = props;
  // An empty or null iconUrl falls through to icon. With neither, no image is drawn and the text
  // starts at the note's padding.
  const source = iconUrl || icon;
  return (
    <View style={[styles.note, props.style]}>
      {source ? <Image source={source} resizeMode="contain" style={[styles.icon, props.iconStyle]} /> : null}
      {isHtml ? (
        <HtmlView
          value={value}
          onLinkPress={props.onLinkPress}
          stylesheet={{ p: styles.text, b: isVipMessage ? styles.vip : styles.bold, strong: styles.bold }}
          style={styles.shrinking}
        />
      ) : (
        <Text allowFontScaling style={[styles.text, styles.shrinking]}>
          {value}
        </Text>
      )}
    </View>
  );
}

/**
 * In a row, a child does not shrink by default, so a long text would run past the edge; shrinking
 * makes it wrap beside the icon. The icon's marginEnd keeps the gap on the text's side in
 * right-to-left layouts too.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 5,
    paddingHorizontal: 7,
    borderRadius: 8,
    backgroundColor: "$lightOrangeColor",
  },
  icon: { width: 16, height: 16, marginEnd: 4 },
  shrinking: { flexShrink: 1 },
  text: { fontSize: 12, lineHeight: 14 },
  bold: { fontWeight: "bold" },
  vip: { fontWeight: "bold", color: "$greenColor" },
});

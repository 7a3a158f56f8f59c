/*
 * Draws a pressable pill in one of two layouts. The ordinary one sets icon, remote picture and
 * title in a row; the other splits the title at a mark and sets the remote picture between the
 * halves. Both share the helper that writes text, so colour and size rules are the same. A
 * background picture comes first among the children, so that the words are drawn over it.
 */
import type { ReactNode } from "react";
import type { ImageStyle, StyleProp } from "react-native";
import { I18n } from "../../i18n/I18n";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { Image, type ImageSource } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";

export interface AccountHeaderPillProps {
  title: string | undefined;
  /**
   * Drawn in the ordinary layout alone; the one with a mark takes its picture from `iconUrl`.
   */
  icon?: () => ImageSource;
  iconUrl?: string;
  iconStyle?: StyleProp<ImageStyle>;
  /** In place of the pill's own colour. */
  backgroundColor?: string;
  /** The address of a picture that fills the pill. */
  backgroundImage?: string;
  textColor?: string;
  /** "[icon]" in the title marks the place of the remote icon. */
  isZarnOnePill?: boolean;
  renderAfter?: () => ReactNode;
  onPress?: () => void;
}

/**
 * Must match the mark in the titles to the letter; it is also taken out of the spoken label.
 */
const iconMark = "[icon]";

/** A wide button with round ends, for who isn't signed in. Without a title it takes no room. */
export function AccountHeaderPill(props: AccountHeaderPillProps) {
  const { title, icon, iconUrl, backgroundColor, backgroundImage, textColor, isZarnOnePill } = props;
  // Null and an empty title end here, so the code below can rely on a text.
  if (!title) return null;

  // "Save with [icon] now" gives "Save with " and " now"; without a mark `after` is undefined.
  // Titles should hold one mark at most, since two parts are used.
  const [before, after] = isZarnOnePill ? title.split(iconMark) : [title];
  // The test is for undefined and not for emptiness: a mark at the end leaves `after` as "", and
  // the picture must still show.
  const hasPicture = iconUrl && (!isZarnOnePill || after !== undefined);
  const picture = hasPicture ? (
    <Image source={{ uri: iconUrl }} resizeMode="contain" style={[styles.icon, props.iconStyle]} />
  ) : null;
  // An empty half gives null and not an empty text, which would add another gap to the row. The
  // caller's colour comes last to win over the white.
  const write = (text: string | undefined) =>
    text ? (
      <Text
        allowFontScaling
        numberOfLines={2}
        style={[styles.text, I18n.isRTL() && styles.smallText, textColor ? { color: textColor } : undefined]}
      >
        {text}
      </Text>
    ) : null;
  // The label is made from the whole title, so a screen reader hears one phrase: "Save with
  // [icon]" is read as "Save with".
  return (
    <Touchable
      accessibilityLabel={title.replaceAll(iconMark, " ").trim()}
      onPress={() => props.onPress?.()}
      style={[
        styles.pill,
        isZarnOnePill && styles.crowded,
        backgroundColor ? { backgroundColor } : undefined,
      ]}
    >
      {backgroundImage ? (
        <Image source={{ uri: backgroundImage }} resizeMode="stretch" style={styles.ground} />
      ) : null}
      {isZarnOnePill ? (
        <>
          {write(before)}
          {picture}
          {write(after)}
        </>
      ) : (
        <>
          {typeof icon === "function" ? <Image source={icon()} style={styles.icon} /> : null}
          {picture}
          {write(title)}
        </>
      )}
      {props.renderAfter?.()}
    </Touchable>
  );
}

/**
 * The radius is half of the minimum height of 52, which makes the ends round. The basis grows with
 * the text scale, and hiding the overflow cuts a background picture to the shape.
 */
const styles = StyleSheet.create({
  pill: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: "110 * $textScale",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 52,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 26,
    overflow: "hidden",
    backgroundColor: "$zarnBlack",
  },
  crowded: { gap: 4, paddingHorizontal: 10 },
  ground: fill,
  icon: { width: 24, height: 24 },
  text: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: "600",
    textAlign: "center",
    color: "$whiteColor",
  },
  smallText: { fontSize: 11 },
});

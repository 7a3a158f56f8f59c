/*
 * Draws an icon in a circle with a caption below it, as one pressable button. The circle is handed
 * to `Button` as the part before the title, and the column direction of the button's style puts it
 * on top. Local and remote pictures can both be given; each has its own size.
 */
import { type ImageStyle, type StyleProp, View } from "react-native";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { Button } from "../Button";
import { Image, type ImageSource } from "../Image";

export interface AccountHeaderButtonProps {
  /**
   * Must be passed, but may be undefined, so a caller can hand on a text that it doesn't have.
   */
  title: string | undefined;
  icon?: () => ImageSource;
  iconUrl?: string;
  /** In place of the circle's own colour. */
  iconBackgroundColor?: string;
  /** Of the remote picture. */
  iconStyle?: StyleProp<ImageStyle>;
  onPress?: () => void;
}

/** A circle with an icon and its caption, one of a row. Without a caption it takes no room. */
export function AccountHeaderButton(props: AccountHeaderButtonProps) {
  const { title, icon, iconUrl, iconBackgroundColor, iconStyle, onPress } = props;
  // The last background wins: the accent colour, then the black of the main marketplace, then the
  // caller's own. An empty string as colour counts as none.
  const renderCircle = () => (
    <View
      style={[
        styles.circle,
        Marketplace.isZarn() && styles.mainCircle,
        iconBackgroundColor ? { backgroundColor: iconBackgroundColor } : undefined,
      ]}
    >
      {typeof icon === "function" ? <Image source={icon()} style={styles.icon} /> : null}
      {iconUrl ? <Image source={{ uri: iconUrl }} style={[styles.picture, iconStyle]} /> : null}
    </View>
  );
  return (
    <Button
      title={title}
      onPress={() => onPress?.()}
      renderBefore={renderCircle}
      style={styles.button}
      textStyle={styles.caption}
    />
  );
}

/**
 * `flex: 1` shares the row evenly, while the minimum width grows with the text scale to keep room
 * for captions. The radius is half of the circle's 50, and hiding the overflow trims a remote
 * picture, which is just as large, to the round shape.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: "column",
    alignItems: "center",
    justifyContent: "flex-start",
    gap: 6,
    minWidth: "62 * $textScale",
  },
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "$accentColor",
  },
  mainCircle: { backgroundColor: "$zarnBlack" },
  icon: { width: 24, height: 24 },
  picture: { width: 50, height: 50 },
  caption: { fontSize: 12, lineHeight: 16, fontWeight: "bold", textAlign: "center" },
});

/*
 * Draws an icon and an HTML text side by side in a box with a border. An empty message counts as
 * none, so a caller can pass on what it has without a check.
 */
import { View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { HtmlView } from "../HtmlView";
import { Image } from "../Image";

/** An orange box with a text of the server; nothing where there is no text. */
export function Warning({ message }: { message?: string | null }) {
  if (!message) return null;
  return (
    <View style={styles.box}>
      <Image source={ThemeManager.icons.importantOrange()} />
      <HtmlView value={message} style={styles.message} />
    </View>
  );
}

/**
 * The values that begin with `$` are names that React Native doesn't know. They need the theme's
 * own `StyleSheet`, so the one from React Native can't take its place.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: "$edgeSpacing",
    marginBottom: 15,
    padding: 10,
    borderWidth: 1,
    borderColor: "$orangeColor",
    backgroundColor: "$lightOrangeColor",
  },
  message: { flex: 1, marginHorizontal: 10 },
});

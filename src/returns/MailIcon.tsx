/*
 * Draws an envelope that is tinted and carries a badge while there are unread messages.
 */
import { View } from "react-native";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";

/** An envelope with the number of messages that the customer hasn't read. */
export function MailIcon({ unread = 0 }: { unread?: number }) {
  // Testing for more than 0 matters here: a bare 0 before && would be rendered as text outside a
  // Text.
  return (
    <View style={styles.place}>
      <Image source={ThemeManager.icons.mailIcon()} style={[styles.icon, unread > 0 && styles.highlighted]} />
      {unread > 0 ? (
        <View style={styles.badge}>
          <Text style={styles.count}>{unread}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The padding makes a box of 36 around the icon of 24, so the badge of 18 in its corner covers 12
 * by 12 of the icon. It grows wider with longer numbers.
 */
const styles = StyleSheet.create({
  place: { padding: 6 },
  icon: { width: 24, height: 24 },
  highlighted: { tintColor: "$accentColor" },
  badge: {
    position: "absolute",
    top: 0,
    end: 0,
    minWidth: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9,
    backgroundColor: "$accentColor",
  },
  count: { fontSize: 10, fontWeight: "bold", color: "$whiteColor" },
});

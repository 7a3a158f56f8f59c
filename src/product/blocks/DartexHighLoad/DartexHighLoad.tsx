/*
 * Lays a notice with a picture and two texts over the element that holds it. It takes no props and
 * doesn't decide when to appear: the parent renders it when needed, after its other content, and
 * blocks presses itself.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/** Covers its parent: the shop's riders have more to do than they can. */
export function DartexHighLoad() {
  return (
    <View style={styles.cover}>
      <Image source={ThemeManager.images.dartexUnavailable()} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{I18n.t("dartex_high_load_warning")}</Text>
        <Text>{I18n.t("dartex_service_unavailable_pdp")}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...fill,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 15,
    borderRadius: 8,
    // Given as a function, unlike the title's semibold style, which is fetched while the module
    // loads.
    backgroundColor: () => ThemeManager.colors.lightGrayColor(0.9),
  },
  picture: { width: 28, height: 28 },
  texts: { flex: 1, gap: 4 },
  title: { ...ThemeManager.styles.semiboldTextStyle(), fontSize: "$increasedBaseFont" },
});

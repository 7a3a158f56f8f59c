/*
 * Shows one shipping flag as an icon with a name and, where there is one, a description. The
 * flag's code picks the icon through ThemeManager, so a new code needs an icon there too. An empty
 * description is left out, and with it the gap of 2 below the name.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import type { ShippingFlag } from "./CheckoutData";

/** How a placed order travels. */
export const FlagRow = ({ flag, style }: { flag: ShippingFlag; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <Image source={ThemeManager.icons.shippingMethod(flag.code)} resizeMode="contain" style={styles.icon} />
    <View style={styles.words}>
      <Text allowFontScaling style={styles.name}>
        {flag.name}
      </Text>
      {flag.description ? (
        <Text allowFontScaling style={styles.description}>
          {flag.description}
        </Text>
      ) : null}
    </View>
  </View>
);

/**
 * The words take the width that the icon leaves, so long texts wrap beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  icon: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: "bold" },
  description: { fontSize: 12, lineHeight: 16, color: "$steelColor" },
});

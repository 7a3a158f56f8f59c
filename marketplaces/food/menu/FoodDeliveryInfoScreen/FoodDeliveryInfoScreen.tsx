/*
 * Shows a sheet with a bold title and, if there is one, a description below a dividing line. It
 * keeps no state: the texts arrive as props, and the navigator goes straight on to Overlay, which
 * takes its content as a function.
 */
import { View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { Overlay } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export interface FoodDeliveryInfoScreenProps extends ScreenProps {
  title: string;
  /**
   * Without it, or with an empty string, the whole block is left out, its divider and dot
   * included, and the title stands alone.
   */
  description?: string;
}

/** Explains something about the delivery in a sentence. */
export function FoodDeliveryInfoScreen({ navigator, title, description }: FoodDeliveryInfoScreenProps) {
  return (
    <Overlay navigator={navigator} animationArbitraryHeight={350} contentContainerStyle={styles.sheet}>
      {() => (
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {description ? (
            <View style={styles.block}>
              <View style={styles.dot} />
              <Text style={styles.description}>{description}</Text>
            </View>
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopStartRadius: 14,
    borderTopEndRadius: 14,
    // Where a safe area is required, its spacing takes the place of the edge spacing; the two are
    // not added up.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  content: { marginBottom: 24 },
  title: {
    padding: "$edgeSpacing",
    fontSize: "$appFontBody",
    fontWeight: "bold",
    color: "$foodChineseBlack",
  },
  block: {
    flexDirection: "row",
    gap: 10,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$foodBrightGray",
  },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: "$accentColor" },
  description: { flex: 1, fontSize: "$increasedBaseFont", lineHeight: 20, color: "$foodDarkCharcoal" },
});

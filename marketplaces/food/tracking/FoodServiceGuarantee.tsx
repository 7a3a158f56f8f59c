/*
 * Draws a restaurant's service badge, either as a row of its own with text or as the bare icon for
 * use inside another row. The icon's address decides whether anything appears at all.
 */
import { View } from "react-native";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { FoodServiceGuaranteeData } from "./FoodOrderTrackingData";

interface Props {
  serviceGuarantee?: FoodServiceGuaranteeData;
  /** Reaches over the edges of its page. */
  fullBleed?: boolean;
  /** The badge alone, within another row. */
  hideText?: boolean;
}

/** The badge of a restaurant that stands by its service. */
export function FoodServiceGuarantee({ serviceGuarantee, fullBleed, hideText }: Props) {
  const { iconUrl, displayText } = serviceGuarantee ?? {};
  // Text without an icon isn't shown. With hideText the text moves to the icon's accessibility
  // label, so screen readers still get it; while it is visible, it isn't repeated there.
  if (!iconUrl) return null;
  return (
    <View style={[styles.row, !hideText && styles.ownRow, fullBleed && styles.fullBleed]}>
      {hideText ? null : <Text style={styles.text}>{displayText}</Text>}
      <Image
        source={{ uri: iconUrl }}
        accessibilityLabel={hideText ? displayText : undefined}
        resizeMode="contain"
        style={styles.icon}
      />
    </View>
  );
}

/**
 * The negative margins of fullBleed cancel an edge spacing set by the page around it, and the
 * padding of ownRow brings the content back in line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  ownRow: {
    gap: 12,
    marginTop: 12,
    paddingHorizontal: "$edgeSpacing",
    borderTopWidth: 1,
    borderColor: "$foodBrightGray",
  },
  fullBleed: { marginHorizontal: "-1 * $edgeSpacing" },
  text: { flex: 1, fontSize: 13, color: "$foodPaleBlack" },
  icon: { width: 91, height: 36 },
});

/*
 * Draws one product of an order as a small framed picture, with its quantity in the corner and a
 * faint veil if the customer didn't get or keep it. The frame is a single element for screen
 * readers, since neither the picture nor the veil says anything by itself.
 */
import { View } from "react-native";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTImage } from "../../kit/HTImage";
import { HTTag } from "../../kit/HTTag";
import { HTColors, HTSpacing } from "../../theme/tokens";

/** What never came, or went back. */
const missing = new Set(["canceled", "returned"]);

export const OrderedProduct = ({ product }: { product: HTProductData }) => {
  // A product without a statusCode gets no veil. The label joins what there is: "2 × Full-Fat
  // Milk", or the name alone when qty is missing or 0, and then the corner stays empty too.
  const { name, images, qty, statusCode = "" } = product;
  return (
    <View accessible accessibilityLabel={[qty, name].filter(Boolean).join(" × ")} style={styles.frame}>
      <HTImage source={images?.[0]} style={styles.picture} />
      {missing.has(statusCode) ? <View style={[fill, styles.veil]} /> : null}
      {qty ? <HTTag type="mini" text={`x${qty}`} customStyle={styles.count} /> : null}
    </View>
  );
};

/**
 * The veil is drawn after the picture and before the count, so it dims the one and leaves the
 * other clear.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: "center",
    justifyContent: "center",
    width: HTSpacing.level15,
    height: HTSpacing.level15,
    borderWidth: 1,
    borderRadius: HTSpacing.level4,
    borderColor: HTColors.backgroundCanvas,
  },
  picture: { width: HTSpacing.level14, height: HTSpacing.level14 },
  veil: { borderRadius: HTSpacing.level4, backgroundColor: HTColors.overLayBackground, opacity: 0.15 },
  count: { position: "absolute", top: 2, end: 2 },
});

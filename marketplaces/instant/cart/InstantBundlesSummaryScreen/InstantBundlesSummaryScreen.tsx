/*
 * Shows the title and the bundles of the cart's `bundleModal`, one beneath the other, each with a
 * sideways row of item pictures and its price. The screen itself only draws what it is given: it
 * reads no store and changes nothing in the cart.
 */
import { ScrollView, View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantCartData } from "../InstantCartData";
import { InstantItemPicture } from "../InstantItemPicture";

export interface InstantBundlesSummaryScreenProps extends ScreenProps {
  /**
   * Taken from the cart's own type, so a change to `bundleModal` there reaches this prop too.
   */
  modal?: InstantCartData["bundleModal"];
}

/** What belongs together in the cart, and costs less for it. */
export function InstantBundlesSummaryScreen({ navigator, modal = {} }: InstantBundlesSummaryScreenProps) {
  const bundles = present(modal.bundles);
  // A bundle without items is left out altogether, even if it has a title and a price. Keys join
  // the sku and the place, so a sku that comes twice stays apart: "a" at 0 and 1 gives "a-0" and
  // "a-1".
  return (
    <Overlay scrollsItself navigator={navigator}>
      {() => (
        <View style={styles.content}>
          {modal.title ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {modal.title}
            </Text>
          ) : null}
          <ScrollView style={styles.list}>
            {bundles.map(({ sku, title, price, items }, index) =>
              present(items).length === 0 ? null : (
                <View
                  key={`${sku}-${index}`}
                  style={[styles.bundle, index < bundles.length - 1 && styles.divided]}
                >
                  {title ? <Text style={styles.name}>{title}</Text> : null}
                  <ScrollView horizontal showsHorizontalScrollIndicator={false}>
                    <View style={styles.items}>
                      {present(items).map((item, place) => (
                        <InstantItemPicture key={`${item.sku}-${place}`} {...item} />
                      ))}
                    </View>
                  </ScrollView>
                  {price ? <HtmlView value={price} stylesheet={{ p: styles.price }} /> : null}
                </View>
              ),
            )}
          </ScrollView>
        </View>
      )}
    </Overlay>
  );
}

/**
 * `flexGrow: 0` keeps a short list as low as its content, and `maxHeight` makes a long one scroll:
 * on a screen 1000 high it stops at 690.
 */
const styles = StyleSheet.create({
  content: {
    gap: 8,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  list: { flexGrow: 0, maxHeight: "$screenHeight * 0.69" },
  bundle: { gap: 10, paddingVertical: 14 },
  divided: { borderBottomWidth: 1, borderBottomColor: "$instantProductBoxBorderGray" },
  name: { fontSize: 15, fontWeight: "600", color: "$instantCTAColor" },
  items: { flexDirection: "row", gap: 10 },
  price: { fontSize: 15, color: "$instantCTAColor" },
});

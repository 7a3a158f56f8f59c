/*
 * Lists the other ways to buy the product below an "or" divider. The options are filtered against
 * the offer that is chosen now, so the list can change with the choice. Pressing one opens a
 * product page, to which the token and context of this page are handed on.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { BuyingOption } from "../../blocks/BuyingOption";
import { openProduct } from "../../openProduct";
import type { ProductPage } from "../page";

/** The same product, bought another way. */
export function BuyingOptionsRow({ page }: { page: ProductPage }) {
  const { product, offer, navigator, recommendationToken, parentContext } = page;
  // One of them may be what the page shows now, or lead nowhere.
  const others = product.buying_options.filter(
    ({ link_url, offer_code }) => link_url || (offer_code && offer_code !== offer?.offer_code),
  );
  // With a chosen, an option for a without a link is dropped, while one for b, or any with a link,
  // stays. If none is left the divider has to go too.
  if (others.length === 0) return null;
  return (
    <View>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>{I18n.t("or")}</Text>
        <View style={styles.line} />
      </View>
      <BuyingOption
        sku={product.sku}
        buyingOptions={others}
        loadBuyingOption={(sku, offerCode) =>
          openProduct(navigator, sku, offerCode, { recommendationToken, parentContext })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginHorizontal: "$edgeSpacing",
    marginTop: 12,
  },
  line: { flex: 1, height: 1, backgroundColor: "$borderColor" },
  or: { fontSize: 12, color: "$steelColor" },
});

/*
 * Draws a seller's logo and name above the products bought from them. It has two forms: a plain
 * card for the seller under review, and a pressable one with an arrow when onPress is given. Both
 * use the same head and product list, built once before the choice is made.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ReviewProductList } from "../ReviewProductList";
import type { ReviewableSeller, ReviewLine, ReviewPrompts } from "../ReviewRecords";

interface Props {
  seller: ReviewableSeller;
  prompts: ReviewPrompts;
  /** Which products were not as described. */
  lines?: readonly ReviewLine[];
  navigator: ScreenNavigator;
  onShowFullList: () => void;
  /** Opens the review of another seller. */
  onPress?: () => void;
}

/** Who sold what of the order. */
export function SellerCard({ seller, prompts, lines, navigator, onShowFullList, onPress }: Props) {
  const { storeName, sellerLogo, review, isReviewable } = seller;
  const items = present(seller.items);
  const { reviewSeller, arrowRight } = ThemeManager.icons;
  // The waiting text needs a seller who is reviewable and has no review yet, so it goes as soon as
  // a review is saved.
  const head = (
    <>
      <Image source={sellerLogo || reviewSeller()} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {storeName}
        </Text>
        {!review && isReviewable ? (
          <Text style={styles.waiting}>{I18n.t("is_waiting_for_your_review")}</Text>
        ) : null}
      </View>
    </>
  );
  // Two or more products take the plural title; one, or none, takes the singular.
  const products = (
    <ReviewProductList
      products={items}
      reviewLines={lines}
      title={prompts[items.length > 1 ? "seller_itemdesc_plrl" : "seller_itemdesc_sing"]}
      notAsDescribedLabel={prompts.seller_label_notwelldescribed}
      navigator={navigator}
      onShowFullList={onShowFullList}
    />
  );
  if (!onPress) {
    return (
      <View style={styles.card}>
        <View style={styles.head}>{head}</View>
        {products}
      </View>
    );
  }
  // The touch area fills the card and lies beneath the content, which lets presses through to it.
  // With up to 3 products the list takes no presses at all; from 4 on, "box-none" lets its
  // children take their own while the gaps still open the seller.
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={storeName} onPress={onPress} style={styles.whole} />
      <View pointerEvents="none" style={styles.head}>
        {head}
        <Image source={arrowRight()} style={styles.arrow} />
      </View>
      <View pointerEvents={items.length > 3 ? "box-none" : "none"}>{products}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 14, borderWidth: 1, borderColor: "$borderColor", borderRadius: 10 },
  whole: { position: "absolute", top: 0, bottom: 0, start: 0, end: 0 },
  head: { flexDirection: "row", alignItems: "center", gap: 12 },
  logo: { width: 44, height: 44, borderRadius: 22, backgroundColor: "$ghostWhiteColor" },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 15, fontWeight: "bold" },
  waiting: { fontSize: 12, color: "$steelColor" },
  arrow: { width: 14, height: 14 },
});

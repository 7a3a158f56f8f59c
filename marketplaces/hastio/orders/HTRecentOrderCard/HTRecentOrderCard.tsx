/*
 * Draws an earlier order as a compact card: the store and status on top, a few product pictures,
 * then the count, the total and a button to order again. A press on the header opens the order's
 * details, while the pictures and the sum don't respond. The button hands the order's number and
 * the caller's reOrder to openReOrder.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { About, Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { inCurrency } from "../../basket/amounts";
import type { HTBasketHook } from "../../basket/useHTBasket";
import { HTButton } from "../../kit/HTButton";
import { HTDivider } from "../../kit/HTDivider";
import { HTImage } from "../../kit/HTImage";
import { HTTag } from "../../kit/HTTag";
import { htNavigation } from "../../navigation/htNavigation";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { formatTo12Hours } from "../../utils/formatTo12Hours";
import type { HTOrderData } from "../HTOrderData";
import { openReOrder } from "../openReOrder";
import { HTOrderProductIcon } from "./HTOrderProductIcon";

interface HTRecentOrderCardProps {
  order: HTOrderData;
  navigator: ScreenNavigator;
  /**
   * Takes its type from the basket hook, so a change there shows up here when the types are
   * checked. It may be left out, and is passed on as it is.
   */
  reOrder?: HTBasketHook["reOrder"];
}

/**
 * The width of the header, the divider and the footer, not of the card, whose padding and border
 * come on top.
 */
const width = 275;
/**
 * The most squares in the row, the one with the text included. Five of 44 take 220 of the 275,
 * which leaves 55 for the four gaps between them; a higher number needs a wider card.
 */
const mostProducts = 5;

/** An earlier order, to be placed again with one press. */
export function HTRecentOrderCard({ order, navigator, reOrder }: HTRecentOrderCardProps) {
  const { orderNr, storeInfo, createdAt, customerStatusCode, currencyCode, orderTotal } = order;
  // The footer's count uses this full list, not the shortened one: with six products and four
  // pictures it still says 6. It counts entries, whatever their qty.
  const products = present(order.products);
  // When there are too many, one place is given up for the text. Five products show as five
  // pictures, while six show as four and "+2".
  const shown = products.length > mostProducts ? products.slice(0, mostProducts - 1) : products;
  // Either 0 or at least 2, never 1: a single product too many takes the last picture's place
  // along with it.
  const rest = products.length - shown.length;
  return (
    <View style={styles.card}>
      <Touchable
        accessibilityLabel={undefined}
        onPress={() => htNavigation(navigator).goToOrderDetails(orderNr)}
        style={styles.header}
      >
        <HTImage source={storeInfo?.image} style={styles.logo} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {storeInfo?.name}
          </Text>
          <Text style={styles.time}>{createdAt ? formatTo12Hours(createdAt) : ""}</Text>
        </View>
        <HTTag type="order-status" status={customerStatusCode} mini customStyle={styles.status} />
      </Touchable>
      <View style={styles.products}>
        {shown.map((product) => (
          <HTOrderProductIcon key={product.productCode} product={product} />
        ))}
        {rest > 0 ? <HTOrderProductIcon text={`+${rest}`} /> : null}
      </View>
      <HTDivider length={width} />
      <View style={styles.footer}>
        <View style={styles.sum}>
          <Text style={styles.count}>{I18n.t("ht_order_items", { count: products.length })}</Text>
          <Text style={styles.total}>{inCurrency(currencyCode, orderTotal)}</Text>
        </View>
        <About value={I18n.t("ht_order_number", { number: orderNr })}>
          <HTButton
            title={I18n.t("ht_reorder")}
            onPress={() => void openReOrder(navigator, orderNr, reOrder)}
          />
        </About>
      </View>
    </View>
  );
}

/**
 * The bare width in the header and the footer is the constant above. The texts have a fixed width
 * derived from it, so a long store name is cut to its one line and doesn't push the tag out; the
 * tag's automatic margin moves it to the far end.
 */
const styles = StyleSheet.create({
  card: {
    gap: HTSpacing.level5,
    padding: HTSpacing.level6,
    borderWidth: 1,
    borderRadius: HTSpacing.level6,
    borderColor: HTColors.indicatorBackground,
    backgroundColor: HTColors.white,
  },
  header: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4, width },
  logo: { width: 40, height: 40, borderRadius: 20 },
  texts: { width: width - HTSpacing.level16 },
  name: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
  time: { fontSize: HTFontSizes.level5, color: HTColors.fontSecondary },
  status: { marginStart: "auto" },
  products: { flexDirection: "row", gap: HTSpacing.level4 },
  footer: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", width },
  sum: { flexDirection: "row", alignItems: "baseline", gap: HTSpacing.level3 },
  count: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.fontPrimary },
  total: { fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
});

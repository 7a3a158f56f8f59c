/*
 * Renders one order as a card with separate press areas. The upper part holds the number, status,
 * date, pictures and item count, and pushes the details screen when pressed; the lower row holds
 * the total, a rating button for reviewable orders and the reorder button. `onUpdateOrder` is not
 * called here but handed on to the details screen.
 */
import { View } from "react-native";
import { formatDate } from "../../../src/i18n/formatDate";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { OrderCardProps } from "../../../src/orders/OrderCard";
import { OrderPicture } from "../../../src/orders/OrderPicture";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { amountOf } from "../../../src/utils/amountOf";
import { leftToRight } from "../../../src/utils/leftToRight";
import { present } from "../../../src/utils/present";
import { DailyOrderStatusPill } from "../DailyOrderStatusPill";
import { DailyReorderButton } from "../first/orders/DailyReorderButton";
import { openCart } from "../first/orders/openCart";

/**
 * Caps the pictures before the layout does: of six items the first four are rendered, and the
 * fixed height of their row may still hide some of those.
 */
const mostPictures = 4;

/** Who ordered. */
const modes: Readonly<Record<string, string>> = {
  AUTO_CHECKOUT: "daily_ordered_for_you",
  AUTO_DELIVERY: "daily_ordered_by_plan",
  MANUAL_CHECKOUT: "daily_ordered_by_you",
};

/** An order of the daily shop; a press shows all of it. */
export function DailyOrderCard({ order, navigator, onUpdateOrder }: OrderCardProps) {
  // `orderStatus` is the code that selects the colours of the pill, while `orderStatusDisplay` is
  // the text shown in it.
  const { orderNr, createdAt, orderStatus, orderStatusDisplay, total, isReviewable } = order;
  const items = present(order.items);
  // The order's own count wins, even when it is 0, because `??` passes over only null and
  // undefined. Otherwise the quantities are added up, and a line without one counts as 1:
  // quantities of 2, none and 3 make 6.
  const count = order.itemCount ?? items.reduce((sum, { quantity = 1 }) => sum + amountOf(quantity), 0);
  // The keys of `modes` are in upper case, so `auto_delivery` has to become `AUTO_DELIVERY` to be
  // found. An experience that is no key there leaves `mode` undefined, and the card then shows
  // neither its text nor its icon.
  const experience = order.experience?.toUpperCase() ?? "";
  const mode = modes[experience];
  // Holds a function, not a picture. It is called while rendering, and only if there is a mode
  // text for the icon to stand beside.
  const modeIcon = ThemeManager.icons.dailyExperienceIcons()[experience];
  // The details are pushed onto the stack of this screen, while the rating below comes up as a
  // modal.
  const showDetails = () =>
    void navigator.push({
      screen: "zarn.DailyOrderDetailsScreen",
      passProps: { orderNumber: orderNr, onUpdateOrder },
    });
  // Reached only through the button that `isReviewable` lets appear. The modal gets the order
  // number and nothing else of the order.
  const review = () =>
    void navigator.showModal({
      screen: "zarn.OrderReviewableItemsScreen",
      passProps: { orderNumber: orderNr },
    });
  // The rating and reorder buttons stand outside the `Touchable`, so that pressing them doesn't
  // open the details too. A cancelled item keeps its place among the pictures but is faded. The
  // key of a picture joins `skuConfig` with the index, so two lines of the same product still get
  // different keys.
  return (
    <View style={styles.card}>
      <Touchable accessibilityLabel={undefined} onPress={showDetails} style={styles.order}>
        <View style={styles.line}>
          <Text style={styles.number}>{leftToRight(orderNr)}</Text>
          <DailyOrderStatusPill value={orderStatusDisplay} statusCode={orderStatus} />
          <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />
        </View>
        <Text style={styles.note}>
          {I18n.t("placed_on")} {formatDate(createdAt)}
        </Text>
        <View style={styles.pictures}>
          {items.slice(0, mostPictures).map((item, index) => (
            <View key={`${item.skuConfig} ${index}`} style={item.status === "cancelled" && styles.gone}>
              <OrderPicture item={item} isAlone />
            </View>
          ))}
        </View>
        <View style={styles.line}>
          <Text style={styles.count}>{I18n.t("item", { count })}</Text>
          {mode ? (
            <>
              {modeIcon ? <Image source={modeIcon()} style={styles.modeIcon} /> : null}
              <Text style={styles.note}>{I18n.t(mode)}</Text>
            </>
          ) : null}
        </View>
      </Touchable>
      <View style={styles.line}>
        <View style={styles.total}>
          <Price price={total} style={styles.price} />
        </View>
        {isReviewable ? (
          <Button accessibilityLabel={I18n.t("daily_rate")} onPress={review} style={styles.review}>
            <Image source={ThemeManager.icons.dailyReviewGreen()} style={styles.reviewIcon} />
          </Button>
        ) : null}
        <DailyReorderButton
          orderNumber={orderNr}
          icon={ThemeManager.icons.dailyReorderWhite}
          loaderColor="white"
          onSuccess={openCart}
          style={styles.reorder}
          textStyle={styles.reorderText}
        />
      </View>
    </View>
  );
}

/**
 * Strings that begin with `$` stand for theme values. React Native's own `StyleSheet` doesn't
 * understand them, so the import has to stay the app's.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginTop: 12,
    marginHorizontal: "$edgeSpacing",
    padding: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  order: { gap: 6 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  number: { flex: 1, fontWeight: "bold" },
  arrow: { width: 14, height: 14 },
  note: { fontSize: 12, color: "$grayColor" },
  /** One that doesn't fit beside the others is left out. */
  pictures: { flexDirection: "row", flexWrap: "wrap", gap: 8, height: 72, overflow: "hidden" },
  gone: { opacity: 0.4 },
  total: { flex: 1 },
  price: { fontWeight: "bold" },
  count: { flex: 1, fontSize: 13 },
  modeIcon: { width: 16, height: 16 },
  review: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  reviewIcon: { width: 20, height: 20 },
  reorder: { width: "50%", backgroundColor: "$accentColor" },
  reorderText: { color: "$whiteColor" },
});

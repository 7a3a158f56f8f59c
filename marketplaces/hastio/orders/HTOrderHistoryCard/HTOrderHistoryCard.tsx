/*
 * Draws one order of the history: a note about changes if any wait, then the header, a row of
 * products to scroll sideways, and the footer. The card itself decides where its presses lead and
 * hands the footer ready-made callbacks, while the header and the note get the navigator and find
 * their own way. A Touchable behind everything catches the presses that no control takes.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { About, Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { HTBasketData } from "../../basket/HTBasketData";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { htNavigation } from "../../navigation/htNavigation";
import { HTSpacing } from "../../theme/tokens";
import type { HTOrderData } from "../HTOrderData";
import { HTReviewChangesWidgetWithTimer } from "../HTReviewChangesWidgetWithTimer";
import { openReOrder } from "../openReOrder";
import { HTOrderHistoryCardFooter } from "./HTOrderHistoryCardFooter";
import { HTOrderHistoryCardHeader } from "./HTOrderHistoryCardHeader";
import { OrderedProduct } from "./OrderedProduct";

interface HTOrderHistoryCardProps {
  order: HTOrderData;
  navigator: ScreenNavigator;
  /** Of the basket hook. */
  reOrder?: (orderNr: string) => Promise<HTBasketData | undefined>;
}

/** One of the customer's orders. A press beside its controls shows all about it. */
export function HTOrderHistoryCard({ order, navigator, reOrder }: HTOrderHistoryCardProps) {
  // The products are keyed by productCode further down, so within one order the codes have to
  // differ. A missing list of products leaves an empty row, and a missing list of changes counts
  // as 0.
  const { orderNr, orderStatusCode, storeInfo, products, adjustmentRequests } = order;
  // Shared by the press on the card and the one on tracking. Both pass orderNr, the number the
  // server knows, not the orderRef that the footer shows.
  const screens = htNavigation(navigator);
  // The Touchable comes first so that the rest lies above it; placed last, it would cover the
  // buttons. The content is box-none, which means it takes no touches itself: a press in a gap
  // between its children falls through to the Touchable, while the children still get theirs.
  return (
    <View>
      <About value={storeInfo?.name}>
        <Touchable
          accessibilityLabel={I18n.t("ht_order_show")}
          onPress={() => screens.goToOrderDetails(orderNr)}
          style={fill}
        />
      </About>
      {orderStatusCode === "pending_cx_approval" ? (
        <View style={styles.changes}>
          <HTReviewChangesWidgetWithTimer
            changesNr={adjustmentRequests?.length ?? 0}
            adjustments={adjustmentRequests}
            navigator={navigator}
            orderNumber={orderNr}
          />
        </View>
      ) : null}
      <View pointerEvents="box-none" style={styles.content}>
        <HTOrderHistoryCardHeader order={order} showNavIcon navigator={navigator} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.products}>
          {present(products).map((product) => (
            <OrderedProduct key={product.productCode} product={product} />
          ))}
        </ScrollView>
        <HTOrderHistoryCardFooter
          order={order}
          onPressTrackOrder={() => screens.goToOrderTracking(orderNr)}
          onPressReOrder={() => void openReOrder(navigator, orderNr, reOrder)}
        />
      </View>
      <HTComponentDivider />
    </View>
  );
}

/**
 * Between the note and the header the space comes to level10: the margin of level10 less level8,
 * and the content's own top padding of level8. If that padding changes, the margin has to change
 * with it.
 */
const styles = StyleSheet.create({
  /** The content has a part of the gap. */
  changes: { marginBottom: HTSpacing.level10 - HTSpacing.level8 },
  content: { gap: HTSpacing.level6, paddingVertical: HTSpacing.level8 },
  products: { gap: HTSpacing.level4, paddingHorizontal: HTSpacing.level8 },
});

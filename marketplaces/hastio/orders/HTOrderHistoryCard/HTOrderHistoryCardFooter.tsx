/*
 * Sets the order's number and total beside a single button, which either tracks the order or
 * places it again. The row lets touches through and the facts take none, so a press on them
 * reaches whatever lies behind, such as the Touchable of the history card. Where the presses on
 * the button lead is up to the caller.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { About } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { inCurrency } from "../../basket/amounts";
import { HTButton } from "../../kit/HTButton";
import { HTDivider } from "../../kit/HTDivider";
import { DeviceWidth, HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import type { HTOrderData } from "../HTOrderData";
import { isOver } from "../isOver";

interface HTOrderHistoryCardFooterProps {
  order: HTOrderData;
  /** Any other leaves the amount out. */
  variant?: string;
  /**
   * Both callbacks are required, though only one is in use at a time: which one changes when the
   * order is over.
   */
  onPressTrackOrder: () => void;
  onPressReOrder: () => void;
}

/** There the amount stands below the number. */
const isNarrow = DeviceWidth < 360;

/** An order's number, what it came to, and what can be done about it now. */
export function HTOrderHistoryCardFooter(props: HTOrderHistoryCardFooterProps) {
  const { order, variant = "with_amount", onPressTrackOrder, onPressReOrder } = props;
  const { orderRef, currencyCode, orderTotal } = order;
  // Either false, for another variant, or what inCurrency makes of the amount. Anything falsy
  // leaves out the divider together with the amount, so no divider stands alone.
  const total = variant === "with_amount" && inCurrency(currencyCode, orderTotal);
  // One flag picks both the title and the callback, so the button can't say one thing and do the
  // other.
  const canReorder = isOver(order);
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <View pointerEvents="none" style={styles.facts}>
        <Text style={styles.text}>{I18n.t("ht_order_number", { number: orderRef })}</Text>
        {total ? (
          <>
            {isNarrow ? null : <HTDivider alignment="vertical" length={12} />}
            <Text style={styles.text}>{total}</Text>
          </>
        ) : null}
      </View>
      <About value={I18n.t("ht_order_number", { number: orderRef })}>
        <HTButton
          variant="primary"
          title={I18n.t(canReorder ? "ht_reorder" : "ht_order_track")}
          onPress={canReorder ? onPressReOrder : onPressTrackOrder}
        />
      </About>
    </View>
  );
}

/**
 * The facts may shrink and wrap, which makes room for the button. Once the amount wraps below the
 * number a vertical divider would be out of place, which is why narrow screens go without it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: HTSpacing.level4,
    paddingHorizontal: HTSpacing.level8,
  },
  facts: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    flexShrink: 1,
    columnGap: HTSpacing.level4,
  },
  text: { fontSize: HTFontSizes.level5, fontWeight: "bold", color: HTColors.fontSecondary },
});

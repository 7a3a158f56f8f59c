/*
 * Draws a card with a sentence above a progress bar, on a faint gradient. One comparison of the
 * order's value with the minimum switches the sentence, the bar's range and its icon together, so
 * they can't contradict each other. What is still to be added is taken from applyAfter and isn't
 * worked out here.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { inCurrency } from "../amounts";
import type { HTMembershipInfo } from "../HTBasketData";
import { HTMinOrderProgress } from "../HTMinOrderProgress";
import { Free } from "./Free";

interface HTZarnOneMovWidgetProps {
  membershipInfo?: HTMembershipInfo;
  currencyCode?: string;
}

/** How far a member's basket is from free delivery. */
export const HTZarnOneMovWidget = ({ membershipInfo = {}, currencyCode }: HTZarnOneMovWidgetProps) => {
  const orderValue = amountOf(membershipInfo.orderValue);
  const applyMinOrder = amountOf(membershipInfo.applyMinOrder);
  // It comes as a negative distance, such as -20 for 80 of 100, and the sentence needs a plain 20.
  const missing = Math.abs(amountOf(membershipInfo.applyAfter));
  // Without membershipInfo both amounts are missing and compare as reached, so the card
  // congratulates. Once reached, the bar gets 1 of 1 instead of the amounts, which fills it even
  // where the minimum is 0 or the order is far above it.
  const isReached = orderValue >= applyMinOrder;
  return (
    <View style={styles.card}>
      <platform.views.Gradient colors={rainbow} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={fill} />
      <View style={styles.row}>
        <Image source={Icons.zarnOneRegular()} style={styles.logo} />
        <Text style={styles.text}>
          {isReached
            ? `${I18n.t("ht_mov_congrats_your_delivery")} `
            : `${I18n.t("ht_mov_add_items_worth")} ${inCurrency(currencyCode, missing)} & ${I18n.t("get")} `}
          <Free color="statusOpen" />
          {isReached ? null : <Text style={styles.delivery}>{` ${I18n.t("ht_mov_delivery")}`}</Text>}
        </Text>
      </View>
      <HTMinOrderProgress
        max={isReached ? 1 : applyMinOrder}
        value={isReached ? 1 : orderValue}
        icon={isReached ? "couponCheck" : "checkRoundFillZarnOne"}
        color="statusOpen"
        isVIP
      />
    </View>
  );
};

/** Green, yellow, pink and red. */
const rainbow = ["#30AE4A1A", "#FFC8001A", "#FF5FA21A", "#EA45431A"];

/**
 * The gradient lies behind the whole card, and the hidden overflow is what cuts it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: HTSpacing.level8,
    marginVertical: HTSpacing.level6,
    padding: HTSpacing.level5,
    paddingBottom: 0,
    borderRadius: HTSpacing.level5,
    overflow: "hidden",
  },
  row: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4 },
  logo: { width: 20, height: 20 },
  text: { flex: 1, fontSize: HTFontSizes.level6, color: HTColors.fontPrimary },
  delivery: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.statusOpen },
});

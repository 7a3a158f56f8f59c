/*
 * Shows a restaurant's offers in a sheet and closes it once one has been accepted. The opener
 * supplies the offers, the basket's code and `onApply`; `apply` wraps the latter and is what each
 * ticket calls. A refusal is shown as an error and leaves the sheet open for another try.
 */
import { ScrollView, View } from "react-native";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { FoodDiscountData } from "../../FoodDiscountData";
import { sheetStyles } from "../../menu/sheetStyles";
import { CouponItem } from "./CouponItem";

export interface FoodAvailableOffersScreenProps extends ScreenProps {
  discounts: readonly FoodDiscountData[];
  /** What is missing for an offer, by its code. */
  nudgeMessages: Readonly<Record<string, string>>;
  /** The code that the basket has now. */
  couponInfoCode?: string;
  /**
   * Its promise decides what happens to the sheet: resolving closes it, rejecting shows the error.
   */
  onApply: (code: string) => Promise<unknown>;
}

/** A restaurant's offers, of which one can be chosen for the basket. */
export function FoodAvailableOffersScreen(props: FoodAvailableOffersScreenProps) {
  const { navigator, discounts, nudgeMessages, couponInfoCode, onApply } = props;
  const { sheet, close } = useSheet();
  // Both handlers sit in one `then`, so the error handler answers for `onApply` alone and not for
  // `close`. As it takes up the rejection, the ticket sees a settled promise after a refusal too.
  const apply = (code: string) =>
    onApply(code).then(close, (error) => showGenericError(getDefaultApiError(error)));
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      animationArbitraryHeight={400}
      accessibilityLabel={I18n.t("food_choose_an_offer")}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={[sheetStyles.content, styles.content]}>
          <Text accessibilityRole="header" style={sheetStyles.title}>
            {I18n.t("food_choose_an_offer")}
          </Text>
          <ScrollView style={styles.list} contentContainerStyle={styles.offers}>
            {present(discounts).map((discount, index) => {
              // `discountCode` identifies the offer and finds its nudge; it is not the
              // `couponCode` that gets applied. An offer without one takes its position as the
              // key.
              const { discountCode = "" } = discount;
              return (
                <CouponItem
                  key={discountCode || index}
                  item={discount}
                  nudgeMessage={nudgeMessages[discountCode]}
                  appliedCouponCode={couponInfoCode}
                  onApply={apply}
                />
              );
            })}
          </ScrollView>
        </View>
      )}
    </Overlay>
  );
}

/**
 * The list takes at most 0.6 of the screen's height and scrolls within that, so the title above
 * stays in view.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1 },
  list: { marginTop: 16, maxHeight: "0.6 * $screenHeight" },
  offers: { gap: 12 },
});

import { useRef, useState } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { GroceryAnalytics } from "../../../src/analytics/GroceryAnalytics";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { present } from "../../../src/utils/present";
import { useIsHere } from "../../../src/utils/useIsHere";
import type { GroceryOrderItem } from "../checkout/GroceryCheckoutData";
import { GroceryUtils } from "../GroceryUtils";
import { reorder } from "./reorder";

type Item = Pick<GroceryOrderItem, "sku">;

interface Props {
  orderNr: string;
  navigator: ScreenNavigator;
  /** The order's, where the list tells of a reorder. */
  orderItems?: readonly Item[];
  /** The cart holds the order's products, or those that there are. */
  onSuccess?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  loaderColor?: string;
}

const skusOf = (items: readonly Item[] | null | undefined) => present(items).flatMap(({ sku }) => sku ?? []);

/** Puts all that was in an order into the cart again. */
export function GroceryReorderButton(props: Props) {
  const { orderNr, navigator, orderItems, onSuccess, style, textStyle, loaderColor } = props;
  const [isLoading, setLoading] = useState(false);
  const isAtWork = useRef(false);
  const isHere = useIsHere();

  const press = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setLoading(true);
    try {
      const answer = await reorder(orderNr);
      if (!answer || !isHere()) return;
      const done = () => onSuccess?.();
      const { isResolution } = GroceryUtils.handleCartResolutionResponse({
        navigator,
        resolutionRes: answer,
        onResolutionContinue: done,
        onResolutionCancel: done,
      });
      if (orderItems) {
        const ordered = skusOf(orderItems);
        const missing = isResolution ? skusOf(answer.items) : [];
        GroceryAnalytics.trackReorderFromList(
          ordered,
          ordered.filter((sku) => !missing.includes(sku)),
        );
      }
      if (!isResolution) done();
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
    } finally {
      isAtWork.current = false;
      setLoading(false);
    }
  };
  return (
    <Button
      title={I18n.t("grocery_buy_again")}
      isLoading={isLoading}
      loaderColor={loaderColor}
      onPress={press}
      style={[styles.button, style]}
      textStyle={[styles.text, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: "center",
    justifyContent: "center",
    height: 45,
    borderWidth: 1,
    borderColor: "$accentColor",
    borderRadius: 8,
    backgroundColor: "$lightGreenColor",
  },
  text: { fontSize: 13, fontWeight: "bold", color: "$accentColor" },
});

import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Timer } from "../../../src/kit/Timer";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { ScreenState } from "../../../src/store/states";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { GroceryCartActions } from "../GroceryCartActions";

interface Props {
  /** Until when the cart's time can be ordered for. */
  deliverySlotExpires?: string;
  style?: StyleProp<ViewStyle>;
}

/** Counts down to the end of a delivery time, and then fetches the cart with the next one. */
export function GroceryTimer({ deliverySlotExpires, style }: Props) {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ groceryCart }) => groceryCart.screenState);
  /** The end that has come. The next time has another one. */
  const [expired, setExpired] = useState<string>();
  if (!deliverySlotExpires) return null;
  if (expired !== deliverySlotExpires) {
    return (
      <View style={[styles.time, style]}>
        <Timer
          // Another time counts from its own end.
          key={deliverySlotExpires}
          expiry={deliverySlotExpires}
          disableDays
          disableSeconds
          onExpire={() => setExpired(deliverySlotExpires)}
          digitsStyle={styles.digits}
        />
      </View>
    );
  }
  return (
    <Button
      title={I18n.t("daily_cart_refresh")}
      isLoading={state === ScreenState.LOADING || state === ScreenState.RELOADING}
      loaderColor={ThemeManager.colors.whiteColor()}
      onPress={() => dispatch(GroceryCartActions.getCartData(true))}
      renderAfter={() => <Image source={ThemeManager.icons.dailyRefreshCart()} style={styles.icon} />}
      style={styles.refresh}
      textStyle={styles.refreshText}
    />
  );
}

const styles = StyleSheet.create({
  time: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: "$whiteColor" },
  digits: { fontWeight: "bold" },
  refresh: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: "$groceryBrightGray",
  },
  refreshText: { fontSize: 13, fontWeight: "bold", color: "$whiteColor" },
  icon: { width: 16, height: 16, tintColor: "$whiteColor" },
});

import { useRef, useState } from "react";
import { View } from "react-native";
import { Analytics } from "../../../../src/analytics/Analytics";
import { useStepper } from "../../../../src/basket/useStepper";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { HapticsButton } from "../../../../src/kit/HapticsButton";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";
import { present } from "../../../../src/utils/present";
import { InstantCartActions } from "../../cart/InstantCartActions";
import { InstantQuantitySelectorTicker } from "../../cart/InstantQuantitySelectorTicker";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";
import { showLockTooltip } from "../showLockTooltip";
import type { InstantProductDetailsV2Props } from "./InstantProductDetailsV2";
import { LockBanner } from "./LockBanner";

function getButtonText(product: InstantProductDetails, isCartFull: boolean): string {
  const { lockedProductDetails: lock, isBuyable, notBuyableReason } = product;
  if (lock?.ATCOverride) return lock.ATCOverride;
  if (!isBuyable && notBuyableReason) return notBuyableReason;
  return isCartFull ? I18n.t("full_stock_in_cart").toUpperCase() : I18n.t("add_to_cart");
}

interface Props extends InstantProductDetailsV2Props {
  openChoice: () => void;
}

/** How many, and into the cart: on top of those that are there. */
export function ProductFooter(props: Props) {
  const { navigator, productDetails: product, parentContext = {}, analytics, closeOverlay } = props;
  const { sku, offerPrice, isBuyable = false, lockedProductDetails: lock } = product;
  const { quantityMax: most = Number.POSITIVE_INFINITY } = product;
  const dispatch = useAppDispatch();
  const isCartFull = useAppSelector(
    ({ instantCart }) => (instantCart.cartData.itemQtyMap.get(sku) ?? 0) >= most,
  );
  const [chosen, setChosen] = useState(1);
  const quantity = Math.max(1, Math.min(chosen, most));
  const stepper = useStepper({
    quantity,
    most,
    change: (wanted, onEnd) => {
      setChosen(wanted);
      onEnd();
    },
  });
  const [isLoading, setLoading] = useState(false);
  const isAdding = useRef(false);
  const isLocked = Boolean(lock?.isLocked);
  // Links and other products' pages lead here too, and the cart takes it only with its choice.
  const isCustomizable = present(product.modifierGroups).length > 0;
  const canAdd = isBuyable && !isCartFull && !isLocked;

  const add = () => {
    if (isAdding.current) return;
    isAdding.current = true;
    setLoading(true);
    dispatch(
      InstantCartActions.addToCart({ sku, qty: quantity }, (isDone) => {
        isAdding.current = false;
        setLoading(false);
        if (isDone) closeOverlay();
      }),
    );
    const { previousHitId: phid = "", widgetCode: wc = "", assetCode: ac = "" } = parentContext;
    Analytics.trackInstantAddToCart({
      ...{ plx: "page_detail", sku, q: quantity, phid, price: offerPrice, wc, ac },
      ...(analytics?.td !== undefined && { td: analytics.td }),
    });
  };
  return (
    // Fingers that move here don't move the sheet.
    <View onStartShouldSetResponder={() => true} style={styles.footer}>
      <LockBanner
        banner={lock?.banner}
        onPress={() => showLockTooltip(navigator, { sku, lock, lc: "PDP", onFollow: closeOverlay })}
      />
      <View style={styles.row}>
        {isBuyable && !isCustomizable ? (
          <InstantQuantitySelectorTicker
            stepper={stepper}
            quantityMin={1}
            isPDP
            size={40}
            disabled={isCartFull || isLoading || isLocked}
          />
        ) : null}
        <HapticsButton
          title={getButtonText(product, isCartFull)}
          onPress={isCustomizable ? props.openChoice : add}
          disabled={!canAdd}
          isLoading={isLoading}
          loaderColor={ThemeManager.colors.whiteColor()}
          iosHapticsStyle={IOSHapticsStyles.IMPACT_HEAVY}
          androidHapticsStyle={AndroidHapticsStyles.CONFIRM}
          containerStyle={styles.buttonPlace}
          style={[styles.button, !canAdd && styles.disabled]}
          textStyle={[
            styles.text,
            !canAdd && styles.disabledText,
            lock?.ATCOverride ? styles.override : null,
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    borderTopWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
    backgroundColor: "$whiteColor",
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 12),
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 10,
  },
  buttonPlace: { flex: 1 },
  button: { minHeight: 48, borderRadius: 8, backgroundColor: "$instantCTAColor" },
  disabled: { backgroundColor: "$instantDisabledButtonColor" },
  text: { fontSize: 16, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  disabledText: { color: "$instantGrayColor" },
  override: { fontSize: 15, fontWeight: "600" },
});

/*
 * Draws the bar under a product, with a lock banner on top and a row of quantity stepper and buy
 * button below. It keeps no state: the quantity lives in the caller's stepper, and loading,
 * readiness and a full cart arrive as props. From these and the product it works out one flag,
 * canBuy, which sets both whether the button can be pressed and how it looks. The button's words
 * are chosen separately, so they can give a reason while the button is off.
 */
import { View } from "react-native";
import type { Stepper } from "../../../../src/basket/useStepper";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { HapticsButton } from "../../../../src/kit/HapticsButton";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";
import { InstantQuantitySelectorTicker } from "../../cart/InstantQuantitySelectorTicker";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";
import { showLockTooltip } from "../showLockTooltip";
import { LockBanner } from "./LockBanner";

interface Props {
  /**
   * Used for the tooltip that a press on the banner opens.
   */
  navigator: ScreenNavigator;
  product: InstantProductDetails;
  /** What the button says while the product can be had. */
  title: string;
  /** How many; absent where that is asked later. */
  stepper?: Stepper;
  /** All that can be bought of it is there already. */
  isCartFull: boolean;
  /** Off while something is still to be chosen. */
  isReady?: boolean;
  /**
   * Also stops the stepper, so the quantity can't change while a purchase is under way.
   */
  isLoading: boolean;
  /**
   * Gets no quantity; a caller with a stepper reads it from there.
   */
  onPress: () => void;
  /** The customer goes to what opens a locked product. */
  onLeave: () => void;
}

/**
 * The first match wins: the lock's own text, then why it can't be bought, then the full cart, then
 * the title. A locked product that is also sold out therefore shows the lock's text.
 */
function getButtonText({ product, isCartFull, title }: Props): string {
  const { lockedProductDetails: lock, isBuyable, notBuyableReason } = product;
  if (lock?.ATCOverride) return lock.ATCOverride;
  // Without a reason this falls through, so a product that can't be bought may still show the
  // plain title on a disabled button.
  if (!isBuyable && notBuyableReason) return notBuyableReason;
  return isCartFull ? I18n.t("full_stock_in_cart").toUpperCase() : title;
}

/** Beneath a product: how many, and into the cart. */
export function BuyFooter(props: Props) {
  const { navigator, product, stepper, isCartFull, isReady = true, isLoading, onPress, onLeave } = props;
  // A product that doesn't say whether it is buyable counts as not buyable here.
  const { sku, isBuyable = false, lockedProductDetails: lock } = product;
  const isLocked = Boolean(lock?.isLocked);
  // isLoading is left out on purpose of this flag: the button gets it separately and keeps its
  // active colours while it loads. isReady turns off the button alone, so the stepper still works
  // while a choice is open.
  const canBuy = isBuyable && !isCartFull && !isLocked && isReady;
  return (
    // Fingers that move here don't move the sheet.
    <View onStartShouldSetResponder={() => true} style={styles.footer}>
      <LockBanner
        banner={lock?.banner}
        onPress={() => showLockTooltip(navigator, { sku, lock, lc: "PDP", onFollow: onLeave })}
      />
      <View style={styles.row}>
        {isBuyable && stepper ? (
          <InstantQuantitySelectorTicker
            stepper={stepper}
            quantityMin={1}
            isPDP
            size={40}
            disabled={isCartFull || isLoading || isLocked}
          />
        ) : null}
        <HapticsButton
          title={getButtonText(props)}
          onPress={onPress}
          disabled={!canBuy}
          isLoading={isLoading}
          loaderColor={ThemeManager.colors.whiteColor()}
          iosHapticsStyle={IOSHapticsStyles.IMPACT_HEAVY}
          androidHapticsStyle={AndroidHapticsStyles.CONFIRM}
          containerStyle={styles.buttonPlace}
          style={[styles.button, !canBuy && styles.disabled]}
          textStyle={[
            styles.text,
            !canBuy && styles.disabledText,
            lock?.ATCOverride ? styles.override : null,
          ]}
        />
      </View>
    </View>
  );
}

/**
 * In the button's style lists the disabled and override entries come last, because later styles
 * win over the base ones.
 */
const styles = StyleSheet.create({
  footer: {
    borderTopWidth: 1,
    borderColor: "$instantProductBoxBorderGray",
    backgroundColor: "$whiteColor",
    // Devices that need no safe area get a fixed 12 below the row instead.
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

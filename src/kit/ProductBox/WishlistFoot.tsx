/*
 * Draws the bottom row of a wishlist tile with one main button and, when the list asks for it, an
 * options button. A hit that can be bought as it stands is put into the cart from here, with a
 * loader until the cart calls back; any other hit opens through openHit, like a press on the tile.
 * The loading state belongs to this tile alone, while the cart itself is changed through the
 * store.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { CartActions } from "../../cart/CartActions";
import { I18n } from "../../i18n/I18n";
import { useAppDispatch } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Button } from "../Button";
import { HapticsView } from "../HapticsView";
import { Image } from "../Image";
import { ProductFlag } from "../ProductFlag";
import { openHit } from "./openHit";
import { ProductBoxHelper } from "./ProductBoxHelper";
import type { WishlistTileProps } from "./ProductBoxProps";

/** The foot of a wishlist's tile: to the cart, or to the product where a choice is left to make. */
export function WishlistFoot(props: WishlistTileProps) {
  const { item, onAddToCartSuccess, onOptionsPress } = props;
  // True from the press until the cart calls back. It shows the loader and disables the haptics
  // wrapper around the button.
  const [isAdding, setIsAdding] = useState(false);
  const dispatch = useAppDispatch();

  // Sends one piece to the cart and reports the press. Loading is set before the dispatch, so that
  // a callback that came at once could still clear it.
  const addToCart = () => {
    setIsAdding(true);
    // Loading ends whatever the answer is, so the button also returns after a failure; only an
    // answer of true tells the list that the product was added.
    const onDone = (isAdded?: true) => {
      setIsAdding(false);
      if (isAdded) onAddToCartSuccess?.();
    };
    // The fallback is there for the type: this runs only from the button that is drawn when
    // offer_code is filled.
    dispatch(CartActions.addToCart(item.offer_code ?? "", 1, {}, onDone, {}));
    // Tracked right after the dispatch without waiting for the answer, so the event counts presses
    // and not completed additions.
    AnalyticsZAT.track("add_to_cart", {
      sc: "",
      plx: "wishlist_PLP",
      sku: item.sku_config,
      ofc: item.offer_code,
      q: 1,
      is_dartex: ProductFlag.isDartex(item.flags),
      service_mode: ProductBoxHelper.getServiceMode(item.flags),
    });
  };

  // The result may be undefined or an empty string instead of a boolean. That is harmless in the
  // ternary below, but with `&&` in JSX an empty string would be rendered as text outside a Text.
  const isBuyable = item.show_wishlist_atc && item.offer_code && item.is_buyable !== false;
  return (
    <View style={styles.row}>
      {isBuyable ? (
        <HapticsView disabled={isAdding} style={styles.wide}>
          <Button
            title={I18n.t("add_to_cart")}
            onPress={addToCart}
            isLoading={isAdding}
            loaderColor={ThemeManager.colors.whiteColor()}
            style={[styles.button, styles.filled]}
            textStyle={styles.filledText}
          />
        </HapticsView>
      ) : (
        <Button
          title={I18n.t("view_product")}
          onPress={() => void openHit(props)}
          style={[styles.button, styles.wide]}
          textStyle={styles.text}
        />
      )}
      {onOptionsPress ? (
        <Button accessibilityLabel={I18n.t("more_options")} onPress={onOptionsPress} style={styles.options}>
          <Image source={ThemeManager.icons.optionsIcon()} style={styles.icon} />
        </Button>
      ) : null}
    </View>
  );
}

/**
 * The wide style belongs on whichever element is the row's direct child: the HapticsView in one
 * case, the Button itself in the other. It makes that child fill the room the options button
 * leaves.
 */
const styles = StyleSheet.create({
  // At the bottom, also of a tile that is as high as its neighbour.
  row: { flexDirection: "row", alignItems: "center", marginTop: "auto", paddingTop: 8 },
  wide: { flex: 1 },
  button: { minHeight: 36, borderRadius: 8, borderWidth: 1, borderColor: "$accentColor" },
  filled: { backgroundColor: "$accentColor" },
  text: { fontWeight: "600", color: "$accentColor" },
  filledText: { fontWeight: "600", color: "$whiteColor" },
  options: { width: 32, minWidth: 32, height: 36 },
  icon: { width: 20, height: 20 },
});

/*
 * Lists in a sheet the cart lines of one product, and lets the customer change their number, open
 * one of them to choose anew, or add another. The lines come straight from the store, so a cart
 * that changes beneath the sheet redraws the list. A row hands the cart it was answered with to
 * `onUpdateQty`, which decides whether the sheet still has something to show. Both ways into the
 * customization screen run through `openCustomizationScreen`, which closes the sheet before it
 * opens the modal.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { countOf } from "../../cart/countOf";
import type { InstantCartData, InstantCartLine } from "../../cart/InstantCartData";
import type { OpenedInstantProduct } from "../../product/useInstantProduct";
import { InstantCustomizedCartItem } from "./InstantCustomizedCartItem";

/**
 * `discountCode` and `analytics` aren't used for the list itself. They are passed on to the
 * customization screen.
 */
export interface InstantCustomizationsSummaryScreenProps
  extends ScreenProps,
    Pick<OpenedInstantProduct, "sku" | "discountCode" | "analytics"> {
  /**
   * The navigator of what the sheet lies on. Without it the sheet's own navigator opens the modal.
   * It is passed on as well, so that the next screen knows it too.
   */
  parentNavigator?: ScreenNavigator;
}

/** In which ways a product is in the cart, to change them or to add another. Leaves with the last of them. */
export function InstantCustomizationsSummaryScreen(props: InstantCustomizationsSummaryScreenProps) {
  const { navigator, sku, parentNavigator, discountCode, analytics } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Undefined while the cart has no line of this product. Freebies are filtered out below and not
  // in the selector, which hands back what the map holds instead of a new array each time.
  const held = useAppSelector(({ instantCart }) => instantCart.cartData.itemsMap.get(sku));
  const lines = (held ?? []).filter(({ isFreebie }) => !isFreebie);
  // With lines of 2 and 1 this is 3, and each row takes its own number off it to learn what the
  // other lines hold.
  const totalInCart = countOf(lines);

  // Judges by the cart it is given, not by `lines`, which belong to the render that made this
  // callback. A cart with another line of the product keeps the sheet open, one with nothing but
  // other products or a freebie of this one closes it, and without a cart nothing happens.
  const onUpdateQty = (cart?: InstantCartData) => {
    if (cart && !present(cart.items).some((line) => line.sku === sku && !line.isFreebie)) {
      sheet.current?.close();
    }
  };
  // With a line, its code, number and modifiers go along, and that line is changed. Without one
  // these three are left out, and a new choice begins. A row passes its line with `qty` replaced
  // by the number on its stepper, which may be ahead of the store.
  const openCustomizationScreen = (line?: InstantCartLine) => {
    sheet.current?.close();
    // A sheet beneath this one would hide it, and leaves for what its own navigator opens.
    void oneAtATime(parentNavigator ?? navigator).showModal({
      screen: "zarn.InstantCustomizationScreen",
      passProps: {
        ...{ sku, parentNavigator, discountCode, analytics },
        ...(line && {
          qtyInCart: line.qty,
          itemCode: line.itemCode,
          modifiersInCart: line.selectedModifiers,
        }),
      },
    });
  };
  // All lines are of the same product, so the first can name the sheet. Without lines there is no
  // title, and the header is left out.
  const title = lines[0]?.title;
  return (
    <Overlay scrollsItself ref={sheet} navigator={navigator} accessibilityLabel={title}>
      {() => (
        <View style={styles.content}>
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.list}>
            {lines.map((line, index) => (
              <InstantCustomizedCartItem
                key={line.itemCode ?? index}
                cartItem={line}
                index={index}
                length={lines.length}
                totalInCart={totalInCart}
                onUpdateQty={onUpdateQty}
                onCustomizePress={(qty) => openCustomizationScreen({ ...line, qty })}
              />
            ))}
          </ScrollView>
          <PrimaryButton
            title={I18n.t("instant_new_customization")}
            onPress={() => openCustomizationScreen()}
            style={styles.button}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The list is as high as its rows until it reaches its maximum, and scrolls from there on: on a
 * screen 860 high that is (860 - 60) * 0.7 = 560. This keeps the button below it in view.
 */
const styles = StyleSheet.create({
  content: {
    gap: 8,
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  list: { flexGrow: 0, maxHeight: "($screenHeight - 60) * 0.7" },
  button: { minHeight: 48, borderRadius: 10 },
});

/*
 * Shows the basket's total beside a button that opens the basket, with the store's name as a
 * second way to press, leading to the store. Above them stands the minimum order box until the
 * basket has passed the minimum. The footer only reads the basket it is given and hands both
 * presses to htNavigation; the wrapper supplies the panel around it.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { HTButton } from "../../kit/HTButton";
import { htNavigation } from "../../navigation/htNavigation";
import { Icons } from "../../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import { inCurrency } from "../amounts";
import type { HTBasketData } from "../HTBasketData";
import { HTMinOrderBox } from "../HTMinOrderBox";
import { htstickyFooterHOC } from "./htstickyFooterHOC";

export interface HTViewCartFooterProps {
  basket: HTBasketData;
  navigator: ScreenNavigator;
  /**
   * Falls back to the "view cart" text, which is looked up on each render and not once at load.
   */
  btnTitle?: string;
}

/** What the basket of the store comes to, and the way there. */
const Footer = ({ basket, navigator, btnTitle = I18n.t("ht_view_cart") }: HTViewCartFooterProps) => {
  const { storeInfo, currencyCode, orderTotal, minOrderInfo } = basket;
  // Without store info the name is empty and there is no code. Both presses check the code first,
  // so they then do nothing instead of navigating without a store.
  const { storeCode, name = "" } = storeInfo ?? {};
  // Once isMovExceeded is true the box goes and the row stands alone. The total gets two decimals
  // before the currency is added, so 63 reads as 63.00.
  return (
    <View style={styles.content}>
      {minOrderInfo?.isMovExceeded ? null : (
        <HTMinOrderBox minOrderInfo={minOrderInfo} currencyCode={currencyCode} />
      )}
      <View style={styles.row}>
        <View style={styles.sum}>
          <Text style={styles.total}>{inCurrency(currencyCode, amountOf(orderTotal).toFixed(2))}</Text>
          <Touchable
            accessibilityLabel={undefined}
            onPress={() => storeCode && htNavigation(navigator).goToStore(storeCode)}
            style={styles.store}
          >
            <Text numberOfLines={2} style={styles.from}>
              {`${I18n.t("ht_store_from")} `}
              <Text style={styles.name}>{name}</Text>
            </Text>
            <Image source={Icons.footerStoreNameArrow()} style={styles.arrow} />
          </Touchable>
        </View>
        <HTButton
          title={btnTitle}
          onPress={() => storeCode && htNavigation(navigator).goToBasket(storeCode, name)}
          style={styles.button}
        />
      </View>
    </View>
  );
};

/**
 * Wrapped once, at module level. Wrapping during a render would make a new component type each
 * time, and React would mount the footer afresh.
 */
export const HTViewCartFooter = htstickyFooterHOC(Footer);

/**
 * The button takes a fixed share of the screen, 180 on a width of 400, and the sum beside it
 * shrinks, so a long store name wraps to its two lines at most.
 */
const styles = StyleSheet.create({
  content: { gap: HTSpacing.level6 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: HTSpacing.level6 },
  sum: { flexShrink: 1 },
  total: { fontSize: HTFontSizes.level9, fontWeight: "bold", color: HTColors.fontPrimary },
  store: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level1, paddingTop: HTSpacing.level1 },
  from: { flexShrink: 1, fontSize: HTFontSizes.level6, color: HTColors.fontSecondary },
  name: { fontSize: HTFontSizes.level6, color: HTColors.primary },
  arrow: { width: 10, height: 10 },
  button: { width: "0.45 * $screenWidth", height: 48 },
});

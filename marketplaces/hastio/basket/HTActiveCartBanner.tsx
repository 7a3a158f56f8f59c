/*
 * Shows an open basket as a banner with the store's name, the total and the number of products,
 * and leads back to that basket when pressed. Everything shown comes from the summary that the
 * parent passes in; the banner loads nothing and keeps no state.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { htNavigation } from "../navigation/htNavigation";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";
import { inCurrency } from "./amounts";
import type { HTBasketSummary } from "./HTBasketData";

interface HTActiveCartBannerProps {
  basketMini: HTBasketSummary;
  navigator: ScreenNavigator;
  /**
   * Adds a spinner beside the total. The old figures stay visible and the banner can still be
   * pressed.
   */
  isLoading?: boolean;
}

/** The way back to a basket that was left open. */
export const HTActiveCartBanner = memo(function HTActiveCartBanner(props: HTActiveCartBannerProps) {
  // `memo` compares the props by identity, so a changed basket has to come as a new `basketMini`
  // object. One altered in place wouldn't be drawn again.
  const { basketMini, navigator, isLoading } = props;
  const { storeCode, storeName, productCount, orderTotal, currencyCode } = basketMini;
  // A summary without a store code is still drawn, but pressing it does nothing, as there is no
  // store whose basket could be opened.
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => storeCode && htNavigation(navigator).goToBasket(storeCode, storeName)}
      style={styles.banner}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{I18n.t("ht_basket_review")}</Text>
        <Text numberOfLines={2} style={styles.store}>
          {storeName}
        </Text>
      </View>
      {isLoading ? <Loader size={20} color={HTColors.white} /> : null}
      <Text style={styles.total}>{inCurrency(currencyCode, orderTotal)}</Text>
      <View style={styles.badge}>
        <Text style={styles.count}>{productCount}</Text>
      </View>
    </Touchable>
  );
});

/**
 * The badge is a circle because its radius of 14 is half its side of 28. The texts take the width
 * that the other parts leave, and the store's name is held to 0.6 of the screen: 240 on a screen
 * 400 wide.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level5,
    paddingHorizontal: HTSpacing.level8,
    paddingVertical: HTSpacing.level5,
    backgroundColor: HTColors.activeCartBannerBackground,
  },
  texts: { flex: 1 },
  title: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.white },
  store: { maxWidth: "0.6 * $screenWidth", fontSize: HTFontSizes.level6, color: HTColors.white },
  total: { fontSize: HTFontSizes.level7, fontWeight: "bold", color: HTColors.white },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: HTColors.activeCartBannerCountBackground,
  },
  count: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.white },
});

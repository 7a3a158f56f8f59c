/*
 * Draws one returned product with its price and, beneath it, a button to the return. The product
 * and the button lead to different places: the first to openOrderedProduct, the second to whatever
 * the owner does in onShow.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantReturnRequest } from "../InstantOrderDetailsData";
import { OrderedProduct } from "../OrderedProduct";
import { openOrderedProduct } from "../openOrderedProduct";

interface Props {
  item: InstantReturnRequest;
  navigator: ScreenNavigator;
  /** Opens all about the return. */
  onShow: () => void;
}

/** A product on its way back. */
export function ReturnRow({ item, navigator, onShow }: Props) {
  // The event is sent before the owner opens the return. It stands for a press on this button;
  // when the page opens a return by itself, it does not pass through here.
  const show = () => {
    AnalyticsZAT.track("view_return", { rId: item.returnNr });
    onShow();
  };
  // The button stands outside the Touchable, so a press on it does not open the product as well.
  return (
    <View style={styles.row}>
      <Touchable accessibilityLabel={undefined} onPress={() => openOrderedProduct(navigator, item)}>
        <OrderedProduct item={item}>
          <Price price={item.price} style={styles.price} currencyStyle={styles.currency} />
        </OrderedProduct>
      </Touchable>
      <Button
        title={I18n.t("instant_view_return_request")}
        onPress={show}
        renderBefore={() => <Image source={ThemeManager.icons.instantReturn()} style={styles.icon} />}
        style={styles.way}
        textStyle={styles.wayText}
      />
    </View>
  );
}

/**
 * alignSelf keeps the button as wide as its content, where a column would stretch it across the
 * row.
 */
const styles = StyleSheet.create({
  row: { gap: 10, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  price: { fontSize: 14, fontWeight: "bold", color: "$instantCTAColor" },
  currency: { fontWeight: "normal" },
  icon: { width: 16, height: 16, marginEnd: 6 },
  way: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", minHeight: 32 },
  wayText: { fontSize: 14, fontWeight: "600", color: "$instantPrimaryColor" },
});

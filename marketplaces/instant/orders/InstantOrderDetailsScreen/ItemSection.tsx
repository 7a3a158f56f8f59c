/*
 * Draws one titled group of ordered products, with an optional button that explains the group.
 * Pressing a product goes to openOrderedProduct, while the button opens an overlay with the
 * group's products and its toolTip. Facts adds the lines that depend on the product, such as its
 * price or a gift mark, inside the OrderedProduct of the same row.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { InstantFreebieTag } from "../../product/InstantFreebieTag";
import type { InstantOrderItemSection, InstantOrderLineItem } from "../InstantOrderDetailsData";
import { OrderedProduct } from "../OrderedProduct";
import { openOrderedProduct } from "../openOrderedProduct";

interface Props {
  section: InstantOrderItemSection;
  navigator: ScreenNavigator;
}

/** Products that share their fate. */
export function ItemSection({ section, navigator }: Props) {
  const { title, toolTip } = section;
  // The rows and the overlay share this filtered list, so both speak of the same products.
  const items = present(section.items);
  // Reached through the info button, which exists only with a toolTip, so the overlay gets a text
  // to show.
  const explain = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantCancelledItemsScreen",
      passProps: { cancelledItems: items, toolTip },
    });
  // The index in a row's key covers a product that is listed twice: two rows with sku "t" and no
  // itemCode become "t-0" and "t-1".
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
          {title}
        </Text>
        {toolTip ? (
          <Touchable accessibilityLabel={I18n.t("instant_more_about_it")} onPress={explain}>
            <Image source={ThemeManager.icons.instantCancelledItemsInfo()} style={styles.info} />
          </Touchable>
        ) : null}
      </View>
      {items.map((item, index) => (
        <Touchable
          key={`${item.itemCode || item.sku}-${index}`}
          accessibilityLabel={undefined}
          onPress={() => openOrderedProduct(navigator, item)}
        >
          <OrderedProduct item={item}>
            <Facts {...item} />
          </OrderedProduct>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Takes the line item itself as its props, since the caller spreads it.
 */
function Facts(item: InstantOrderLineItem) {
  // A customizationSubtitle counts only together with isCustomizable; on another product it is
  // left out.
  const { isCustomizable, customizationSubtitle, subtitle, priceText, isFreebie, isGift } = item;
  // The conditions end in null instead of using a bare &&, because an empty string would otherwise
  // be rendered outside a Text, which React Native refuses. priceText holds markup, so the price
  // style is applied to its p elements.
  return (
    <>
      {isCustomizable && customizationSubtitle ? (
        <Text numberOfLines={2} style={styles.text}>
          {customizationSubtitle}
        </Text>
      ) : null}
      {subtitle ? <Text style={styles.reason}>{subtitle}</Text> : null}
      {priceText ? <HtmlView value={priceText} stylesheet={{ p: styles.price }} /> : null}
      {isFreebie ? <InstantFreebieTag text={I18n.t("instant_free_gift")} /> : null}
      {isGift ? (
        <View style={styles.gift}>
          <Image source={ThemeManager.icons.instantGiftBagIcon()} style={styles.giftIcon} />
          <Text style={styles.text}>{I18n.t("instant_gift_item")}</Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 14, marginTop: 8, padding: "$edgeSpacing", backgroundColor: "$whiteColor" },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  heading: { fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  info: { width: 18, height: 18 },
  text: { fontSize: 13, lineHeight: 18, color: "$instantGrayColor" },
  reason: { fontSize: 13, color: "$instantDarkRedColor" },
  price: { fontSize: 14, color: "$instantCTAColor" },
  gift: { flexDirection: "row", alignItems: "center", gap: 6 },
  giftIcon: { width: 16, height: 16 },
});

/*
 * Lists an order's products in an overlay, section by section, with the summary of costs beneath.
 * The page scrolls vertically, and each section has a row of pictures that scrolls sideways on its
 * own. Because the content brings its own `ScrollView`, `Overlay` is told so with `scrollsItself`.
 * Sections and summary arrive as props from the tracking page, so nothing is loaded here.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { InstantItemPicture } from "../../cart/InstantItemPicture";
import { InstantOrderSummary } from "../../cart/InstantOrderSummary";
import type { InstantOrderTrackingData } from "../InstantOrderTrackingData";

export interface InstantOrderItemSummaryScreenProps extends ScreenProps {
  /**
   * Section keys join title and index, so two sections called "Fruit" become "Fruit 0" and "Fruit
   * 1". An item without an `itemCode` gets its sku and place instead, which keeps a repeated sku
   * apart within its row. An item without a `qty` is read out as "x1".
   */
  itemSections?: InstantOrderTrackingData["itemSections"];
  /**
   * Handed on as it is, while the heading above it is drawn even when this is left out.
   */
  orderSummary?: InstantOrderTrackingData["orderSummary"];
}

/** What is in an order, and what it came to. */
export const InstantOrderItemSummaryScreen = (props: InstantOrderItemSummaryScreenProps) => (
  <Overlay scrollsItself navigator={props.navigator} accessibilityLabel={I18n.t("instant_order_summary")}>
    {() => (
      <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.content}>
        {present(props.itemSections).map(({ title, items }, index) => (
          <View key={`${title} ${index}`} style={styles.section}>
            {title ? <HtmlView value={title} stylesheet={{ p: styles.title }} style={styles.inset} /> : null}
            <ScrollView
              horizontal
              bounces={false}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.items}
            >
              {present(items).map((item, place) => (
                <View
                  key={item.itemCode || `${item.sku} ${place}`}
                  accessible
                  accessibilityLabel={`${item.title ?? ""} x${item.qty ?? 1}`}
                >
                  <InstantItemPicture {...item} size={80} isUpright />
                </View>
              ))}
            </ScrollView>
          </View>
        ))}
        <Text allowFontScaling accessibilityRole="header" style={[styles.title, styles.inset]}>
          {I18n.t("instant_order_summary")}
        </Text>
        <InstantOrderSummary orderSummary={props.orderSummary} style={styles.inset} />
      </ScrollView>
    )}
  </Overlay>
);

/**
 * `flexGrow: 0` with `maxHeight` lets a short order make a low sheet and stops a long one at nine
 * tenths of the screen, where it scrolls. `items` pads inside its scrolling content, so pictures
 * can slide to the screen's edge while titles and summary keep the margin of `inset`.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: "$screenHeight * 0.9" },
  content: {
    gap: 16,
    paddingTop: 24,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  section: { gap: 10 },
  title: { fontSize: 19, fontWeight: "bold", color: "$instantCTAColor" },
  inset: { marginHorizontal: 16 },
  items: { gap: 12, paddingHorizontal: 16 },
});

/*
 * Draws a coloured strip with one slide for each order, as wide as the screen. The title and the
 * arrow are drawn here, while the caller fills in the text beneath the title and decides what a
 * press does. `Slider` moves the slides and is told whether the screen is being looked at.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { Slider } from "../../kit/Slider";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface ActiveOrder {
  /**
   * Serves as the slide's key and as what `onPress` gets, so no two orders may share it.
   */
  orderNr: string;
  /**
   * Without it the line stays empty; the slide keeps its height of 58.
   */
  title?: string;
}

/**
 * Generic so that `renderText` gets the caller's own kind of order, with the fields that the strip
 * itself doesn't know.
 */
interface Props<Order extends ActiveOrder> {
  /**
   * An empty list still draws the strip, only without slides.
   */
  orders: readonly Order[];
  /** Beneath the title, in white. */
  renderText: (order: Order) => ReactNode;
  /** Shows how far it is. */
  onPress: (orderNr: string) => void;
  /** Somebody looks at it. */
  isActiveScreen: boolean;
  /**
   * Applied after the strip's own style, so it wins where both set the same thing.
   */
  style?: StyleProp<ViewStyle>;
}

/** At the foot of a shop's home: what is on its way, one order after another. */
export function ActiveOrders<Order extends ActiveOrder>(props: Props<Order>) {
  const { orders, renderText, onPress, isActiveScreen, style } = props;
  // A single order neither loops nor moves by itself; from two on, both are turned on.
  const hasSeveral = orders.length > 1;
  return (
    <View style={[styles.strip, style]}>
      <Slider
        views={orders.map((order) => (
          <Touchable
            key={order.orderNr}
            accessibilityLabel={undefined}
            onPress={() => onPress(order.orderNr)}
            style={styles.slide}
          >
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.title}>
                {order.title}
              </Text>
              {renderText(order)}
            </View>
            <Image source={ThemeManager.icons.arrowRightWhite()} style={styles.arrow} />
          </Touchable>
        ))}
        infinite={hasSeveral}
        autoScroll={hasSeveral}
        isViewable={isActiveScreen}
        pagerStyle={styles.pager}
        indicatorStyle={styles.bar}
        indicatorColor={ThemeManager.colors.whiteColor(0.7)}
        indicatorActiveColor={ThemeManager.colors.whiteColor()}
      />
    </View>
  );
}

/**
 * The pager is laid over the foot of the slides and adds no height to the strip. `flex: 1` on the
 * texts gives them the width that is left, which pushes the arrow to the end and cuts long titles
 * to it.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: "$accentColor" },
  slide: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    width: "$screenWidth",
    height: 58,
    paddingHorizontal: "$edgeSpacing",
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: "$increasedLargeFont", fontWeight: "bold", color: "$whiteColor" },
  arrow: { width: 18, height: 18 },
  pager: { position: "absolute", bottom: 0, paddingVertical: 4 },
  bar: { width: 12, height: 2, borderRadius: 1, marginHorizontal: 2 },
});

/*
 * Draws a strip at the foot of the home with one slide for each active order, and opens an order's
 * tracking page when its slide is pressed. The orders come from the parent, so the strip changes
 * when the parent hands over a new list. `ActiveOrders` owns the navigation and passes it down to
 * `Slide`, which adds its own order number.
 */
import { View } from "react-native";
import { Image } from "../../../src/kit/Image";
import { Slider } from "../../../src/kit/Slider";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { FoodOrderTrackingBackModes } from "../FoodConstants";
import type { FoodActiveOrderData } from "../tracking/FoodHomeOrderStatusData";

interface Props {
  /**
   * Each `orderNr` serves as a slide's key and so has to be unique. An empty list isn't treated
   * apart: whether the strip is drawn is up to the parent.
   */
  orders: readonly FoodActiveOrderData[];
  navigator: ScreenNavigator;
  isActiveScreen: boolean;
}

/** One order after another, each with its way to the page that follows it. */
export function ActiveOrders({ orders, navigator, isActiveScreen }: Props) {
  // A single order has nothing to scroll to, so looping and automatic scrolling start at two.
  const hasSeveral = orders.length > 1;
  // `orderNr` picks the meal to follow. The bottom tabs are hidden for the pushed page, and `POP`
  // goes along as the way back.
  const showOrderTrackingScreen = (orderNr: string) =>
    void navigator.push({
      screen: "zarn.FoodOrderTrackingScreen",
      passProps: { orderNr, backMode: FoodOrderTrackingBackModes.POP, allowPopGesture: true },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  return (
    <View style={styles.strip}>
      <Slider
        views={orders.map((order) => (
          <Slide key={order.orderNr} order={order} onPress={showOrderTrackingScreen} />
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
 * Title and description keep to one line each, because the slide's height is fixed.
 */
function Slide({ order, onPress }: { order: FoodActiveOrderData; onPress: (orderNr: string) => void }) {
  const { orderNr, title, description } = order;
  return (
    <Touchable accessibilityLabel={undefined} onPress={() => onPress(orderNr)} style={styles.slide}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.text}>
          {description}
        </Text>
      </View>
      <Image source={ThemeManager.icons.arrowRightWhite()} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The strip lies over the home's content instead of pushing it up. A slide is as wide as the
 * screen, so one order fills a page of the slider, and the page marks are placed over its lower
 * edge.
 */
const styles = StyleSheet.create({
  strip: { position: "absolute", start: 0, end: 0, bottom: 0, backgroundColor: "$accentColor" },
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
  text: { fontSize: 13, color: "$whiteColor" },
  arrow: { width: 18, height: 18 },
  pager: { position: "absolute", bottom: 0, paddingVertical: 4 },
  bar: { width: 10, height: 2, borderRadius: 1, marginHorizontal: 2 },
});

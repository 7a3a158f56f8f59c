/*
 * Fills a block of the home for a signed-in customer from a single request. The outer component
 * checks the sign-in, and the inner one asks for the products and chooses what to draw. Products
 * come first, with a link to the tab that has the rest; a banner takes their place when there are
 * none. While the answer is awaited a small loader stands there, and without an answer or a banner
 * picture the block vanishes.
 */
import { View } from "react-native";
import { useAPI } from "../../../../../src/api/useAPI";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Loader } from "../../../../../src/kit/Loader";
import { StaticImage } from "../../../../../src/kit/StaticImage";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { TabBarItemIndex } from "../../../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { CustomerState, ScreenState } from "../../../../../src/store/states";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { DailyItemsCarousel } from "../DailyItemsCarousel";
import { getMyProducts } from "../myItems";

interface Props {
  navigator: ScreenNavigator;
}

/** What the customer often buys, to order again; for who has bought nothing yet, what the shop has to say. */
export function DailyMyItems({ navigator }: Props) {
  const { status, id } = useAppSelector(({ customer }) => customer);
  if (status !== CustomerState.SIGNED_IN) return null;
  // The key ties the request and its answer to one customer. When another one signs in, the inner
  // component is mounted afresh and can't go on showing the former one's products.
  return <MyItems key={id} navigator={navigator} />;
}

function MyItems({ navigator }: Props) {
  const [answer, screenState] = useAPI(getMyProducts, undefined);
  // The banner's page is opened through this wrapper, while the carousel and the tab switch use
  // the plain navigator.
  const open = oneAtATime(navigator);
  if (screenState === ScreenState.LOADING) {
    return (
      <View style={styles.loader}>
        <Loader size={22} />
      </View>
    );
  }
  // A refused request ends here too: the home shows nothing in this place, not even an error.
  if (!answer) return null;

  const { products, banner } = answer;
  // Products win over the banner even when both have come.
  if (products.length > 0) {
    return (
      <View style={styles.block}>
        <View style={styles.header}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("daily_order_again")}
          </Text>
          <Button
            title={I18n.t("daily_see_all")}
            accessibilityRole="link"
            onPress={() => navigator.switchToTab(TabBarItemIndex.DAILY_MY_ITEMS)}
            textStyle={styles.link}
          />
        </View>
        <DailyItemsCarousel products={products} navigator={navigator} />
      </View>
    );
  }

  // A banner without a picture counts as no banner.
  const { image_url: url, link_url: unstructured } = banner;
  if (!url) return null;
  // The spacing is taken off once for both sides together: with a screen of 400 and a spacing of
  // 16 the picture is 384 wide, and centring leaves 8 on either side.
  const { screenWidth, edgeSpacing } = ThemeManager.metrics;
  const picture = <StaticImage url={url} width={screenWidth() - edgeSpacing()} />;
  // Without a link the same picture is drawn bare, so that a screen reader announces no link that
  // leads nowhere.
  return unstructured ? (
    <Touchable
      accessibilityLabel={I18n.t("banner_offer")}
      accessibilityRole="link"
      onPress={() => void open.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured } })}
      style={styles.banner}
    >
      {picture}
    </Touchable>
  ) : (
    <View style={styles.banner}>{picture}</View>
  );
}

const styles = StyleSheet.create({
  loader: { height: 50, alignItems: "center", justifyContent: "center" },
  block: { paddingBottom: "$safeAreaBottomSpacing + 8" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  title: { fontSize: 12, lineHeight: 17, fontWeight: "bold" },
  link: { fontSize: 14, color: "$greenColor", textDecorationLine: "underline" },
  banner: { alignItems: "center", paddingBottom: "$safeAreaBottomSpacing + 8" },
});

/*
 * Loads the catalogue and builds the store's front page from it: banners, the first brands, a
 * guide and links to questions and terms. `useAPI` supplies the data and the state, and
 * `FeedbackView` gets that state together with the function that draws the page. The cart limit
 * and the VAT message aren't shown here but travel on to the next screens. Signing in matters for
 * the link to past orders alone.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import config from "../../api/altConfig";
import { useAPI } from "../../api/useAPI";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { BrandTile } from "../BrandTile";
import { creamOptions } from "../creamOptions";
import type { GameCardBrand } from "../GameCardData";
import { loadCatalog } from "../loadCatalog";
import { Banners } from "./Banners";
import { Guide } from "./Guide";
import { styles } from "./styles";

/** The tile after the first brands, which leads to all of them. */
const VIEW_MORE_CODE = "VIEW_MORE_CODE";
/**
 * With the tile for all brands behind them they make 12, which is four full rows of three. Another
 * number needs the same check: 10 or 12 would leave the last row uneven.
 */
const FIRST_BRANDS = 11;

/** The front page of the store for game cards. */
export const GameCardsLandingScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // The gaps skip two members of the result that aren't needed here; `reload` serves the button of
  // the error view.
  const [catalog, screenState, , , reload] = useAPI(loadCatalog, undefined);
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  // One wrapper for as long as the screen is mounted, shared by the tiles, the links and the
  // banners.
  const [taps] = useState(() => oneAtATime(navigator));
  // The empty list ties this to mounting, so a later render, such as after signing in, isn't
  // tracked as another visit.
  useEffect(() => AnalyticsZAT.track("game_cards_home_screen"), []);

  const renderPage = () => {
    // Without a catalogue there is nothing to take apart in the next line.
    if (!catalog) return null;
    const { brands, banners, viewAllBrandsImageUrl, tncPdfUrl, maxBrandQuantity, vatMessage } = catalog;
    // Both brand screens know the limit as `maxCartItems`, so it is renamed in this one place.
    const passed = { maxCartItems: maxBrandQuantity, vatMessage };
    // Shaped like a brand, so that `BrandTile` can draw it and `open` can take it. Its code tells
    // it apart and is also its key in the grid, so no real brand may have the same one.
    const more: GameCardBrand = {
      brandCode: VIEW_MORE_CODE,
      imageUrl: viewAllBrandsImageUrl,
      name: I18n.t("gm_c_search_by_brand_screen_title"),
    };
    // The full list gets all of `brands`, not just the ones shown here, while a single brand is
    // handed over whole as `brandData`.
    const open = (brand: GameCardBrand) =>
      brand.brandCode === VIEW_MORE_CODE
        ? taps.push({ screen: "zarn.GameCardsAllCategoriesScreen", passProps: { brands, ...passed } })
        : taps.push({ screen: "zarn.GameCardsStoreScreen", passProps: { brandData: brand, ...passed } });
    const openQuestions = () => {
      // The language is part of the address: "ar" for a layout from right to left, "en-us" for any
      // other.
      const language = I18n.isRTL() ? "ar" : "en-us";
      const uri = `${config.helpCentreUrl}/hc/${language}/sections/10113068379543-FAQs`;
      void taps.showModal({ screen: "zarn.WebViewScreenWithCancel", passProps: { uri } });
    };
    // Hiding the tabs alone could leave their space empty; `drawBehind` lets the document use it.
    // The button for this is drawn just where there is an address.
    const openTerms = () =>
      void taps.push({
        screen: "zarn.PDFViewerScreen",
        passProps: { url: tncPdfUrl },
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    // `slice` copes with short lists: two brands give three tiles, and none leaves the tile for
    // all brands alone at index 0. `BrandTile` gets the index in the joined list, so that last
    // tile falls into the right column too.
    return (
      <ScrollView
        style={styles.screen}
        contentContainerStyle={[styles.content, SafeArea.isRequired() && styles.aboveBar]}
      >
        <Banners banners={banners} navigator={taps} />
        <View style={styles.header}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("gm_c_shop_brands")}
          </Text>
          {isSignedIn ? (
            <Touchable
              accessibilityLabel={undefined}
              onPress={() => void taps.push({ screen: "zarn.GameCardsPastOrdersScreen" })}
              style={styles.pastOrders}
            >
              <Text allowFontScaling style={styles.link}>
                {I18n.t("gm_c_past_orders_landing_button")}
              </Text>
              <Image source={ThemeManager.icons.arrowRightBlue()} style={styles.arrow} />
            </Touchable>
          ) : null}
        </View>
        <View style={styles.brands}>
          {[...brands.slice(0, FIRST_BRANDS), more].map((brand, index) => (
            <BrandTile key={brand.brandCode} brand={brand} index={index} onPress={() => void open(brand)} />
          ))}
        </View>
        <Text allowFontScaling accessibilityRole="header" style={[styles.title, styles.header]}>
          {I18n.t("gm_c_how_it_works")}
        </Text>
        <Guide />
        <View style={styles.footer}>
          <Button
            title={I18n.t("gm_c_faq")}
            onPress={openQuestions}
            style={styles.small}
            textStyle={styles.link}
          />
          {tncPdfUrl ? (
            <Button
              title={I18n.t("gm_c_tnc_title")}
              onPress={openTerms}
              style={styles.small}
              textStyle={styles.link}
            />
          ) : null}
        </View>
      </ScrollView>
    );
  };
  // The page is passed as a function, not as finished elements, so that it needn't be built while
  // there is no catalogue to show.
  return (
    <FeedbackView
      state={screenState}
      style={styles.screen}
      errorView={{ message: I18n.t("common_something_went_wrong"), buttonAction: () => void reload() }}
    >
      {renderPage}
    </FeedbackView>
  );
};

// A function, so that the title is translated when the options are asked for, not when the module
// loads.
GameCardsLandingScreen.options = () => creamOptions(I18n.t("gm_c_landing_screen_title"));

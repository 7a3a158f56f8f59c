/*
 * Draws a column of pictures from the store's settings, chosen by the place the caller names. A
 * banner with a link opens the dynamic loader screen with that link as its parameter; one without
 * a link can't be pressed.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StaticImage } from "../../kit/StaticImage";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";

const BANNER_TYPE = Object.freeze({ CART: "cart", ADDRESS: "address" });

export interface BannerViewProps {
  /**
   * Either "cart" or "address", taken from the values above. It is also the key under which the
   * settings hold the banners, so a new place needs both.
   */
  type: (typeof BANNER_TYPE)[keyof typeof BANNER_TYPE];
  navigator: ScreenNavigator;
}

/** The banners that the settings name for a place. */
export function BannerView({ type, navigator }: BannerViewProps) {
  const banners = present(useAppSelector(({ settings }) => settings.dynamicBanners[type]));
  // Leaves 10 of the screen's width free, 5 on either side as the column is centred.
  const width = ThemeManager.metrics.screenWidth() - 10;
  return (
    <View style={styles.column}>
      {banners.map(({ image, link_url: link }, index) => (
        <Touchable
          key={`${type}-${index}`}
          accessibilityLabel={I18n.t("promotion")}
          disabled={!link}
          onPress={() =>
            void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: link } })
          }
          style={image ? styles.banner : null}
        >
          {image ? <StaticImage url={image} width={width} /> : null}
        </Touchable>
      ))}
    </View>
  );
}

// The index passes on the component but not this constant, so callers reach the names through the
// component.
BannerView.BANNER_TYPE = BANNER_TYPE;

const styles = StyleSheet.create({
  column: { alignItems: "center", paddingBottom: 5 },
  banner: { paddingTop: 5 },
});

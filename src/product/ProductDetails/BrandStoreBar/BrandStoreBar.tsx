/*
 * Draws a pressable bar with a tick that plays once, the brand's name and, when the store has any,
 * its rotating invitations. A press is reported to analytics and then opens the store through
 * BrandUtil. The record of the store is optional throughout, so the bar can still be drawn without
 * it.
 */
import { memo } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { joinWords } from "../../../i18n/joinWords";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { BrandUtil } from "../../../stores/BrandUtil";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { ProductData } from "../../ProductDetailData";
import { StoreCTATextList } from "./StoreCTATextList";
import { styles } from "./styles";

/**
 * Compared by identity in memo: a product changed in place would not redraw the bar, so pass a new
 * object.
 */
interface Props {
  product: ProductData;
  navigator: ScreenNavigator;
  canonicalUrl: string;
}

/** The way from a product to its brand's own store. */
export const BrandStoreBar = memo(function BrandStoreBar({ product, navigator, canonicalUrl }: Props) {
  const { brand, official_brand_store: store } = product;
  const showStoreScreen = () => {
    // Without an address a press neither navigates nor sends an event.
    if (!store?.url) return;
    AnalyticsZAT.track("brandstore_click", { brand, curl: canonicalUrl, toURL: store.url });
    BrandUtil.goToBrandStore(navigator, store.url);
  };
  // Read while rendering, so the platform has to be provided before the bar is first drawn.
  const { VectorAnimation } = platform.views;
  // The label takes the first invitation and not the one on show, so it stays the same while the
  // texts take turns.
  return (
    <Touchable
      accessibilityLabel={joinWords([brand, store?.text_list?.[0]])}
      onPress={showStoreScreen}
      style={styles.bar}
    >
      <VectorAnimation
        autoPlay
        loop={false}
        speed={0.6}
        source={ThemeManager.icons.productDetailsTickAnimation()}
        style={styles.tick}
      />
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.brand}>
        {brand}
      </Text>
      {store?.text_list?.length ? (
        <>
          <View style={styles.separator} />
          <StoreCTATextList texts={store.text_list} />
        </>
      ) : null}
    </Touchable>
  );
});

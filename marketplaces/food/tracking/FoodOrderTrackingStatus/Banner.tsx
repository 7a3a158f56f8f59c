/*
 * Draws an offer's image across the page and opens its link on a press, reporting both the showing
 * and the press. Without a link the image stays but can't be pressed.
 */
import { useEffect } from "react";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { ModuleHelper } from "../../../../src/cms/ModuleHelper";
import { I18n } from "../../../../src/i18n/I18n";
import { StaticImage } from "../../../../src/kit/StaticImage";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  orderNr: string;
  banner: { imageUrl?: string; linkUrl?: string };
  navigator: ScreenNavigator;
}

export function Banner({ orderNr, banner, navigator }: Props) {
  const { imageUrl, linkUrl } = banner;
  // The dependencies are plain strings, so a new banner object in a later answer isn't reported
  // again unless the order or the link has changed.
  useEffect(
    () => AnalyticsZAT.track("pc_banner_impression", { oid: orderNr, link: linkUrl }),
    [orderNr, linkUrl],
  );
  const open = () => {
    ModuleHelper.handlePress({ item: {}, linkUrl, navigator, canonicalUrl: "" });
    AnalyticsZAT.track("pc_banner_click", { oid: orderNr, link: linkUrl });
  };
  // The image needs its width in numbers: a screen of 375 with an edge spacing of 16 leaves 343.
  const { screenWidth, edgeSpacing } = ThemeManager.metrics;
  return (
    <Touchable
      accessibilityLabel={I18n.t("food_offer")}
      disabled={!linkUrl}
      onPress={open}
      style={styles.banner}
    >
      <StaticImage key={imageUrl} url={imageUrl} width={screenWidth() - 2 * edgeSpacing()} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { marginHorizontal: "$edgeSpacing", overflow: "hidden", borderRadius: 14 },
});

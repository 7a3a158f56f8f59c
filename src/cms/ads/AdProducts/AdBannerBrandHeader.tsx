/*
 * Draws the head of a brand's ad: title, banner, sponsored badge and logo. After mounting it
 * reports the view, guarded by a first-time check tied to the header object. Presses on banner and
 * logo share one handler, which reports the click and then opens the page.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { Image } from "../../../kit/Image";
import { type AdLabel, Sponsored } from "../../../kit/Sponsored";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ThemeManager } from "../../../theme/ThemeManager";
import { isFirstTime } from "../../rowMemory";
import { type AdBrandBanner, type AdHeader, openAdPage } from "./records";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  header: AdHeader;
  banner: AdBrandBanner;
  /**
   * May be missing: the badge is then still drawn, and only a visibility of "hidden" removes it.
   */
  label?: AdLabel;
}

/** The brand's name, and its logo half over its banner. Both lead to its store. */
export function AdBannerBrandHeader({ navigator, header, banner, label }: Props) {
  useEffect(() => {
    // The URLs are tested first, so a header without them never reaches the first-time check.
    // Header and banner are reported together, in one call.
    if (header.viewUrls && isFirstTime(header, "view")) AnalyticsAds.trackView([header, banner]);
  }, [header, banner]);

  // The click URLs are those of the part that was pressed, but the destination is the header's
  // link in both cases, so a banner needs no link of its own.
  const open = ({ clickUrls }: AdHeader | AdBrandBanner) => {
    AnalyticsAds.trackClick(clickUrls);
    openAdPage(navigator, header.link);
  };
  const { colors, icons } = ThemeManager;
  return (
    <View>
      <Text numberOfLines={1} style={styles.brandTitle}>
        {header.title}
      </Text>
      <View>
        <Touchable accessibilityLabel={header.subtitle || header.title} onPress={() => open(banner)}>
          <Image source={banner.image} resizeMode="cover" style={styles.brandBanner} />
          <View style={styles.brandArrow}>
            <Image source={icons.arrowRightWhite()} style={styles.brandArrowIcon} />
          </View>
        </Touchable>
        {label?.visibility !== "hidden" && (
          <View style={styles.brandBadge}>
            <Sponsored label={{ ...label, textColor: colors.whiteColor() }} style={styles.inline} />
          </View>
        )}
        <Touchable
          accessibilityLabel={header.title}
          onPress={() => open(header)}
          style={[styles.logoFrame, styles.brandLogoFrame]}
        >
          <Image source={header.image} resizeMode="contain" style={styles.brandLogo} />
        </Touchable>
      </View>
    </View>
  );
}

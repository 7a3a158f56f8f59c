/*
 * Draws a sponsor's logo and texts as one pressable line and reports its view and its clicks to
 * two trackers. The module around it chooses the event names. A view is reported once for a header
 * object, a click at each press.
 */
import { memo, useEffect } from "react";
import { View } from "react-native";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { Image } from "../../../kit/Image";
import { type AdLabel, Sponsored } from "../../../kit/Sponsored";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { ThemeManager } from "../../../theme/ThemeManager";
import { isFirstTime } from "../../rowMemory";
import { type AdHeader, openAdPage } from "./records";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  header: AdHeader;
  label?: AdLabel;
  /** The hit id of the page that led here. */
  phid: string;
  viewEvent: string;
  clickEvent: string;
}

/** The brand behind sponsored products, with the way to its store. */
export const AdProductHeader = memo(function AdProductHeader(props: Props) {
  const { navigator, header, label, phid, viewEvent, clickEvent } = props;
  useEffect(() => {
    // An empty viewUrls list passes this check, a missing one stops both reports. It is tested
    // first, so a header without the list is not marked as viewed. The mark keeps a changed phid
    // or viewEvent, which runs the effect again, from counting a second view.
    if (!header.viewUrls || !isFirstTime(header, "view")) return;
    AnalyticsAds.trackView([header]);
    AnalyticsZAT.track(viewEvent, { phid });
  }, [header, viewEvent, phid]);

  const press = () => {
    // Both reports go out before the page opens, and also where the header has no link and
    // openAdPage does nothing.
    AnalyticsAds.trackClick(header.clickUrls);
    AnalyticsZAT.track(clickEvent, { phid });
    openAdPage(navigator, header.link);
  };
  return (
    <Touchable accessibilityLabel={undefined} onPress={press} style={styles.header}>
      <View style={styles.logoFrame}>
        <Image source={header.image} resizeMode="contain" style={styles.logo} />
      </View>
      <View style={styles.headerTexts}>
        <Text style={styles.headerTitle}>{`${header.title ?? ""} `}</Text>
        <View style={styles.row}>
          <Text style={[styles.headerTitle, styles.headerLink]}>{header.subtitle}</Text>
          <Image source={ThemeManager.icons.blueArrow()} style={styles.headerArrow} />
        </View>
      </View>
      <Sponsored label={label} style={styles.headerLabel} />
    </Touchable>
  );
});

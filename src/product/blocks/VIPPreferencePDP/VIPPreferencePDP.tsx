/*
 * Shows the offer's first VIP shipping preference as a pressable row, with a logo and an animated
 * arrow where the customer's loyalty data calls for them. The same loyalty data, read from the
 * store, supplies the link and goes into the analytics parameters. An impression is reported on
 * mounting and a click on each press. The hooks stand above the early return because React needs
 * the same hooks in every render.
 */
import { useEffect, useEffectEvent } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { ModuleHelper } from "../../../cms/ModuleHelper";
import { I18n } from "../../../i18n/I18n";
import { HtmlView } from "../../../kit/HtmlView";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { membershipParams } from "../../../membership/membershipParams";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { OfferData } from "../../ProductDetailData";

export interface VIPPreferencePDPProps {
  offer: OfferData;
  navigator: ScreenNavigator;
  /** The page's address, for reports. */
  curl: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Kept outside the component, so HtmlView gets the same object in every render.
 */
const withoutScaling = { allowFontScaling: false };

/** How members get the offer, and the way to the membership. */
export function VIPPreferencePDP({ offer, navigator, curl, style }: VIPPreferencePDPProps) {
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  // Any level of this path may be missing. The empty object then leaves all four undefined: the
  // row has no logo and no arrow, and a press passes on no link.
  const { zarnColorIcon, pdpLinkText, pdpLinkUrl, arrowAnimation } = loyalty?.banners?.misc ?? {};

  // Impression and click share this, so both carry the same page and promotion. The membership
  // parameters are spread last and would win over a field of the same name.
  const track = (event: string) =>
    AnalyticsZAT.track(event, {
      curl,
      page_name: "page_detail",
      promotions: [{ name: "pdp_delivery_estimate_zarnone" }],
      ...membershipParams(loyalty),
    });
  // An effect event reads the current curl and loyalty without being a dependency. The effect
  // below can therefore keep its empty list and run on mounting only, not again whenever the
  // loyalty data changes.
  const trackImpression = useEffectEvent(() => track("promotion_impression"));
  useEffect(() => trackImpression(), []);
  // The click is reported before the link is handled, so the report does not wait for the
  // navigation.
  const open = () => {
    track("promotion_click");
    ModuleHelper.handlePress({ item: {}, linkUrl: pdpLinkUrl, navigator, canonicalUrl: curl });
  };

  // Only the first entry is used. A missing list and an empty one both leave `preference`
  // undefined, and nothing is drawn.
  const [preference] = offer.shipping_preferences_vip ?? [];
  if (!preference) return null;
  const { VectorAnimation } = platform.views;
  // The "[icon]" marker in the link text is only a switch: its presence adds the word "with" and
  // the logo, while the link text itself is not shown.
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={[styles.row, style]}>
      <View style={styles.said}>
        <HtmlView value={preference.description} nodeComponentProps={withoutScaling} stylesheet={textStyle} />
        {pdpLinkText?.includes("[icon]") ? (
          <>
            <Text style={styles.with}>{I18n.t("with")}</Text>
            <Image source={zarnColorIcon} resizeMode="contain" style={styles.logo} />
          </>
        ) : null}
      </View>
      {arrowAnimation ? (
        <VectorAnimation source={{ uri: arrowAnimation }} autoPlay loop style={styles.arrow} />
      ) : null}
    </Touchable>
  );
}

const textStyle = StyleSheet.create({
  p: { fontSize: 13, color: "$charcoalGreyColor" },
  b: { fontWeight: "bold" },
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 44 },
  said: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 4 },
  with: { fontSize: 13 },
  logo: { width: 68, height: 20 },
  arrow: { width: 25, height: 25 },
});

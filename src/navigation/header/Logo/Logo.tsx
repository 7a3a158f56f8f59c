/*
 * Shows a store's name as text, or the marketplace's logo where there is no such name. A press on
 * the name raises a deep link event with the store's link and the tab, so the component needs no
 * navigator of its own.
 */
import { useContext } from "react";
import { I18nManager, Platform } from "react-native";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { EventEmitter } from "../../../links/EventEmitter";
import { Marketplace } from "../../../marketplace/Marketplace";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { type HeaderType, HeaderTypes } from "../../HeaderTypes";
import type { StoreInfo } from "../../storeInfo";

interface Props {
  storeInfo?: StoreInfo;
  screenHeader?: HeaderType;
  screenTabIndex?: number;
}

/** Android centres the title between buttons that it does not measure. */
function marginOf(screenHeader?: HeaderType) {
  if (Platform.OS !== "android") return undefined;
  // From right to left the header type no longer matters: both sides get the same margin.
  if (I18nManager.isRTL) return styles.betweenButtons;
  return screenHeader === HeaderTypes.CLOSE || screenHeader === HeaderTypes.DONE ? styles.atEdge : undefined;
}

/** The name of the store whose page this is, which leads to its main page, or else the marketplace's logo. */
export function Logo({ storeInfo, screenHeader, screenTabIndex }: Props) {
  const context = useContext(Marketplace.context);
  const { name, fontSize } = storeInfo?.settings ?? {};
  const margin = marginOf(screenHeader);
  // An empty name counts as none and gives the logo too.
  if (!name) {
    return (
      <Image
        source={ThemeManager.images.logo(context)}
        resizeMode="contain"
        accessibilityLabel={Marketplace.getMarketplaceName()}
        style={[styles.logo, margin]}
      />
    );
  }

  const storeLink = storeInfo?.storeUrl;
  // Compared with undefined because 0, the first tab, is valid. Without a link or a tab the name
  // is a mere heading.
  const canOpen = Boolean(storeLink) && screenTabIndex !== undefined;
  const openStore = () =>
    EventEmitter.handleDeepLink({
      link: "/store",
      payload: "inAppDeepLink",
      storeLink,
      tab: screenTabIndex,
    });
  // A `fontSize` of 0 or none keeps the 13 of the style sheet. The start padding is for CLOSE
  // without a margin, so it never adds to Android's.
  return (
    <Touchable
      accessibilityLabel={name}
      accessibilityRole={canOpen ? "button" : "header"}
      disabled={!canOpen}
      onPress={openStore}
      style={margin}
    >
      <Text
        numberOfLines={1}
        style={[
          styles.name,
          fontSize ? { fontSize } : undefined,
          !margin && screenHeader === HeaderTypes.CLOSE && styles.first,
        ]}
      >
        {name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  logo: { width: 86, height: 25 },
  name: { fontSize: 13, fontWeight: "bold", paddingVertical: 5 },
  /** Nothing stands before it. */
  first: { paddingStart: 12 },
  betweenButtons: { marginHorizontal: 63 },
  atEdge: { marginStart: "$edgeSpacing" },
});

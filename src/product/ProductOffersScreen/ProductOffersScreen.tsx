/*
 * Lists the offers for one product under a fixed header with their number and a product overview.
 * The caller passes in the offers and the currently selected one. Choosing an offer goes back
 * through onSelectOffer, after which the screen closes itself; it holds no selection of its own.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { VirtualList } from "../../kit/VirtualList";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ProductOffer } from "../blocks/ProductOffer";
import { ProductOverview, type ProductOverviewProps } from "../blocks/ProductOverview";
import type { OfferData } from "../ProductDetailData";

export interface ProductOffersScreenProps extends ScreenProps {
  /**
   * offer_code must be unique among these: it is the list key, and it also decides which entry is
   * marked as selected.
   */
  offers: readonly OfferData[];
  /** The one on the product's page. */
  selectedOffer?: OfferData;
  deliveryCityName?: string;
  productOverview: ProductOverviewProps;
  parentContext?: ParentContext;
  storeCode?: string;
  /**
   * Called before the screen is popped, so the caller still has this screen on top when it runs.
   */
  onSelectOffer: (offer: OfferData) => void;
}

/** All who sell a product, to compare them. */
export function ProductOffersScreen(props: ProductOffersScreenProps) {
  const { offers, selectedOffer, productOverview, navigator, onSelectOffer } = props;
  // An effect event reads the current props without becoming a dependency. With three offers at
  // mount it reports no_offer as 3.
  const trackPage = useEffectEvent(() => AnalyticsZAT.track("buybox_page", { no_offer: offers.length }));
  // The empty dependency list means one report per mount; offers that change later don't send
  // another.
  useEffect(() => trackPage(), []);

  // The choice is handed over first, so the page underneath already knows it when it comes back
  // into view. Nothing waits for pop to finish.
  const onViewOffer = (offer: OfferData) => {
    onSelectOffer(offer);
    void navigator.pop();
  };
  return (
    <ScreenView>
      <View style={styles.header}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("offers_available", { count: offers.length })}
        </Text>
        <ProductOverview {...productOverview} />
      </View>
      <VirtualList
        data={offers}
        keyExtractor={({ offer_code }) => offer_code}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.offers}
        renderItem={({ item }) => (
          <ProductOffer
            offer={item}
            isSelectedOffer={item.offer_code === selectedOffer?.offer_code}
            onViewOffer={onViewOffer}
            deliveryCityName={props.deliveryCityName}
            parentContext={props.parentContext}
            storeCode={props.storeCode}
            brand={productOverview.brand}
            navigator={navigator}
          />
        )}
      />
    </ScreenView>
  );
}

/**
 * The list is drawn after the header, so zIndex is needed to keep the header's shadow above the
 * offers scrolling beneath it.
 */
const styles = StyleSheet.create({
  header: {
    ...ThemeManager.styles.shadow2(),
    zIndex: 1,
    padding: "$edgeSpacing",
    gap: 12,
    backgroundColor: "$whiteColor",
  },
  title: { fontSize: 16, fontWeight: "bold" },
  offers: { paddingTop: 10, paddingBottom: "$safeAreaBottomSpacing" },
});

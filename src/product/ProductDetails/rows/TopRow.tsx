/*
 * Builds the head of the product page from top to bottom: favourite and share, the gallery with
 * its model button and locked deal, the title, earlier purchases, the deal tag and the price. All
 * of it is read from the page object, and the parts decide for themselves what to show when there
 * is no offer. Two different components are called ProductInfo, hence the names TitleInfo and
 * PriceInfo.
 */
import { memo } from "react";
import { View } from "react-native";
import { LockedDeal } from "../../blocks/LockedDeal";
import { FavouriteAndShare } from "../../FavouriteAndShare";
import { Gallery } from "../../Gallery";
import { ModelButton } from "../../ModelButton";
import { ProductInfo as PriceInfo } from "../../price/ProductInfo";
import { ProductInfo as TitleInfo } from "../../title/ProductInfo";
import type { ProductPage } from "../page";
import { BoughtBefore } from "./BoughtBefore";
import { DealTagAndNudges } from "./DealTagAndNudges";

/** What it is, and what it costs. */
export const TopRow = memo(function TopRow({
  page,
  onPressRating,
}: {
  /**
   * The row is memoised and compares this by identity, so a change has to arrive as a new page
   * object.
   */
  page: ProductPage;
  onPressRating?: () => void;
}) {
  const { product, offer, navigator, storeCode } = page;
  // The gallery is keyed by SKU: another product starts it afresh, while another offer of the same
  // product leaves it as it is.
  return (
    <View>
      <FavouriteAndShare
        offer={offer}
        navigator={navigator}
        parentContext={page.parentContext}
        storeCode={storeCode}
        productTitle={product.product_title}
        canonicalUrl={page.canonicalUrl}
      />
      <View>
        <Gallery key={product.sku} product={product} navigator={navigator} />
        <ModelButton model={product.aug_reality_ios_ae} canonicalUrl={page.canonicalUrl} />
        <LockedDeal
          dealStarts={offer?.deal_starts}
          gross={offer?.deal_stock_gross}
          net={offer?.deal_stock_net}
          price={offer?.price}
          salePrice={offer?.sale_price}
        />
      </View>
      <TitleInfo product={product} navigator={navigator} storeCode={storeCode} />
      <BoughtBefore sku={product.sku} />
      <DealTagAndNudges offer={offer} />
      <PriceInfo
        product={product}
        offer={offer}
        reviews={page.overallRating}
        navigator={navigator}
        storeCode={storeCode}
        flags={offer?.flags}
        isZuviraSelected={page.isZuviraSelected}
        parentContext={page.parentContext}
        recommendationToken={page.recommendationToken}
        onPressRating={onPressRating}
      />
    </View>
  );
});

/*
 * Lays out a loaded product as one scrolling list with a footer beneath it. productLinks turns the
 * props into the handlers that open things, and these are shared among the head, the cards, the
 * after-sales rows, the modules and the footer. Choosing a variant calls reloadProduct, and the
 * answer comes back through productDetails. Its new sku then changes the list's key, so the list
 * starts afresh.
 */
import { useState } from "react";
import { View } from "react-native";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantProductDetails } from "../../catalog/InstantProductDetails";
import { InstantFreebiesList } from "../InstantFreebiesList";
import { AfterSalesRow, CoBrandedCards } from "./AfterSales";
import type { InstantProductDetailsScreenProps } from "./InstantProductDetailsScreen";
import { InstantProductSpecifications } from "./InstantProductSpecifications";
import { InstantVariantsList } from "./InstantVariantsList";
import { ProductFooter } from "./ProductFooter";
import { ProductHead } from "./ProductHead";
import { productLinks } from "./productLinks";

export interface InstantProductDetailsV2Props extends InstantProductDetailsScreenProps {
  productDetails: InstantProductDetails;
  /** Shows another product in its place. */
  reloadProduct: (sku: string) => void;
  /**
   * Only asks the sheet to close; the sheet itself belongs to the screen that draws this page.
   */
  closeOverlay: () => void;
}

/** All about a product, and beneath it what puts it into the cart. */
export function InstantProductDetailsV2(props: InstantProductDetailsV2Props) {
  const { navigator, productDetails: product, closeOverlay, analytics } = props;
  const { sku, returns, warranty } = product;
  // The two belong together: the handler goes to the list, which reports what is in view, and
  // referenceOf ties each module to its row.
  const { handler, referenceOf } = useVisibility();
  // Made from the current props at each render, so the handlers follow the product when another
  // size takes its place. Only onward is held on to, below.
  const links = productLinks(props);
  // The first one stays: another one at each drawing would have all rows drawn again.
  const [onward] = useState(links.onward);
  // Freebies, cards and modules may each be missing from the answer. After present their length
  // can be asked without a check.
  const freebies = present(product.freebies);
  const cards = present(product.coBrandedCards);
  const modules = present(product.modules);
  // For the sku "L" this is "/pdp/L". The modules get it directly and again in their parent
  // context.
  const canonicalUrl = `/pdp/${sku}`;
  // The same condition that AfterSalesRow uses: a row without text draws nothing, so a link alone
  // must not bring up the separator.
  const hasAfterSales = Boolean(returns?.text || warranty?.text);

  // The list takes the height that is left and scrolls, while the footer stands outside it and so
  // stays in view.
  return (
    <>
      <CompoundFlatList
        // Another product begins at its top.
        key={sku}
        offsetHeader="none"
        style={styles.list}
        viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
        compoundData={[
          section({ renderItem: () => <ProductHead {...props} links={links} /> }),
          section({
            // Pressing a freebie closes the sheet, while pressing a variant keeps it and swaps the
            // product. Cards and after-sales rows use different handlers, openLink for links
            // inside a text and openText for a row's own link.
            renderItem: () => (
              <>
                {freebies.length > 0 ? (
                  <View style={styles.freebies}>
                    <InstantFreebiesList
                      navigator={navigator}
                      freebies={freebies}
                      trackingParams={{ lc: "PDP", sku }}
                      onPress={closeOverlay}
                      isActiveScreen
                    />
                  </View>
                ) : null}
                <InstantVariantsList variants={product.variants} onVariantPress={props.reloadProduct} />
                {cards.length > 0 || hasAfterSales ? <View style={styles.separator} /> : null}
                <CoBrandedCards cards={cards} onLinkPress={links.openLink} />
                <AfterSalesRow row={returns} onPress={links.openText} />
                <AfterSalesRow row={warranty} onPress={links.openText} />
                {modules.length > 0 ? <View style={styles.separator} /> : null}
              </>
            ),
          }),
          section<CmsModuleItem>({
            data: modules,
            // Modules get onward, not the sheet's own navigator, so that what they open isn't
            // hidden by this sheet. The reference is keyed by row while the module is told index,
            // so the two can't be exchanged.
            renderItem: (item, row, index) => (
              <Module
                ref={referenceOf(String(row))}
                index={index}
                item={item}
                navigator={onward}
                canonicalUrl={canonicalUrl}
                parentContext={{ canonicalUrl, plx: "page_detail", pageName: "page_detail" }}
                isActiveScreen
                analytics={analytics}
              />
            ),
          }),
          section({ renderItem: () => <InstantProductSpecifications product={product} /> }),
        ]}
      />
      <ProductFooter {...props} openChoice={links.openChoice} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: "$whiteColor" },
  freebies: { paddingBottom: 16 },
  separator: { height: 8, backgroundColor: "$instantScreensBGColor" },
});

/*
 * Shows one grocery in a sheet and puts it into the cart. `useProductDetails` loads the product,
 * `FeedbackView` follows the state of that load, and `Product` is drawn once there is data.
 * `Product` holds the chosen size; the offer that follows from it feeds the gallery, the price and
 * the footer. The footer limits the quantity by what the cart already holds, and a successful
 * addition closes the sheet through the overlay's handle.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import {
  GroceryAnalytics,
  GroceryCartAddOrRemoveTrackingSource,
} from "../../../../src/analytics/GroceryAnalytics";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Price, PriceDiscounted } from "../../../../src/kit/Price";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { currentPrice } from "../../../../src/utils/currentPrice";
import { toAmount } from "../../../../src/utils/toAmount";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryOffer, GroceryProductDetailData, GroceryVariant } from "../GroceryProductDetailData";
import { firstVariantOf, heldOf } from "../offers";
import { type OpenedProduct, useProductDetails } from "../useProductDetails";
import { GroceryGallery } from "./GroceryGallery";
import { ProductFacts } from "./ProductFacts";
import { SizeVariants } from "./SizeVariants";
import { styles } from "./styles";

export interface GroceryProductDetailsProps extends ScreenProps, OpenedProduct {
  /** Of the screen beneath, where what is opened from here goes on. */
  parentNavigator?: ScreenNavigator;
}

/** A grocery over the list that it stands in: pictures, sizes, what is in it, and into the cart. */
export function GroceryProductDetails(props: GroceryProductDetailsProps) {
  const { navigator, name } = props;
  // `data` is empty until the load succeeds. Until then the sheet takes its waiting height, and
  // the name given by the opener serves as its label.
  const { data, screenState, message, load } = useProductDetails(props);
  const overlay = useRef<OverlayHandle>(null);
  // Handed down to the footer and to the membership sheet, so that both can take this sheet away
  // without knowing the overlay.
  const close = () => overlay.current?.close();
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={data?.name || data?.title || name}
      animationArbitraryHeight={600}
      childrenContainerStyle={[styles.sheet, !data && styles.waiting]}
    >
      {() => (
        <FeedbackView
          state={screenState}
          errorView={{ message, buttonAction: () => void load() }}
          offsetHeader="none"
        >
          {() => (data ? <Product {...props} item={data} close={close} /> : null)}
        </FeedbackView>
      )}
    </Overlay>
  );
}

interface ProductProps extends GroceryProductDetailsProps {
  item: GroceryProductDetailData;
  close: () => void;
}

function Product({ item, close, ...props }: ProductProps) {
  const { navigator, parentNavigator } = props;
  // The initialiser runs only when `Product` mounts, so a later `item` does not undo the size that
  // the user picked.
  const [selectedVariant, setSelectedVariant] = useState<GroceryVariant | undefined>(() =>
    firstVariantOf(item),
  );
  // A product carries the same offer fields as a size, so one without sizes stands as its own
  // offer. Price, deal, limit and cart line must be read from here to follow the choice.
  const offer = selectedVariant ?? item;
  const { price, deal } = offer;
  const brand = item.brand ?? props.brand;

  // Both prices are the product's own, not those of the chosen size. That holds together because
  // the row that calls this is drawn only while the offer has the product's own `psku_code`. A
  // null member price becomes undefined, as the promotion's prop does not take null.
  const showMembership = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.GroceryZarnOneItemPromotionScreen",
      passProps: {
        parentNavigator,
        onOpeningNewScreen: close,
        zarnOnePrice: item.zarnone_price ?? undefined,
        regularPrice: toAmount(currentPrice(item.price, item.deal?.deal_price)),
      },
    });

  // The footer stands outside the scroll view, so the button stays in reach however long the facts
  // are. The member price disappears when another size is chosen, since it is known for the
  // product's own code only.
  return (
    <>
      <ScrollView withContentTopOffset={false} style={styles.body}>
        <GroceryGallery item={item} deal={deal} />
        <View style={styles.block}>
          {brand ? <Text style={styles.brand}>{brand}</Text> : null}
          <Text accessibilityRole="header" allowFontScaling style={styles.name}>
            {item.name || item.title || props.name}
          </Text>
          <PriceDiscounted price={price} salePrice={deal?.deal_price} style={styles.price} />
          {item.zarnone_price && offer.psku_code === item.psku_code ? (
            <Touchable accessibilityLabel={undefined} onPress={showMembership} style={styles.membership}>
              <Price
                price={item.zarnone_price}
                localizationId="grocery_zarnone_price"
                style={styles.memberPrice}
              />
              <Image source={ThemeManager.icons.infoSimple()} style={styles.info} />
            </Touchable>
          ) : null}
        </View>
        <SizeVariants item={item} selected={selectedVariant} onSelect={setSelectedVariant} />
        <ProductFacts item={item} />
      </ScrollView>
      <Footer {...props} item={item} offer={offer} close={close} />
    </>
  );
}

const { PDP, VARIANT_SELECTOR_PDP } = GroceryCartAddOrRemoveTrackingSource;

function Footer({ item, offer, parentContext, close }: ProductProps & { offer: GroceryOffer }) {
  const dispatch = useAppDispatch();
  // No limit means infinity, while a limit of 0 is kept as 0 and later reads as sold out.
  const most = toAmount(offer.max_qty) ?? Number.POSITIVE_INFINITY;
  // What is in the cart counts against the limit: with a limit of 5 and 3 held, there is room for
  // 2.
  const room = most - useAppSelector(heldOf(offer));
  const [chosen, setQuantity] = useState(1);
  // Worked out on each render instead of being stored, because the room changes with the cart and
  // with the size. With 4 chosen and room for 2 it gives 2, and 4 again once there is room. With
  // no room it stays at 1, and the controls are disabled.
  const quantity = Math.max(1, Math.min(chosen, room));
  const [isLoading, setLoading] = useState(false);
  // The loading state reaches the button only with the next render; the ref changes at once, so a
  // second tap in between adds nothing.
  const isAdding = useRef(false);

  const add = () => {
    if (isAdding.current) return;
    isAdding.current = true;
    setLoading(true);
    const line = { pskuCode: offer.psku_code, expiryLevel: offer.expiry_level, qty: quantity };
    dispatch(
      GroceryCartActions.addToCart(line, (isDone, cart) => {
        // Both locks are released before the outcome is looked at, so after a failure the sheet
        // stays open and the button can be pressed again.
        isAdding.current = false;
        setLoading(false);
        if (!isDone) return;
        // Reached only on success. The cart code comes from the cart handed over, or else from the
        // store as it is at this moment, not as it was at the tap. The source depends on whether
        // the product has sizes at all, not on which one was picked.
        GroceryAnalytics.trackItemCartActivity({
          isAddition: true,
          qty: quantity,
          sku: item.sku,
          psku: item.psku_code,
          price: item.price,
          dealPrice: item.deal?.deal_price,
          hid: parentContext?.previousHitId,
          widgetId: parentContext?.widgetCode,
          cartCode: cart?.cartCode ?? appStore.getState()?.groceryCart.cartData.cartCode,
          source: item.variants?.length ? VARIANT_SELECTOR_PDP : PDP,
        });
        close();
      }),
    );
  };
  // The footer claims touches that its children leave alone, so they go no further up. Without
  // room the title tells two cases apart: a limit of 5 with 5 held reads as all in the cart, a
  // limit of 0 as sold out.
  return (
    <View style={styles.footer} onStartShouldSetResponder={() => true}>
      <QuantitySelectorTicker
        quantity={quantity}
        quantityMax={room}
        onSelectQuantity={setQuantity}
        disabled={isLoading || room <= 0}
        size={40}
      />
      <PrimaryButton
        title={I18n.t(room > 0 ? "add_to_cart" : most ? "grocery_all_in_cart" : "product_sold_out")}
        onPress={add}
        disabled={room <= 0}
        isLoading={isLoading}
        style={styles.add}
      />
    </View>
  );
}

import { useEffect, useRef } from "react";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useVisibility } from "../../cms/useVisibility";
import { type CompoundFlatListHandle, type CompoundFlatListProps, section } from "../../kit/CompoundFlatList";
import { EventEmitter } from "../../links/EventEmitter";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { useSame } from "../../utils/useSame";
import { useSameEntries } from "../../utils/useSameEntries";
import type { CartBodyProps } from "./CartBody";
import { CartHeader } from "./CartHeader";
import { lineSection, savedSections, single } from "./lineSections";
import { styles } from "./styles";

/** The list that the cart is shown in, empty or not: its lines, and the modules that the server puts between them. */
export function useCartList(props: CartBodyProps) {
  const { navigator, isActiveScreen } = props;
  const list = useRef<CompoundFlatListHandle>(null);
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      if (navigator.screenIsCurrentlyVisible()) {
        list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true });
      }
    });
    return () => subscription.remove();
  }, [navigator]);

  const { handler, referenceOf } = useVisibility();
  const cart = useAppSelector((state) => state.cart);
  const customerStatus = useAppSelector(({ customer }) => customer.status);
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);
  const items = useSameEntries(present(cart.items));
  const savedItems = useSameEntries(present(cart.savedCartItems));
  const cartData = useSame({ items, currencyCode });
  // What a module has fetched hangs on its record, and every answer of the cart brings new ones.
  const rows = useSameEntries(
    Object.values(StaticPageUtil.cmsPosition).flatMap((position) =>
      StaticPageUtil.getFilteredCmsData(cart.cms, position).map((module) => ({ position, module })),
    ),
  );
  const line = { navigator, customerStatus };

  return {
    items,
    referenceOf,
    listProps: {
      ref: list,
      offsetHeader: "statusbar",
      isKeyboardAware: true,
      keyboardShouldPersistTaps: "handled",
      // Lines keep what is under way about them.
      disableVirtualization: true,
      viewabilityConfigCallbackPairs: handler.viewabilityConfigCallbackPairs,
      contentContainerStyle: styles.content,
    } satisfies Partial<CompoundFlatListProps>,
    header: single("header", () => <CartHeader {...props} />),
    lines: lineSection({ ...line, items, isSavedCart: false }),
    savedLines: savedSections({ ...line, items: savedItems }),
    modules: (wanted: string) =>
      section<{ module: CmsModuleItem }>({
        data: rows.filter(({ position }) => position === wanted),
        keyExtractor: ({ module }) => `${wanted} ${rows.findIndex((row) => row.module === module)}`,
        renderItem: ({ module }, index, indexInSection) => (
          <Module
            ref={referenceOf(index)}
            item={module}
            index={indexInSection}
            navigator={navigator}
            canonicalUrl={cart.count ? "/cart" : "/cart-empty"}
            isActiveScreen={isActiveScreen}
            isCart
            cartData={cartData}
          />
        ),
      }),
  };
}

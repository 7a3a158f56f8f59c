import { useEffect, useRef } from "react";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useVisibility } from "../../cms/useVisibility";
import { type CompoundFlatListHandle, section } from "../../kit/CompoundFlatList";
import { EventEmitter } from "../../links/EventEmitter";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { useSame } from "../../utils/useSame";
import { useSameEntries } from "../../utils/useSameEntries";
import type { CartBodyProps } from "./CartBody";

/** The list that the cart is shown in, and the modules that the server puts between its parts. */
export function useCartList({
  navigator,
  isActiveScreen,
}: Pick<CartBodyProps, "navigator" | "isActiveScreen">) {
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
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);
  const items = useSameEntries(present(cart.items));
  const cartData = useSame({ items, currencyCode });
  // What a module has fetched hangs on its record, and every answer of the cart brings new ones.
  const rows = useSameEntries(
    Object.values(StaticPageUtil.cmsPosition).flatMap((position) =>
      StaticPageUtil.getFilteredCmsData(cart.cms, position).map((module) => ({ position, module })),
    ),
  );
  const modulesAt = (wanted: string) => rows.filter(({ position }) => position === wanted);

  return {
    list,
    referenceOf,
    viewabilityConfigCallbackPairs: handler.viewabilityConfigCallbackPairs,
    items,
    modulesAt,
    modules: (position: string) =>
      section<{ module: CmsModuleItem }>({
        data: modulesAt(position),
        keyExtractor: ({ module }) => `${position} ${rows.findIndex((row) => row.module === module)}`,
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

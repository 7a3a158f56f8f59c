import { useEffect, useState } from "react";
import type { Animated } from "react-native";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { type FloatingCatalogPage, InstantFloatingCatalogButton } from "../InstantFloatingCatalogButton";

interface Props {
  navigator: ScreenNavigator;
  page: FloatingCatalogPage | undefined;
  /** How far the listing is scrolled. */
  offset: Animated.Value;
}

/** What the server offers over a listing, out of the way while that is read. */
export function ListingFloatingButton({ navigator, page, offset }: Props) {
  const [isScrolled, setScrolled] = useState(false);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => setScrolled(value > 40));
    return () => offset.removeListener(listener);
  }, [offset]);
  if (!page?.url) return null;
  return <InstantFloatingCatalogButton {...page} navigator={navigator} collapsed={isScrolled} />;
}

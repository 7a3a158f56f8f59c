import { useRef, useState } from "react";
import type { OverlayHandle } from "../../kit/Overlay";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useIsHere } from "../../utils/useIsHere";
import type { CatalogSearchQuery } from "../CatalogPageData";
import type { FilterDetailProps } from "./FilterDetailProps";

interface Inputs extends Pick<FilterDetailProps, "onApplyFilter" | "isOverlay"> {
  navigator: ScreenNavigator;
}

/** Hands a search back and closes the screen once it is applied. Whoever opened the screen tells of a failure. */
export function useApplyFilter({ navigator, onApplyFilter, isOverlay }: Inputs) {
  const overlay = useRef<OverlayHandle>(null);
  const [isLoading, setLoading] = useState(false);
  const isHere = useIsHere();

  const apply = async (search: CatalogSearchQuery) => {
    setLoading(true);
    try {
      await onApplyFilter(search);
      // The customer may have gone back meanwhile.
      if (!isHere()) return;
      if (isOverlay) overlay.current?.close();
      else await navigator.pop();
    } catch {
      // The choice stays, to be changed or applied again.
    } finally {
      setLoading(false);
    }
  };
  return { apply, isLoading, overlay };
}

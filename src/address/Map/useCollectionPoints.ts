/*
 * Loads the collection points around a place and tracks which one is chosen. A search asks for the
 * points and the saved addresses side by side, orders them, drops a choice that is no longer
 * listed and then publishes the list. A newer search makes older ones harmless, whether they
 * succeed or fail. The caller starts the searches and reports the visible bounds; mounting alone
 * loads nothing.
 */
import { useRef, useState } from "react";
import { appStore } from "../../store/appStore";
import { CustomerState, ScreenState } from "../../store/states";
import { useNewest } from "../../utils/useNewest";
import type { AddressData } from "../AddressData";
import { AddressService } from "../AddressService";
import { getFormattedAddresses } from "../getFormattedAddresses";
import {
  type Boundaries,
  getCustomerCollectionPointsMap,
  getOrderedCollectionPoints,
  getPointsQuery,
  isCollectionPointInView,
  type NearbyPoint,
  type SavedPoints,
  type SearchedPlace,
} from "./nearbyPoints";

export interface CollectionPointOptions {
  /** The map is there to choose a collection point. */
  isCollectionPointSelection?: boolean;
  /** The code of one that was chosen before. */
  selectedCollectionPoint?: string | null;
  disableCollectionPoints?: boolean;
  /** The kinds to leave out, joined by commas. */
  collectionPointFilter?: string;
}

/** Guests have saved nothing. */
async function getAddresses(): Promise<readonly AddressData[]> {
  if (appStore.getState()?.customer.status !== CustomerState.SIGNED_IN) return [];
  return getFormattedAddresses(await AddressService.getAddresses());
}

/** The lockers and pick-up points around the pin, and the one that the customer chose. */
export function useCollectionPoints(options: CollectionPointOptions) {
  const [points, setPoints] = useState<readonly NearbyPoint[]>([]);
  const [selectedCode, select] = useState(options.selectedCollectionPoint || undefined);
  const [state, setState] = useState<ScreenState>(ScreenState.LOADING);
  const [boundaries, setBoundaries] = useState<Boundaries>();
  // Kept between searches so that the addresses are fetched again only until a search has
  // succeeded.
  const saved = useRef<SavedPoints>(undefined);
  const begin = useNewest();

  const search = async (place: SearchedPlace | undefined) => {
    const isNewest = begin();
    setState(ScreenState.LOADING);
    try {
      const [{ data }, customerPoints] = await Promise.all([
        AddressService.getCollectionPoints(getPointsQuery(place, options)),
        saved.current ?? getAddresses().then(getCustomerCollectionPointsMap),
      ]);
      if (!isNewest()) return;
      // Thrown errors end in the catch below, like a failed request. An empty list is an error
      // only without a place; around a known place it is a success with no points.
      if (!data.allCollectionPoints) throw new Error("No list of collection points");
      const ordered = getOrderedCollectionPoints(data, customerPoints);
      if (ordered.length === 0 && !place) throw new Error("No collection points without a position");
      saved.current = customerPoints;
      // One that is gone can't be confirmed. That of before stays, wherever the pin is.
      const isThere = (code?: string) =>
        code === options.selectedCollectionPoint || ordered.some((one) => one.collectionPointCode === code);
      // The function form judges the code that is chosen now, which may have changed while the
      // request ran.
      select((code) => (isThere(code) ? code : undefined));
      setPoints(ordered);
      setState(ScreenState.SUCCESS);
    } catch {
      if (isNewest()) setState(ScreenState.ERROR);
    }
  };

  // selectedCode can be set while selected is undefined: an earlier choice is kept even when the
  // list doesn't contain it.
  return {
    points,
    state,
    search,
    setBoundaries,
    hasPointsInView: !!boundaries && points.some((point) => isCollectionPointInView(point, boundaries)),
    selectedCode,
    selected: points.find(({ collectionPointCode }) => collectionPointCode === selectedCode),
    // Starts no search itself, so the state stays LOADING until the caller gets one going. In
    // useMap that follows from setLocation.
    choose(code: string) {
      select(code);
      setState(ScreenState.LOADING);
    },
    clear: () => select(undefined),
  };
}

export type CollectionPoints = ReturnType<typeof useCollectionPoints>;

import { View } from "react-native";
import type { CatalogFacet, CatalogSearchQuery } from "../../CatalogPageData";
import { deliveryOptions, IS_FBZ } from "../deliveryOptions";
import { FastDeliveryButton } from "../FastDeliveryButton";
import { FilterExpress } from "../FilterExpress";
import { styles } from "./styles";

export interface DeliveryControlProps {
  search: CatalogSearchQuery;
  facets: readonly CatalogFacet[];
  /** A change of the delivery is being loaded. */
  isLoading?: boolean;
  onSearchChange: (search: CatalogSearchQuery) => void;
  /** Given how far down the screen the button stands. */
  onFastDeliveryPress: (top: number) => void;
}

/** Several ways of delivery open a choice, a single one is switched on and off. */
export const deliveryControl = (facets: readonly CatalogFacet[]) => {
  const count = deliveryOptions(facets).length;
  if (count > 1) return "choice";
  if (count === 1) return "express";
  return facets.some(({ code }) => code === IS_FBZ) ? "legacy" : undefined;
};

export function DeliveryControl(props: DeliveryControlProps) {
  const { search, facets, isLoading, onSearchChange, onFastDeliveryPress } = props;
  const kind = deliveryControl(facets);
  if (!kind) return null;
  return (
    <View style={styles.delivery}>
      {kind === "choice" ? (
        <FastDeliveryButton
          search={search}
          facets={facets}
          isLoading={isLoading}
          onPress={onFastDeliveryPress}
        />
      ) : (
        <FilterExpress
          search={search}
          useLegacyFilter={kind === "legacy"}
          isLoading={isLoading}
          onPress={onSearchChange}
        />
      )}
    </View>
  );
}

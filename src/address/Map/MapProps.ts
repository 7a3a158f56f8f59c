import type { ReactNode, Ref } from "react";
import type { MapPoint } from "../../../platform";
import type { HeaderOffset } from "../../kit/UIManager";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AddressData } from "../AddressData";
import type { ServerPosition } from "../AddressService";
import type { CollectionPointOptions } from "./useCollectionPoints";

export interface MapHandle {
  selectCurrentLocation(options?: { forceLocationRequest?: boolean }): Promise<void>;
  confirmHandler(): void;
}

/** Positions are in the server's scale, except where `MapPoint` says degrees. */
export interface MapProps extends CollectionPointOptions {
  ref?: Ref<MapHandle>;
  navigator: ScreenNavigator;
  offsetHeader?: HeaderOffset;
  /** Where to start; without it the device is asked. */
  location?: { latitude?: number; longitude?: number };
  /** Only to look around: starts further away, and confirms nothing. */
  isStaticMap?: boolean;
  trackingParams?: Record<string, string | undefined>;
  onDeviceLocation?: (position: ServerPosition) => void;
  onChangeLatLng?: (position: MapPoint) => void;
  onConfirmLatLng?: (position: ServerPosition) => void;
  /** Gets the customer's own address for the point, where there is one, and the address book. */
  onConfirmCollectionPoint?: (address: AddressData, addresses: readonly AddressData[]) => void;
  /** The collection point that was chosen before is still the one. */
  onKeepCollectionPoint?: () => void;
  /** What was confirmed is being stored. */
  isConfirming?: boolean;
  /** Drawn over the lower part of the map. */
  noteComponent?: () => ReactNode;
}

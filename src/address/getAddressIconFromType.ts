/*
 * Picks the icon for an address type: collection points and gifts have their own, any other type
 * or none gets the map.
 */
import { FormUtils } from "../kit/FormUtils";
import type { ImageSource } from "../kit/Image";
import { ThemeManager } from "../theme/ThemeManager";

export function getAddressIconFromType(type?: string): ImageSource {
  const { collectionPointAddress, giftAddress, mapSet } = ThemeManager.icons;
  if (type === FormUtils.TYPE_COLLECTION) return collectionPointAddress();
  return type === FormUtils.TYPE_GIFT ? giftAddress() : mapSet();
}

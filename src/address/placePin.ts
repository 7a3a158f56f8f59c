import type { SelectedPin } from "./AddressData";
import { AddressService, type ServerPosition } from "./AddressService";

/** Tells the server where the customer shops, and gives the pin with the names of the place. */
export async function placePin(position: ServerPosition): Promise<SelectedPin> {
  const { data } = await AddressService.getAreaFromLocation(position);
  await AddressService.postAreaForLocation(position);
  return { ...position, ...data };
}

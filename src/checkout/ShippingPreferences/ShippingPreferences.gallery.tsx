/*
 * Gallery states for the checkout's delivery choices: the preferences to pick from, the shipping
 * methods and the flags of a placed order. The data is fixed and the handlers do nothing, so a tap
 * leaves the selection where it is.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import type { ShippingPreferenceGroups } from "../CheckoutData";
import { ShippingMethod } from "../ShippingMethod";
import { ShippingPreferencesFlags } from "../ShippingPreferencesFlags";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import { ShippingPreferences } from "./ShippingPreferences";

/**
 * Covers the three statuses among the shipping entries, and entries with and without a price or
 * description, since a row without a description has no info button. The vip entry appears only
 * while the store's settings enable the pass.
 */
const groups: ShippingPreferenceGroups = {
  vip: [{ code: "vip", name: "Free with", description: "For members", status: "available" }],
  shipping: [
    { code: "SAME_DAY_DELIVERY", name: "Today", price: 15, status: "available", description: "By 10 pm" },
    { code: "NEXT_DAY_DELIVERY", name: "Tomorrow", status: "active" },
    { code: "SHIPMENT_CONSOLIDATION", name: "In one parcel", status: "disabled" },
  ],
  delivery: [{ code: "DD", name: "Leave it at the door", status: "active", description: "We ring the bell" }],
};
/**
 * Stands in for onChange wherever a story has to pass one.
 */
const nothing = () => undefined;

export default {
  title: "ShippingPreferences",
  isWide: true,
  states: [
    {
      name: "To choose from",
      render: () => (
        <ShippingPreferences preferences={groups} onChange={nothing} navigator={galleryNavigator()} />
      ),
    },
    {
      name: "ShippingMethod",
      // "standard" is the chosen code, so the first row is drawn selected and the second one
      // isn't.
      render: () => (
        <ShippingMethod
          validShippingMethods={[
            { code: "standard", name: "Standard", description: "Two to four days", priceDifference: 0 },
            { code: "NEXT_DAY_DELIVERY", name: "Express", description: "Tomorrow", priceDifference: 12 },
          ]}
          shippingMethod="standard"
          onChange={nothing}
        />
      ),
    },
    {
      name: "ShippingPreferencesFlags, of an order",
      // Flattens just the delivery group, which leaves the one DD entry. It is active, so it
      // passes the component's filter in either marketplace.
      render: () => (
        <ShippingPreferencesFlags
          preferences={ShippingPreferencesUtil.flattenPreferences({ delivery: groups.delivery ?? [] })}
          showShadow
        />
      ),
    },
  ],
} satisfies Story;

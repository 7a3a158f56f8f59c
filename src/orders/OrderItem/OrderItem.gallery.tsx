/*
 * Shows the order row in four typical states for the gallery. Each state starts from the same
 * phone and changes just the fields that it is about.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import type { OrderItemData } from "../OrderItemData";
import { OrderItem } from "./OrderItem";

/**
 * Its two prices give a discounted price, 1299 before and 844 now, and its quantity of 2 makes the
 * quantity line appear.
 */
const phone: OrderItemData = {
  offerCode: "oz00001v",
  skuConfig: "Z00001V",
  brand: "Velqor",
  title: "5G Smartphone, 6.1-inch Display, 128 GB, Green",
  imageKey: "Z00001V_1",
  quantity: 2,
  unitPrice: 844,
  originalPrice: 1299,
  flags: ["fbz"],
  estimatedDelivery: "Get it <b>tomorrow</b>",
  isReturnable: true,
};

/**
 * The fields of item replace those of the phone whole, so flags given for a state drop the phone's
 * "fbz". The props in more come last and win over the ones set here.
 */
const row = (name: string, item: OrderItemData, more: object = {}) => ({
  name,
  render: () => <OrderItem item={{ ...phone, ...item }} navigator={galleryNavigator()} {...more} />,
});

/**
 * The gift needs both isFreebie and showFreebieTag for its label, while the price of 0 is what
 * makes it say that it is free.
 */
export default {
  title: "OrderItem",
  isWide: true,
  states: [
    row("In an order", { storeName: "Velqor", warranty: "One-year warranty" }),
    row("By express delivery, in a bundle", { flags: ["dartex", "limited_stock"], bundleIx: 2 }),
    row("A gift", { unitPrice: 0, isFreebie: true }, { showFreebieTag: true }),
    row("With a fee", { feeMsg: "Import fees apply" }, { showQuantity: false }),
  ],
} satisfies Story;

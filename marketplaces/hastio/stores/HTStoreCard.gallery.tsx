import type { Story } from "../../../src/kit/gallery";
import { galleryNavigator } from "../../../src/kit/galleryNavigator";
import { HTNewStoreCard, HTStoreCard, HTStoreCardMini } from ".";

/**
 * Has all the optional parts filled in, so that each card can show whatever it supports.
 */
const store = {
  storeCode: "noor-corner",
  name: "Noor Corner Shop",
  image: "https://cdn.zarn.example/emoji/1f3ea.png",
  areaName: "Dubai Marina",
  serviceabilityInfo: { roadDistance: 0.4, distanceUnit: "km" },
  operationality: { isOperational: true, operationalMsg: "Until 11 PM" },
  estimatedDeliveryTime: 15,
  flags: { isNew: true },
};
/**
 * Differs in operationality alone; name, distance and delivery time stay, which makes the two
 * states easy to compare.
 */
const closed = { ...store, operationality: { isOperational: false, operationalMsg: "Opens at 6 AM" } };
const navigator = galleryNavigator();

export default {
  title: "HTStoreCard",
  states: [
    { name: "Full", render: () => <HTStoreCard full store={store} navigator={navigator} /> },
    { name: "Short, closed", render: () => <HTStoreCard store={closed} navigator={navigator} /> },
    { name: "Mini", render: () => <HTStoreCardMini store={store} navigator={navigator} /> },
    { name: "New", render: () => <HTNewStoreCard store={store} navigator={navigator} /> },
  ],
} satisfies Story;

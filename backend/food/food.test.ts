// @vitest-environment node
import { beforeEach, expect, test, vi } from "vitest";
import type {
  FoodCheckoutSessionData,
  FoodSessionItemRequest,
} from "../../marketplaces/food/FoodCheckoutSessionData";
import type { FoodRestaurantData } from "../../marketplaces/food/FoodRestaurantData";
import { type Restaurant, restaurants } from "../catalog/restaurants";
import { ask as post } from "../testing";
import { isSoldOut } from "./menu";

/**
 * Goes up before each test, so that each one acts as a new visitor and finds no basket, sign-in or
 * location from the test before.
 */
let visitor = 0;
beforeEach(() => {
  visitor += 1;
});

/**
 * What was asked for sits in data.data; a refusal's type sits one level higher.
 */
interface Answer<Data> {
  status: number;
  data: { data: Data; type?: string; error?: string };
}

/**
 * The visitor is the same on whichever host is asked, so a sign-in on one host holds for the food
 * requests that follow.
 */
async function call<Data>(path: string, body: object, host = "api-food"): Promise<Answer<Data>> {
  const headers = { "x-locale": "en-ae", "x-experience": "food" };
  const request = { method: "POST", headers, body, visitor: `eater-${visitor}` };
  return post(`https://${host}.zarn.example/_svc/${path}`, request) as Promise<Answer<Data>>;
}

const session = (operation: string, body: object) =>
  call<FoodCheckoutSessionData>(`mp-food-api-mpzarn/session/${operation}`, body);
const outlet = (body: object) =>
  call<FoodRestaurantData>("mp-food-api-mpzarn/consumer/restaurant/outlet/details/guest", body);

/**
 * Throws while the tests load if the restaurant is gone, instead of letting undefined travel into
 * a request.
 */
const named = (name: string): Restaurant => {
  const found = restaurants.find((restaurant) => restaurant.name.en === name);
  if (!found) throw new Error(name);
  return found;
};
/**
 * An unknown name comes back as it is, so the request carries a code that is easy to recognise in
 * a failure.
 */
const dish = (restaurant: Restaurant, name: string) =>
  restaurant.menu.find((one) => one.name.en === name)?.code ?? name;

const pizzeria = named("Forno Marmara");
/**
 * The long key is the path of a nested choice: the group, the option taken in it, then the group
 * which that option opens. It is valid only together with the filled crust.
 */
const pizza: FoodSessionItemRequest = {
  itemCode: dish(pizzeria, "Margherita"),
  qty: 1,
  modifiers: {
    "pizza-size": { "pizza-size.medium-28-cm": 1 },
    "pizza-crust": { "pizza-crust.filled-with-cheese": 1 },
    "pizza-crust/pizza-crust.filled-with-cheese/crust-cheese": { "crust-cheese.mozzarella": 1 },
    "pizza-toppings": { "pizza-toppings.olives": 2 },
  },
};

/**
 * Guests and customers get their session code under different names; code holds whichever came, so
 * that tests can go on with either.
 */
const create = async (restaurant: Restaurant, items: readonly object[], more: object = {}) => {
  const { data } = await session("create", { outletCode: restaurant.code, items, ...more });
  return { ...data.data, code: data.data.guestCheckoutSessionCode ?? data.data.checkoutSessionCode };
};

test("food has its own terms, and asks in Egypt where it goes until that is known", async () => {
  const headers = { "x-locale": "en-eg", "x-experience": "food" };
  const asking = { headers, visitor: `eater-${visitor}` };
  for (const name of ["terms", "privacy"]) {
    expect((await post(`/_svc/mp-food-api-catalog/api/${name}`, asking)).status).toBe(200);
  }
  // The flag says that the popup is disabled, so it is turned round to say whether the customer is
  // asked.
  const isAsked = async () => {
    const { data } = await post("/_svc/whoami-v1/whoami", asking);
    const food = data.experiences.find(({ name }: { name: string }) => name === "food");
    return !food.config.ab_tests.gps_popup.config.gps_popup_disabled;
  };
  expect(await isAsked()).toBe(true);
  const body = { lat: 300_300_000, lng: 314_700_000 };
  // Nothing but this location is sent between the two checks, so the change in the flag must come
  // from it.
  await post("/_svc/customer-v1/customer/location", { ...asking, method: "POST", body });
  expect(await isAsked()).toBe(false);
});

test("every restaurant's menu holds together", async () => {
  for (const { code } of restaurants) {
    const { menu = {} } = (await outlet({ outletCode: code })).data.data;
    // A map keeps one entry for each code, so its size falls short of the list's length when a
    // code occurs twice.
    const items = new Map(menu.items?.map((item) => [item.itemCode, item]));
    const groups = new Map(menu.modifiers?.map((group) => [group.modifierCode, group]));
    expect(items.size).toBe(menu.items?.length);
    for (const itemCode of menu.categories?.flatMap((category) => category.items ?? []) ?? []) {
      expect(items.get(itemCode)?.name).toBeTruthy();
    }
    for (const { modifiers = [] } of items.values()) {
      // A group that a dish names but the menu lacks gives undefined here, which fails as well.
      for (const group of modifiers) expect(groups.get(group)?.options?.length).toBeGreaterThan(0);
    }
    for (const { options = [], minTotalOptions = 0 } of groups.values()) {
      const sold = options.filter(({ itemCode }) => items.has(itemCode) && !items.get(itemCode)?.isOos);
      // A group that needs a choice must have at least one option that can be sold; for an
      // optional group the bound is 0. A minimum of 3 still asks for one here.
      expect(sold.length).toBeGreaterThanOrEqual(Math.min(1, minTotalOptions));
    }
  }
});

test("a basket is priced with its options, nested ones too, and adds up", async () => {
  const basket = await create(pizzeria, [pizza]);
  const { data } = await session("add-item", {
    ...{ sessionCode: basket.code, qty: 2 },
    itemCode: dish(pizzeria, "Water"),
  });
  // A dish without a sale price counts at its full price in both sums.
  const price = (one: string) => {
    const found = pizzeria.menu.find(({ code }) => code === one)?.price.AE;
    return { price: found?.price ?? 0, sale: found?.salePrice ?? found?.price ?? 0 };
  };
  // A discount of 20 percent would make this 0.8.
  const off = 1 - pizzeria.discount / 100;
  const [cheesy, water] = [price(pizza.itemCode), price(dish(pizzeria, "Water"))];
  const { orderSubtotal, orderSubtotalDiscounted = 0, orderTotal = 0, ...rest } = data.data;
  // Size, crust and mozzarella add 9 and two portions of olives add 2 * 4, so the options come to
  // 17. That is the 17 the next sum discounts. Water stands at its full price in both.
  expect(orderSubtotal).toBeCloseTo(cheesy.price + 9 + 2 * 4 + 2 * water.price, 5);
  expect(orderSubtotalDiscounted).toBeCloseTo(cheesy.sale + 17 * off + 2 * water.price, 2);
  // The discount on delivery is a positive amount, so it is taken off the fee here.
  const fees = (rest.orderDeliveryFee ?? 0) - (rest.orderDiscountDelivery ?? 0) + (rest.orderServiceFee ?? 0);
  expect(orderTotal).toBeCloseTo(orderSubtotalDiscounted + fees + (rest.orderLongDistanceFee ?? 0), 5);
});

test.each([
  ["without a choice that has to be made", { modifiers: {} }],
  [
    "with an option that is sold out",
    { modifiers: { ...pizza.modifiers, "pizza-crust": { "pizza-crust.without-gluten": 1 } } },
  ],
  [
    "with the choices of an option that was not taken",
    { modifiers: { ...pizza.modifiers, "pizza-crust": { "pizza-crust.thin-and-crisp": 1 } } },
  ],
  ["more often than allowed", { qty: 11 }],
  ["that is not on the menu", { itemCode: "pizza-size.medium-28-cm" }],
])("a dish %s is refused, and the basket stays", async (_, change) => {
  const { code, orderSubtotal } = await create(pizzeria, [pizza]);
  // The change is spread last and so overrides the pizza's own fields. With the thin crust, the
  // path for the cheese stays behind without an option that opens it, which is what readChosen
  // refuses.
  const refused = await session("add-item", { sessionCode: code, ...pizza, ...change });
  expect(refused.status).toBeGreaterThanOrEqual(400);
  // Reads the basket afresh, since the refusal itself doesn't show whether anything was added.
  expect((await session("guest/details", { sessionCode: code })).data.data.orderSubtotal).toBe(orderSubtotal);
});

test("the same wish is one line, another one its own; an edited line is replaced", async () => {
  // Two equal items in one request already merge into one line.
  const { code, items = [] } = await create(pizzeria, [pizza, pizza]);
  expect(items).toMatchObject([{ qty: 2 }]);
  // Without olives the modifiers differ, and so does the hash, which makes it a second line.
  const plain = { ...pizza, modifiers: { ...pizza.modifiers, "pizza-toppings": {} } };
  const two = (await session("add-item", { sessionCode: code, ...plain })).data.data.items ?? [];
  expect(two).toHaveLength(2);
  // Takes the place of the first line, the two pizzas with olives. What comes in equals the plain
  // pizza already there, so the two merge: 1 + 4 = 5 in a single line.
  const edited = await session("add-item", {
    sessionCode: code,
    ...plain,
    itemHash: two[0]?.itemHash,
    qty: 4,
  });
  expect(edited.data.data.items).toMatchObject([{ qty: 5 }]);
  const itemHash = edited.data.data.items?.[0]?.itemHash;
  // A quantity of 0 takes the line out, and an empty basket must cost nothing, fees included.
  const emptied = await session("set-item-quantity", { sessionCode: code, itemHash, qty: 0 });
  expect(emptied.data.data).toMatchObject({
    items: [],
    orderSubtotal: 0,
    orderTotal: 0,
  });
});

test("a third dish of a kind is free where the restaurant says so", async () => {
  for (const restaurant of restaurants) {
    const offer = (await outlet({ outletCode: restaurant.code })).data.data.discounts?.find(
      ({ discountType }) => discountType === "bxgy",
    );
    const codes = Object.values(offer?.configs?.xSet ?? {}).flat();
    // The dish must need no choices, because the order below sends none, and must not be sold out,
    // or it would be refused.
    const free = restaurant.menu.find(
      (one) => codes.includes(one.code) && one.choices.length === 0 && !isSoldOut(one),
    );
    // Restaurants without such an offer or dish are passed over, and closed ones too, as they take
    // no items.
    if (!free || !restaurant.isOpen) continue;
    const { orderSubtotal = 0, orderSubtotalDiscounted = 0 } = await create(restaurant, [
      { itemCode: free.code, qty: 3 },
    ]);
    // Three are ordered and one is free, so the two subtotals differ by one full price.
    expect(orderSubtotal - orderSubtotalDiscounted).toBeCloseTo(free.price.AE.price, 5);
  }
});

const signIn = () =>
  call("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" }, "api-app");

test("a guest's basket becomes the customer's, once", async () => {
  const guest = await create(pizzeria, [pizza]);
  await signIn();
  const addresses = (await post("https://api-app.zarn.example/_svc/customer-v1/customer/addresses/v2", {
    headers: { "x-experience": "food" },
    visitor: `eater-${visitor}`,
  })) as { data: { data: { addressCode: string }[] } };
  // The address makes the new basket the customer's; the guest code says which basket to take
  // over.
  const conversion = {
    guestCheckoutSessionCode: guest.code,
    addressCode: addresses.data.data[0]?.addressCode,
  };
  // No items are sent, so the pizza in the answer can only come from the guest's basket.
  const own = await create(pizzeria, [], conversion);
  expect(own).toMatchObject({ items: [{ itemCode: pizza.itemCode }], checkoutSessionCode: own.code });
  // The answer was lost on its way.
  expect((await create(pizzeria, [], conversion)).code).toBe(own.code);
  // Once taken over, the guest's code no longer opens a basket.
  const old = await session("add-item", { sessionCode: guest.code, ...pizza });
  expect(old.data.type).toBe("E0016");
});

test("a basket that nobody touched for hours has expired", async () => {
  const { code } = await create(pizzeria, [pizza]);
  // Only Date is moved, four hours ahead. Real timers keep running, so the request itself can
  // still finish.
  vi.useFakeTimers({ now: Date.now() + 4 * 60 * 60 * 1000, toFake: ["Date"] });
  const late = await session("add-item", { sessionCode: code, ...pizza });
  // The clock is put back before the check, so that a failure there doesn't leave later tests in
  // the future.
  vi.useRealTimers();
  expect(late).toMatchObject({ status: 410, data: { type: "E0016" } });
});

test("who collects the food pays no delivery, and times are those on offer", async () => {
  const { code } = await create(pizzeria, [pizza]);
  const move = (operation: string, body: object) =>
    call<{ sessionDetails: FoodCheckoutSessionData; outletDetails: FoodRestaurantData }>(
      `mp-food-api-mpzarn/session/${operation}`,
      { sessionCode: code, ...body },
    );
  const { data } = await move("set-delivery-type", { deliveryType: "self_pickup" });
  expect(data.data.sessionDetails).toMatchObject({ deliveryType: "self_pickup", orderDeliveryFee: 0 });
  expect(data.data.outletDetails.deliveryFee).toBeUndefined();
  // Takes the first time of the last day on offer. The empty defaults let missing slots show up as
  // a refused time, not as a crash.
  const [day, [time] = []] = Object.entries(data.data.outletDetails.schedulingInfo?.slots ?? {}).at(-1) ?? [];
  const scheduled = await move("set-schedule", { scheduleAt: `${day}T${time}:00` });
  expect(scheduled.data.data.outletDetails.scheduleAt).toBe(`${day}T${time}:00`);
  // The same day at a time that isn't among its slots, so it is the hour that gets refused.
  expect((await move("set-schedule", { scheduleAt: `${day}T03:10:00` })).status).toBe(400);
});

/*
 * Handles a press on a dish, or on its plus or minus. A press waits for its turn on the page and
 * then decides from the state of that moment: change one unit directly, show the dish's lines, or
 * open the dish on its own. The direct change is sent from here, while the two screens are handed
 * callbacks and the page's inTurn. A new or expired basket reaches the page first and then whoever
 * started the press.
 */
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { present } from "../../../src/utils/present";
import { createBasket } from "../createBasket";
import { FoodAnalytics } from "../FoodAnalytics";
import { FoodCartWarningMessageUtil } from "../FoodCartWarningMessageUtil";
import type { FoodCheckoutSessionData, FoodSessionItem } from "../FoodCheckoutSessionData";
import { FoodCheckoutService } from "../FoodServices";
import { getItemQuantity } from "../menu/getItemQuantity";
import { isCustomisable } from "../menu/isCustomisable";
import type { RestaurantPage } from "./RestaurantPage";

/**
 * What the starter of a press wants to hear on top of what the page does itself. The checkout, for
 * one, passes onUpdate alone.
 */
interface Callbacks {
  onUpdate?: (session: FoodCheckoutSessionData) => void;
  onExpire?: () => void;
}

/** The sheet that lists a dish's lines has to be gone before the next screen opens. */
const untilSheetIsGone = 300;

const linesOf = ({ state }: RestaurantPage, itemCode: string): FoodSessionItem[] =>
  present(state.checkoutSessionData.items).filter((line) => line.itemCode === itemCode);

const listening =
  (page: RestaurantPage, { onUpdate }: Callbacks) =>
  (session: FoodCheckoutSessionData) => {
    page.onUpdateSession(session);
    onUpdate?.(session);
  };

const expiring =
  (page: RestaurantPage, { onExpire }: Callbacks) =>
  () => {
    page.onSessionExpire();
    onExpire?.();
  };

/** The dish on a page of its own: for a new line, or to change one. */
function customise(
  page: RestaurantPage,
  itemCode: string,
  callbacks: Callbacks,
  line?: FoodSessionItem,
  navigator = page.opener,
): void {
  // Read when the screen opens, which after the sheet of lines is 300 ms later, so that a basket
  // changed in between is the one handed over.
  const { menuItemsMap, menuModifiersMap, restaurant, sessionCode } = page.state;
  const item = menuItemsMap[itemCode];
  if (!item) return;
  void navigator.showModal({
    screen: "zarn.FoodItemModifierScreen",
    passProps: {
      item,
      menuModifiersMap,
      menuItemsMap,
      restaurant,
      sessionItem: line,
      sessionItems: linesOf(page, itemCode),
      sessionCode,
      inTurn: page.inTurn,
      deliveryType: restaurant.deliveryType,
      scheduleAt: restaurant.scheduleAt,
      onSessionExpire: expiring(page, callbacks),
      onUpdateSessionSuccess: listening(page, callbacks),
    },
  });
}

function showLines(page: RestaurantPage, itemCode: string, callbacks: Callbacks): void {
  const { menuItemsMap, menuModifiersMap, sessionCode } = page.state;
  const update = listening(page, callbacks);
  const customiseLater = (line?: FoodSessionItem) =>
    void setTimeout(() => customise(page, itemCode, callbacks, line, page.navigator), untilSheetIsGone);
  void page.opener.showOverlay({
    screen: "zarn.FoodItemModifierQtyScreen",
    passProps: {
      itemCode,
      sessionItems: linesOf(page, itemCode),
      menuItemsMap,
      menuModifiersMap,
      sessionCode,
      inTurn: page.inTurn,
      // Wrapped so that an argument from the sheet can't be taken for a line: without a line the
      // screen makes a new one.
      onAddNewItem: () => customiseLater(),
      onCustomizeSessionItem: customiseLater,
      onSessionExpire: expiring(page, callbacks),
      onUpdateSessionSuccess: (session: FoodCheckoutSessionData, sheet: { dismissOverlay(): unknown }) => {
        const { title, uniqueId } = session.generated?.checkoutWarningPopup ?? {};
        // Asked before the page shows the warning and remembers it. Without a title it doesn't.
        const isWarned = FoodCartWarningMessageUtil.hasNewWarning(title && uniqueId);
        update(session);
        // A warning that was seen before leaves the sheet open for further changes.
        void isWarned.then((isNew) => isNew && sheet.dismissOverlay());
      },
    },
  });
}

/** One more or one less, without asking anything. */
async function changeQuantity(
  page: RestaurantPage,
  itemCode: string,
  change: 1 | -1,
  callbacks: Callbacks,
): Promise<void> {
  const { sessionCode } = page.state;
  const lines = linesOf(page, itemCode);
  // The limits apply to the dish as a whole, but the request changes its first line alone. With
  // lines of 2 and 1 a plus makes qty 4, while the first line is sent as 3.
  const qty = getItemQuantity(lines, itemCode) + change;
  const most = page.state.menuItemsMap[itemCode]?.maxQty ?? Number.POSITIVE_INFINITY;
  // Of quick presses the last ones may ask for more than there is to give or take.
  if (qty < 0 || (change > 0 && qty > most)) return;
  // Undefined for a dish that isn't in the basket. A minus has returned by then, at 0 - 1, so
  // addItemToCheckoutSession is reached by a plus alone.
  const [line] = lines;
  try {
    const item = { itemCode, qty: 1 };
    const { data } = await (!sessionCode
      ? createBasket(page.getBasketOrigin(), { items: [item] })
      : line
        ? FoodCheckoutService.setSessionItemQuantity({
            sessionCode,
            itemHash: line.itemHash,
            qty: line.qty + change,
          })
        : FoodCheckoutService.addItemToCheckoutSession({ sessionCode, ...item }));
    listening(page, callbacks)(data.data);
    FoodAnalytics.trackCart({ itemCode, qty, isAdded: change > 0, hasModifiers: false }, data.data);
  } catch (failure) {
    // Not thrown on, so the press still ends normally and is tracked.
    await page.onChangeFailed(failure);
  }
}

/** What a press on a dish does: its page, its lines in the basket or, for a press on plus or minus, one unit. */
export const pressMenuItem = (
  page: RestaurantPage,
  itemCode: string,
  callbacks: Callbacks = {},
  change?: 1 | -1,
  shouldTrack = true,
): Promise<void> =>
  page.inTurn(async () => {
    const { checkoutSessionData, menuItemsMap, restaurant } = page.state;
    const item = menuItemsMap[itemCode];
    if (!item) return;
    const total = getItemQuantity(present(checkoutSessionData.items), itemCode);
    const hasModifiers = present(item.modifiers).length > 0;
    // A dish with choices is changed directly only by a minus at its last unit, where there is no
    // doubt which line is meant. At 2 units a minus shows the lines instead; at 0 changeQuantity
    // returns without a request.
    if (change && (!isCustomisable(item) || (change < 0 && total <= 1))) {
      await changeQuantity(page, itemCode, change, callbacks);
    } else if (total > 0) showLines(page, itemCode, callbacks);
    else customise(page, itemCode, callbacks);
    if (shouldTrack) {
      const outletCode = restaurant.outletCode ?? page.visit.outletCode;
      AnalyticsZAT.track("item_clicked", { ic: itemCode, oc: outletCode, hm: hasModifiers });
    }
  });

/*
 * Plays a random but repeatable life of customers who order, pay, leave, restart and switch
 * accounts, against a shop held in memory. The app's own ordering code runs; its requests go
 * through a replaced axios adapter that loses, delays or fails some of them, before or after the
 * shop has done its work. The ends that the app reports come to `hear`, which compares them with
 * the shop's orders and collects faults. A calm stretch follows, in which ordering must work
 * again, and then orders are counted by wish. Lives share the clock, the table of kinds and the
 * store, so they must run one after another.
 */
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";
import { Alert } from "react-native";
import { vi } from "vitest";
import { groceryBasket } from "../../../marketplaces/daily/GroceryCartService";
import { instantBasket } from "../../../marketplaces/instant/cart/InstantCartService";
import { moneyHttpClient } from "../../../marketplaces/money/moneyHttpClient";
import { providePlatform } from "../../../platform";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { ApiClient } from "../../../src/api/ApiClient";
import { RequestQueue } from "../../../src/api/RequestQueue";
import { configureStore } from "../../../src/app/configureStore";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { atWork } from "../../../src/ordering/atWork";
import { placeByCard } from "../../../src/ordering/byCard/placeByCard";
import { findShownEnd } from "../../../src/ordering/byCard/useOrderEnd";
import { kinds } from "../../../src/ordering/kinds";
import { tellLeftOrders } from "../../../src/ordering/leftOrders";
import type { OrderEnd, OrderKind, Pay } from "../../../src/ordering/OrderKind";
import {
  findLeftOrder,
  followOrder,
  forgetOrder,
  type Placement,
  placeOrder,
} from "../../../src/ordering/placeOrder";
import { unsettledOrders } from "../../../src/ordering/unsettledOrders";
import { type BankAnswer, bankSteps } from "../../../src/payment/bankSteps";
import { followPayment } from "../../../src/payment/followPayment";
import { PaymentService } from "../../../src/payment/PaymentService";
import { appStore } from "../../../src/store/appStore";
import { pause } from "../../../src/utils/pause";
import { closeMessage } from "../../../src/webview/closeMessage";
import type { WebViewScreenProps } from "../../../src/webview/WebViewScreen";
import { fakeNavigator } from "../fakeNavigator";
import { fakePlatform } from "../fakes";
import { type Order, type Wire, wires } from "./wires";

type Kind = OrderKind<unknown>;
const second = 1000;
const minute = 60 * second;
/** How long cards are made after they were paid. */
const MAKING_TIME = 5 * second;
/** Each amount is a top-up of its own. */
const AMOUNT = "50";

/** The same dice for the same seed. */
function dice(seed: number): () => number {
  // Multiplying sets neighbouring seeds such as 1 and 2 far apart. Each step then cuts the state
  // to 32 bits with `| 0`, as the shifts and `Math.imul` work on those.
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let next = Math.imul(state ^ (state >>> 15), 1 | state);
    next = (next + Math.imul(next ^ (next >>> 7), 61 | next)) ^ next;
    // `>>> 0` makes the 32 bits a number from 0 to 4294967295, so the result is at least 0 and
    // below 1. `pick` relies on that: a 1 would point past its last entry.
    return ((next ^ (next >>> 14)) >>> 0) / 4294967296;
  };
}

/** An honest shop: it does what it is asked, and says how things stand, if it is heard. */
class Shop {
  /**
   * Newest first, as `place` puts new ones in front: a `find` meets the latest order first, and
   * the list of ten holds the latest ten.
   */
  readonly orders: Order[] = [];
  readonly baskets = new Map<string, { code: string; lines: number; order?: Order }>();
  /**
   * One count for baskets, orders and secrets, so two of a sort never share a code. `answer` finds
   * them by searching the request's text.
   */
  private numbers = 1000;

  constructor(
    readonly wire: Wire,
    readonly isPrepaid: boolean,
    /** What the bank does with a payment that the app has sent off. */
    readonly atBank: () => Order["payment"],
  ) {}

  basketOf(customer: string) {
    const basket = this.baskets.get(customer) ?? { code: `S B${++this.numbers}`, lines: 1 };
    this.baskets.set(customer, basket);
    return basket;
  }
  /** A basket with a code belongs to its order: only who was told how that ended begins another. */
  fill(customer: string, isTold: boolean): void {
    // Without codes the basket is simply filled again. With codes, dropping it lets the next
    // `basketOf` make one with a new code; until the customer has been told, the old code stays,
    // and so does its link to the order.
    if (!this.wire.hasCode) this.basketOf(customer).lines = 1;
    else if (isTold && this.basketOf(customer).order) this.baskets.delete(customer);
  }
  place(customer: string, wish: number): Order {
    const known = this.orders.find((one) => one.customer === customer && one.wish === wish);
    // A wish sent twice gets its first order back only where the wire is recognised. Elsewhere the
    // shop makes a second one, which the count at the end of `live` finds.
    if (known && this.wire.isRecognised) return known;
    const basket = this.basketOf(customer);
    // Where `ofNone` is set, the basket's code is the order number, so the app can ask about an
    // order before it has heard of one.
    const nr = this.wire.ofNone ? basket.code : `N${++this.numbers}`;
    const state = this.isPrepaid ? "unpaid" : "placed";
    const order: Order = {
      nr,
      customer,
      wish,
      state,
      secret: `P${++this.numbers}`,
      payment: "new",
      basket: basket.code,
      madeAt: Date.now(),
    };
    this.orders.unshift(order);
    Object.assign(basket, { lines: 0, order });
    // What nobody pays lapses.
    setTimeout(() => order.state === "unpaid" && this.end(order, "refused"), 15 * minute);
    return order;
  }
  end(order: Order, payment: "paid" | "refused"): void {
    // The first end counts. A card paid after 14 minutes 58 seconds is still `unpaid` when its
    // lapse comes at 15 minutes, since it is being made until 15:03; the check of `payment` keeps
    // the lapse from refusing it.
    if (order.state !== "unpaid" || order.payment === "paid") return;
    order.payment = payment;
    const finish = () => {
      order.state = payment === "paid" ? "placed" : "failed";
    };
    if (this.wire.isByCard && payment === "paid") setTimeout(finish, MAKING_TIME);
    else finish();
  }

  /**
   * `asked` is the path, the parameters and the body in one text. Payments are found in it by
   * secret, among the orders of all customers; a number is looked for only among the customer's
   * own orders, so another customer's counts as unknown.
   */
  answer(path: string, asked: string, customer: string): unknown {
    const own = this.orders.filter((one) => one.customer === customer);
    const paid = this.orders.find(({ secret }) => asked.includes(secret));
    if (paid && /payment-?intent/.test(path)) {
      // Only a new payment goes to the bank. Completing it again changes nothing and just reports
      // how it stands.
      if (/complete/.test(path) && paid.payment === "new") {
        const payment = this.atBank();
        if (payment === "atBank") paid.payment = payment;
        else this.end(paid, payment === "paid" ? "paid" : "refused");
      }
      const status = { new: "pending", atBank: "ready_to_redirect", paid: "confirmed", refused: "failed" };
      // The secret doubles as the address of the bank's page: `showModal` hands it on as `uri`,
      // and `atBank` finds the order by it.
      return { status: `payment_${status[paid.payment]}`, redirect_url: paid.secret };
    }
    const { status, list, basket, ofNone } = this.wire;
    if (list?.[0].test(path)) return list[1](own.slice(0, 10));
    if (basket?.[0].test(path)) {
      const held = [...this.baskets.values()].find(({ code }) => asked.includes(code));
      return basket[1](held ?? this.basketOf(customer));
    }
    if (!status[0].test(path)) return {};
    const order = own.find(({ nr }) => asked.includes(nr));
    if (!order && !ofNone) throw 404;
    return order ? status[1](order, false) : ofNone;
  }
}

export interface Fault {
  rule: string;
  what: string;
}

/** Lives through what the dice say, and answers what the app has said that isn't so. */
export async function live(name: string, seed: number): Promise<{ faults: Fault[]; log: string[] }> {
  // The random choices of a life draw from this one row, so a draw added or removed anywhere
  // shifts those after it for the same seed.
  const roll = dice(seed);
  const pick = <One>(...of: One[]): One => of[Math.floor(roll() * of.length)] as One;
  const wire = wires[name] as Wire;
  const started = 1_800_000_000_000;
  vi.useFakeTimers({ now: started });
  const log: string[] = [];
  const faults: Fault[] = [];
  const note = (text: string) => log.push(`${((Date.now() - started) / second).toFixed(1)} s  ${text}`);
  const blame = (rule: string, what: string) => {
    note(`### ${rule}: ${what}`);
    faults.push({ rule, what });
  };

  const bank = pick("paid", "refused", "atBank") as Order["payment"];
  const shop = new Shop(wire, wire.isPrepaid ?? roll() < 0.5, () => bank);
  // `run` counts the app's starts. Requests and presses remember the run they began in, and what
  // comes back in a later one is dropped.
  let [customer, run, isCalm] = ["C1", 0, false];
  let troubles = 0;

  const request = ({ url = "", params, data, timeout, ...config }: InternalAxiosRequestConfig) =>
    new Promise<AxiosResponse>((resolve, reject) => {
      // Kept from the moment of sending: a late request is worked off for the customer who sent
      // it, even if another has signed in since.
      const [path, mine, whose] = [url.replace(/^.*_svc/, ""), run, customer];
      const asked = `${path} ${JSON.stringify(params)} ${data}`;
      // Six in ten requests go well; the others share six troubles evenly. `lost`, `500` and `404`
      // never reach the shop, `unheard` is done but not answered, and `slow` is done at once but
      // answered 6 seconds later. `late` is done only after 3, 20 or 50 seconds: at 20, an app
      // that waited the usual 10 has given up on an order that is still to be made.
      const trouble = isCalm || roll() < 0.6 ? "none" : pick("lost", "unheard", "late", "slow", "500", "404");
      if (trouble !== "none") troubles += 1;
      let isAnswered = false;
      const hear = (status: number, body?: unknown) => {
        if (mine !== run || isAnswered) return;
        isAnswered = true;
        note(`   ${path} (${trouble}) ${status} ${JSON.stringify(body) ?? ""}`.slice(0, 180));
        const answer = { data: body, status, headers: {}, config, statusText: "" } as never;
        // Status 0 comes from the timeout below and rejects without a response, so the app can't
        // tell from it whether the shop has done the work.
        if (status === 200) resolve(answer);
        else reject(new AxiosError("", "", config as never, {}, status ? answer : undefined));
      };
      const work = () => {
        try {
          const body = path.startsWith("place/")
            ? shop.place(whose, Number(path.slice(6)))
            : shop.answer(path, asked, whose);
          // The trip through JSON makes a copy as of now, so a slow answer tells how things stood
          // when the work was done, not when it arrives.
          return [200, JSON.parse(JSON.stringify(body))] as const;
        } catch {
          return [404, undefined] as const;
        }
      };
      setTimeout(() => hear(0), timeout || 10 * second);
      if (trouble === "lost") return;
      if (trouble === "500" || trouble === "404") return void setTimeout(() => hear(Number(trouble)), 100);
      setTimeout(
        () => {
          const [status, body] = work();
          if (trouble !== "unheard")
            setTimeout(() => hear(status, body), trouble === "slow" ? 6 * second : 50);
        },
        trouble === "late" ? pick(3, 20, 50) * second : 50,
      );
    });
  for (const client of [ApiClient, moneyHttpClient]) client.defaults.adapter = request;

  /** Whoever was told that there is nothing, or that another order is a risk, may want the same again. */
  let wish = 1;
  // Set once the app has called an end doubtful or the customer has given up an open order. A
  // second order for the wish is then their own choice and no fault.
  let isRisked = false;
  let isOver = false;
  let isTold = false;
  // Judges an end by the shop's orders at the moment it is told. Without a number, or with one
  // that starts with `credited:`, the customer's latest order is taken. "placed" for N1002 while
  // that is still unpaid is a fault; if it is placed and of the current wish, the wish is over and
  // the next press wants something new.
  const hear = (end: OrderEnd<unknown>) => {
    const number = "orderNumber" in end ? end.orderNumber : undefined;
    note(`"${end.end}" ${number ?? ""} ${end.isEarlier ? "(earlier)" : ""}`);
    const own = shop.orders.filter((one) => one.customer === customer);
    const isNamed = number !== undefined && !number.startsWith("credited:");
    const order = own.find(({ nr }) => (isNamed ? nr === number : true));
    if (isNamed && !order) blame("tells of another customer's order", number);
    if (end.end === "placed") {
      if (order?.state !== "placed") blame("calls placed what isn't", `${number} is ${order?.state}`);
      if (order?.wish === wish) isOver = true;
    }
    if (end.end === "none" && own.some((one) => one.wish === wish && one.state === "placed")) {
      blame("denies an order", own[0]?.nr ?? "");
    }
    if (end.end === "failed" && order?.state === "placed") blame("denies an order", order.nr);
    if (end.end === "doubtful") isRisked = true;
    // `open` settles nothing, so it doesn't free the basket for another order.
    if (end.end !== "open") isTold = true;
  };

  const real = (await kinds[name]?.(name === "topUp" ? AMOUNT : undefined)) as Kind;
  // The real kind, except that whoever asks for the texts of an end passes that end to `hear` and
  // gets empty ones.
  const kind: Kind = {
    ...real,
    readBasket: undefined,
    textsOf: (end) => {
      hear(end);
      return ["", ""];
    },
  };
  const table = kinds as Record<string, () => Promise<Kind>>;
  const { [name]: original } = table;
  // Code that looks the kind up in the table gets the listening one too, until the loader is put
  // back at the end.
  table[name] = async () => kind;
  /** The ways out of the last question about an order that waits to be paid. */
  let waysOn: { onPress?: () => void }[] = [];
  vi.spyOn(Alert, "alert").mockImplementation((title, _text, buttons = []) => {
    if (buttons.length === 3) waysOn = buttons;
    // Who has closed the bank's page, or waits for long, is asked whether to go on.
    if (/three_d_secure|payment_unconfirmed/.test(title)) setTimeout(() => buttons[0]?.onPress?.(), second);
  });

  // What the customer does and what the app hears may differ: `confirms and closes` pays the order
  // yet answers `left`, and `closes, and confirms later` pays it 3, 40 or 300 seconds afterwards.
  // The app can learn of either only from the shop.
  const atBank = async (secret: string): Promise<BankAnswer> => {
    await pause(5 * second);
    const order = shop.orders.find((one) => one.secret === secret);
    const does = isCalm
      ? "confirms"
      : pick(
          "confirms",
          "refuses",
          "closes",
          "confirms and closes",
          "closes, and confirms later",
          "closes, and opens it again",
        );
    note(`   at the bank the customer ${does}`);
    if (order && does.startsWith("confirms")) shop.end(order, "paid");
    if (order && does === "refuses") shop.end(order, "refused");
    if (order && does.endsWith("later")) setTimeout(() => shop.end(order, "paid"), pick(3, 40, 300) * second);
    if (does.endsWith("again")) return "again";
    return does.includes("closes") ? "left" : "returned";
  };
  // `isSentOff` leaves out the completing step, for an earlier order whose payment is only
  // followed further.
  const payBy =
    (isSentOff: boolean): Pay =>
    ({ clientSecret }) =>
      followPayment({
        complete: isSentOff
          ? undefined
          : () => PaymentService.completePaymentIntent({ clientSecret, paymentMethodCode: "cc", cvv: "" }),
        getStatus: () => PaymentService.getStatus(clientSecret),
        ...bankSteps(atBank),
        isAskedAgain: async () => false,
      });

  const navigator: ScreenNavigator = {
    ...fakeNavigator(),
    showModal: async (request: unknown) => {
      const { uri, onMessage, onClosed } = (request as { passProps: WebViewScreenProps }).passProps;
      const way = await atBank(uri ?? "");
      if (way !== "returned") onClosed?.();
      else onMessage?.({ nativeEvent: { data: closeMessage, url: "" } }, navigator);
    },
  };
  /** As the checkout and the status screen of cards do. */
  const buyByCard = async (
    order: Pick<Placement<Order, unknown>, "isHere" | "send" | "numberOf" | "orderOf">,
  ): Promise<void> => {
    const follow = async (orderNumber: string) => {
      const [opened, known] = [Date.now(), troubles];
      const { end } = await findShownEnd(kind, orderNumber, order);
      if (!order.isHere()) return;
      // With no trouble on the way, `open` comes too early within twice the making time: after 7
      // seconds it is a fault, after 12 it is not. A single troubled request in between excuses
      // it.
      const isHasty = end === "open" && troubles === known && Date.now() - opened < 2 * MAKING_TIME;
      if (isHasty) blame("gives up what is on its way", orderNumber);
      hear({ end, orderNumber } as OrderEnd<unknown>);
    };
    let status: Promise<void> | undefined;
    // Buttons of an earlier question must not be pressed for this order.
    waysOn = [];
    const end = await placeByCard(kind, {
      ...order,
      navigator,
      cardId: "1",
      cvv: "123",
      onBusy: () => undefined,
      // This returns at once, so the promise is kept and awaited last; otherwise the press would
      // count as done while the status is still being followed.
      showStatus: (orderNumber) => {
        status = follow(orderNumber);
      },
    });
    note(`"${end}"`);
    if (end === "failed") hear({ end: "none" });
    const [, giveUp, goOn] = waysOn;
    if (end === "left" && order.isHere()) {
      const isPaid = isCalm || roll() < 0.5;
      if (giveUp)
        note(isPaid ? "== pays the earlier one" : "== gives the earlier one up, and knows the risk");
      if (giveUp && !isPaid) isTold = isRisked = true;
      (isPaid ? goOn : giveUp)?.onPress?.();
    }
    await status;
  };

  let screen = { isOpen: true };
  let isBusy = false;
  const press = async () => {
    if (isOver) {
      [wish, isOver, isRisked] = [wish + 1, false, false];
      note(`== wants something else (${wish})`);
    }
    // What was taken out of the basket without a word can't be ordered again.
    shop.fill(customer, isTold);
    isTold = false;
    if (isBusy) return;
    isBusy = true;
    // `here` is this press's own screen. `leave` closes that object and puts a new one in its
    // place, so `isHere` stays false for an old press even when another screen is open.
    const [mine, { code }, here] = [run, shop.basketOf(customer), screen];
    const isHere = () => here.isOpen;
    const basket = name === "topUp" ? AMOUNT : wire.hasCode ? code : undefined;
    const visit = { basket, isHere, openPage: atBank };
    // Sending again repeats this wish, even if the customer wants something else by then, so the
    // shop can tell a repeat from a new order.
    const wanted = wish;
    const send = () => {
      note(`-> sends wish ${wanted}`);
      return ApiClient.post<Order>(`place/${wanted}`, {}, { baseURL: "" });
    };
    const work = async (): Promise<OrderEnd<unknown> | undefined> => {
      if (!wire.isPaidLater) {
        const orderOf = (order: Order) => wire.status[1](order, true);
        // Cards report to `hear` by themselves, so nothing is returned for the press to judge
        // again.
        if (wire.isByCard) return void (await buyByCard({ isHere, send, numberOf: ({ nr }) => nr, orderOf }));
        return placeOrder(kind, { ...visit, send, numberOf: ({ nr }) => nr, orderOf, pay: payBy(false) });
      }
      const earlier = await findLeftOrder(kind, isHere);
      if (earlier || !isHere()) return earlier;
      const order = (await send().catch(() => undefined))?.data;
      if (!order || !isHere()) return undefined;
      // Kept before it is followed, so that a restart during payment still finds the order. Its
      // number serves as the basket, which is why `forgetOrder` below gets the number for these
      // kinds.
      await unsettledOrders.keep(unsettledOrders.owner(), {
        kind: name,
        basket: order.nr,
        orderNumber: order.nr,
        clientSecret: order.secret,
        since: Date.now(),
      });
      return followOrder(kind, { isHere, basket: order.nr, orderNumber: order.nr, pay: payBy(false) });
    };
    const end = await work();
    // After a restart `isBusy` belongs to the new run, and a press from the old one has nobody to
    // tell.
    if (mine !== run) return;
    isBusy = false;
    if (!end || !isHere()) return;
    hear(end);
    if (end.end !== "open" || !end.isPayable || !end.orderNumber) return;
    if (isCalm || roll() < 0.5) {
      note("== pays the earlier one");
      const { orderNumber } = end;
      const found = await followOrder(kind, { ...visit, orderNumber, pay: payBy(true) });
      if (found && isHere() && mine === run) hear(found);
    } else {
      note("== gives the earlier one up, and knows the risk");
      isTold = isRisked = true;
      await forgetOrder(kind, wire.isPaidLater ? end.orderNumber : basket);
    }
  };

  const leave = () => {
    screen.isOpen = false;
    screen = { isOpen: true };
    isBusy = false;
  };
  const signIn = async () => {
    appStore.dispatch(CustomerActions.signInSuccess({ id: customer }));
    await vi.advanceTimersByTimeAsync(3 * second);
    // The clock is fake, so awaiting `tellLeftOrders` alone could hang on a timer. The race moves
    // the clock 5 seconds and goes on even if the telling isn't done.
    await Promise.race([
      unsettledOrders.list(unsettledOrders.owner()).then(tellLeftOrders),
      vi.advanceTimersByTimeAsync(5 * second),
    ]);
  };
  // A restart drops the answers under way, the open screen, `atWork`, the queues and the store.
  // The shop and the platform stay, as they are set up once outside.
  const start = () => {
    run += 1;
    leave();
    atWork.clear();
    // What waited in line has ended with the app.
    for (const basket of [groceryBasket, instantBasket]) Object.assign(basket, { queue: new RequestQueue() });
    appStore.set(configureStore());
    return signIn();
  };

  providePlatform(fakePlatform());
  await start();
  // Takes 3 to 8 steps. A press is not awaited, since it needs the clock to move on, which happens
  // after it; so a leave or a restart can fall into the middle of an order.
  for (let steps = 3 + Math.floor(roll() * 6); steps > 0; steps--) {
    const step = pick("press", "press", "press", "leave", "wait", "wait", "restart", "cancel", "switch");
    note(`== ${step}`);
    if (step === "press") void press();
    if (step === "leave") leave();
    if (step === "restart") await start();
    if (step === "cancel" && !wire.isPrepaid && !wire.isRecognised) {
      // Takes the latest order that stands as placed and was made over 30 seconds ago. An app that
      // calls it placed from then on is at fault.
      const order = shop.orders.find((one) => one.state === "placed" && Date.now() - one.madeAt > minute / 2);
      if (order) order.state = "cancelled";
    }
    if (step === "switch") {
      leave();
      customer = customer === "C1" ? "C2" : "C1";
      // Wishes are counted across both customers, so one number never belongs to two and the count
      // at the end can't mix their orders.
      [wish, isOver, isRisked] = [wish + 1, false, false];
      await signIn();
    }
    await vi.advanceTimersByTimeAsync(pick(0.2, 1, 12, 70, 600) * second);
  }

  // From here on all goes well: within two hours the customer gets something.
  isCalm = true;
  note("== all is well");
  const before = shop.orders.length;
  // The first three waits make 26 minutes, more than the 15 after which unpaid orders lapse.
  // Leaving before each press clears `isBusy`, so one that still hangs doesn't block the next.
  for (const time of [1, 5, 20, 40, 70, 5]) {
    leave();
    void press();
    await vi.advanceTimersByTimeAsync(time * minute);
    // A new order is enough, even one that fails: a bank drawn as `refused` still refuses in calm
    // times.
    if (isOver || shop.orders.length > before) break;
  }
  if (!isOver && shop.orders.length === before) blame("lets nobody order any more", name);
  const wished = new Set(shop.orders.map((one) => one.wish));
  for (const one of wished) {
    // Failed and cancelled orders don't count, so ordering again after one of them is no fault.
    const made = shop.orders.filter((order) => order.wish === one && order.state === "placed");
    if (made.length > 1 && !isRisked) blame("orders twice", made.map(({ nr }) => nr).join());
  }
  // The table outlives this life, and the next one takes its real kind from it.
  table[name] = original as (typeof table)[string];
  vi.clearAllTimers();
  vi.useRealTimers();
  return { faults, log };
}

/*
 * Answers the prize wheel's requests: how the wheel looks, a spin, a single reward and the list of
 * rewards. The wheel and reward routes find the caller's Player through playerOf, which also
 * grants new spins once their time has come, so it has to run before spinsLeft is read. A spin is
 * kept as a Won with its time, and rewardOf works out status, expiry and coupon from that time
 * whenever it is asked. All state is in memory.
 */
import { randomInt } from "node:crypto";
import type {
  SpinData,
  WheelAnswer,
  WheelData,
  WheelReward,
  WheelRewardsPage,
} from "../../src/wheel/WheelData";
import { type Account, accountOf } from "../accounts";
import { winCode } from "../cart/wonCodes";
import { dateText } from "../clock";
import { type Call, json, type Routes } from "../http";
import { speakTo } from "../pages/pieces";
import { howToPlay, terms } from "./pages";
import { type Prize, prizes } from "./prizes";

const service = "/_svc/wheel-v1";
const day = 24 * 60 * 60 * 1000;
/**
 * Goes both into the code that winCode makes and into the expiry that rewardOf shows, so the two
 * agree.
 */
const validFor = 30 * day;

/** The codes of the wheels that there are. */
const wheels = ["lucky"];
const spinsAtOnce = 3;
/** So short that one can see new spins come. */
const untilNewSpins = 2 * 60 * 1000;
/**
 * In milliseconds from the win. Until then rewardOf says "pending" and leaves the coupon code out.
 */
const untilCouponIsReady = 8000;

interface Won {
  spinCode: string;
  prize: Prize;
  at: number;
  couponCode?: string;
}

/**
 * newSpinsAt counts only while spinsLeft is 0, and won holds the newest first.
 */
interface Player {
  spinsLeft: number;
  newSpinsAt: number;
  won: Won[];
}

/**
 * Keyed by the account object, not by an id: a player is found again only while accountOf gives
 * the same object.
 */
const players = new WeakMap<Account, Player>();

/**
 * The coupon code is made at the win, though rewardOf holds it back at first. A prize without an
 * offer gets none, and rewardOf reads that absence as "try_again".
 */
const win = (prize: Prize, at = Date.now()): Won => ({
  spinCode: `SP${randomInt(10_000_000, 99_999_999)}`,
  prize,
  at,
  couponCode: prize.offer && winCode(prize.offer, at + validFor),
});

function playerOf(call: Call): Player {
  const account = accountOf(call);
  const isKnown = account.customer.email === "layla@mail.example";
  const past = isKnown ? prizes.filter((_, index) => index === 1 || index === 3) : [];
  // The past wins are made only when the account has no player yet, so later calls make no further
  // codes. They are dated 2 and 11 days back (0 * 9 + 2 and 1 * 9 + 2), which keeps the newest
  // first.
  const player = players.get(account) ?? {
    spinsLeft: spinsAtOnce,
    newSpinsAt: 0,
    won: past.map((prize, index) => win(prize, Date.now() - (index * 9 + 2) * day)),
  };
  players.set(account, player);
  // No timer runs: the spins come back with the first request after newSpinsAt.
  if (player.spinsLeft === 0 && Date.now() >= player.newSpinsAt) player.spinsLeft = spinsAtOnce;
  return player;
}

function rewardOf({ spinCode, prize, at, couponCode }: Won, call: Call): WheelReward {
  const { language } = call;
  const say = speakTo(call);
  const isReady = Date.now() - at >= untilCouponIsReady;
  const until = dateText(at + validFor, call, { day: "numeric", month: "long" });
  return {
    spinCode,
    type: couponCode ? "unlock_coupon" : "try_again",
    status: !couponCode || isReady ? "processed" : "pending",
    mpCode: prize.mpCode,
    title: prize.title[language],
    text: prize.text[language],
    createdAt: new Date(at).toISOString(),
    ...(couponCode && {
      expiresAt: new Date(at + validFor).toISOString(),
      expiryMessage: say(`<em>Valid until</em> ${until}`, `<em>صالحة حتى</em> ${until}`),
      ...(isReady && { couponCode }),
    }),
  };
}

const success = <Payload extends object>(data: Payload) =>
  json({ status: "success", data } satisfies WheelAnswer<Payload>);

/** The wheel's own way to refuse. */
const failure = (call: Call, en: string, ar: string) =>
  json({
    status: "error",
    data: { error: { message: speakTo(call)(en, ar) } },
  } satisfies WheelAnswer<object>);

const noSuchWheel = (call: Call) =>
  failure(call, "This wheel has stopped turning.", "توقفت هذه العجلة عن الدوران.");

function spin(call: Call, wheelCode: string) {
  const player = playerOf(call);
  // Stands before the count goes down, so a wrong code costs no spin.
  if (!wheels.includes(wheelCode)) return noSuchWheel(call);
  if (player.spinsLeft === 0) {
    return failure(call, "You have no spins left for now.", "لم تتبقَّ لديك محاولات الآن.");
  }
  player.spinsLeft -= 1;
  // The wait begins with the last spin, not with the first.
  if (player.spinsLeft === 0) player.newSpinsAt = Date.now() + untilNewSpins;
  // The upper bound is exclusive: eight prizes give 0 to 7, each equally likely.
  const segment = randomInt(prizes.length);
  const won = win(prizes[segment] as Prize);
  player.won.unshift(won);
  return success<SpinData>({ segment, reward: rewardOf(won, call) });
}

function wheel(call: Call) {
  const { spinsLeft, newSpinsAt } = playerOf(call);
  if (!wheels.includes(call.rest)) return noSuchWheel(call);
  return success<WheelData>({
    segments: prizes.map(({ label, mpCode }) => ({ title: label[call.language], mpCode })),
    remainingSpins: spinsLeft,
    ...(spinsLeft === 0 && { spinsRefreshTime: new Date(newSpinsAt).toISOString() }),
    htpUrl: `https://www.zarn.example/wheel/how-to-play/${call.language}`,
  });
}

export const routes: Routes = {
  [`GET ${service}/wheel/*`]: (call) => {
    // "lucky" asks for the wheel, "SP12345678/reward" for a spin's reward.
    const [code, part] = call.rest.split("/");
    if (part !== "reward") return wheel(call);
    // Looks only among the caller's own wins, so another customer's spin code is unknown here.
    const won = playerOf(call).won.find(({ spinCode }) => spinCode === code);
    if (!won) return failure(call, "We don't know this spin.", "لا نعرف هذه المحاولة.");
    return success<WheelReward>(rewardOf(won, call));
  },
  [`POST ${service}/wheel/*`]: (call) => {
    const [code = "", part] = call.rest.split("/");
    return part === "spin" ? spin(call, code) : noSuchWheel(call);
  },
  [`GET ${service}/rewards`]: (call) =>
    success<WheelRewardsPage>({
      rewards: playerOf(call)
        .won.filter(({ couponCode }) => couponCode)
        .map((won) => rewardOf(won, call)),
      tncUrl: `https://www.zarn.example/wheel/terms/${call.language}`,
    }),
  "GET /wheel/how-to-play/*": ({ rest }) => howToPlay(rest),
  "GET /wheel/terms/*": ({ rest }) => terms(rest),
};

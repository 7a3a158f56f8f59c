// Prints figures that stay the same on a busy machine: counts, and ratios within one run. With --quick each ratio is
// taken once, which shows only that it can be: for the test in e2e/bench.e2e.ts.
import { join } from "node:path";
import { build, findChromium, installPackages, root } from "./setup.mjs";

const isQuick = process.argv.includes("--quick");
installPackages();
const executablePath = findChromium();
if (!executablePath) process.exit(1);
await build();
const { serve } = await import(join(root, "dist", "server", "serve.js"));
const server = await serve({ port: 0, folder: join(root, "dist", "app") });
const address = `http://127.0.0.1:${server.address().port}`;
const { chromium } = await import("playwright-core");
const browser = await chromium.launch({ executablePath });
/** By a customer who has chosen a country and seen what greets newcomers. */
const remembered = {
  "preferences:locale": "en-ae",
  "storage:@ZarnAppStore:isOnboardingCompleted": "YES",
  "storage:@ZarnAppStore:isMoneyGuideSeen": "YES",
  "storage:@ZarnAppStore:tooltip-PlpShareButton1": "YES",
};
const localStorage = Object.entries(remembered).map(([name, value]) => ({ name, value }));
const context = await browser.newContext({
  viewport: { width: 390, height: 844 },
  locale: "en-AE",
  storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
});

const shown = (page, name) => page.locator(`[data-screen="zarn.${name}"]:not([aria-hidden="true"])`);
const firstBanner = (page) => shown(page, "HomeScreen").locator('img[src*="/banner/"]').first();
const nodes = (page) => page.evaluate(() => document.querySelectorAll("*").length);

/** The home of a customer who has been there before, with nothing in the browser's cache. */
async function openHome() {
  const earlier = await context.newPage();
  await earlier.goto(address);
  await firstBanner(earlier).waitFor();
  await earlier.close();

  const page = await context.newPage();
  await page.addInitScript(countDrawnComponents);
  const network = await context.newCDPSession(page);
  await network.send("Network.enable");
  await network.send("Network.setCacheDisabled", { cacheDisabled: true });
  const kinds = new Map();
  const figures = { scriptBytes: 0, requests: 0, calls: 0 };
  network.on("Network.responseReceived", ({ requestId, type }) => kinds.set(requestId, type));
  network.on("Network.requestWillBeSent", ({ type, request }) => {
    if (type === "Image") return;
    figures.requests += 1;
    if (request.url.includes("/net/")) figures.calls += 1;
  });
  network.on("Network.loadingFinished", ({ requestId, encodedDataLength }) => {
    if (kinds.get(requestId) === "Script") figures.scriptBytes += encodedDataLength;
  });
  await page.goto(address);
  await firstBanner(page).waitFor();
  const untilUsable = { ...figures };
  await page.waitForTimeout(2000);
  return { page, untilUsable };
}

/** Runs in the page: `drawnComponents()` tells how many components React draws until it rests. */
function countDrawnComponents() {
  const components = new Set([0, 1, 11, 14, 15]);
  let drawn = 0;
  const count = (fiber, before) => {
    if (components.has(fiber.tag) && (fiber.flags & 1) !== 0) drawn += 1;
    if (before && fiber.child === before.child) return;
    for (let child = fiber.child; child; child = child.sibling) count(child, child.alternate);
  };
  let root;
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    renderers: new Map(),
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount: () => undefined,
    onPostCommitFiberRoot: () => undefined,
    onCommitFiberRoot: (_renderer, committed) => {
      root = committed;
      count(committed.current, committed.current.alternate);
    },
  };
  /** Counts until nothing has been drawn for a while, however slow the machine is. */
  window.drawnComponents = async () => {
    let total = 0;
    for (let still = 0; still < 5; still += 1) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      if (drawn > 0) still = 0;
      total += drawn;
      drawn = 0;
    }
    return total;
  };
  window.findStore = () => {
    const find = (fiber) => {
      for (let at = fiber; at; at = at.sibling) {
        const store = at.memoizedProps?.store ?? find(at.child);
        if (store?.dispatch) return store;
      }
    };
    return find(root.current);
  };
}

/** Opens all products of the shop by a link. */
async function openListing(page) {
  const answer = page.waitForResponse((response) => /catalog\/.*\/all\b/.test(response.url()));
  await page.evaluate(() => window.device.openLink("https://www.zarn.example/uae-en/all/"));
  const { hits, nbHits } = await (await answer).json();
  await page.getByText(hits[0].name).first().waitFor();
  return { offerCode: hits[0].offer_code, products: nbHits };
}

/** The first product goes into the cart: its tile changes, the cart's number, and nothing on covered screens. */
async function drawnPerAddition(page) {
  await page.evaluate(() => window.drawnComponents());
  const answer = page.waitForResponse(/add-to-cart/);
  const front = page.locator('[data-screen]:not([aria-hidden="true"])');
  await front.getByRole("button", { name: "Add to cart" }).first().click();
  await answer;
  const drawn = await page.evaluate(() => window.drawnComponents());
  // Plus and minus fold up again.
  await page.waitForTimeout(2000);
  return drawn;
}

/** One line of the cart changes while a screen full of tiles shows. */
function drawnPerCartLine(page, offerCode) {
  return page.evaluate(async (code) => {
    const store = window.findStore();
    const withLine = (state, quantity) => ({
      ...state,
      cart: { ...state.cart, itemsMap: { ...state.cart.itemsMap, [code]: { quantity } } },
    });
    store.replaceReducer((state, { type, quantity }) =>
      type === "LINE" ? withLine(state, quantity) : state,
    );
    store.dispatch({ type: "LINE", quantity: 1 });
    await window.drawnComponents();
    store.dispatch({ type: "LINE", quantity: 2 });
    return window.drawnComponents();
  }, offerCode);
}

async function scrollToEnd(page) {
  await page.mouse.move(195, 500);
  for (let still = 0, height = 0; still < 10; ) {
    await page.mouse.wheel(0, 4000);
    await page.waitForTimeout(50);
    const reached = await page.evaluate(() =>
      Math.max(...[...document.querySelectorAll("[data-screen] *")].map(({ scrollTop }) => scrollTop)),
    );
    still = reached === height ? still + 1 : 0;
    height = reached;
  }
}

/** Runs in the page: milliseconds from a press on what is called `name` until `screen` has its place. */
async function timeToOpen([name, screen]) {
  const find = () =>
    [...document.querySelectorAll(`[role="tab"], [role="button"], button`)].find(
      (control) => (control.ariaLabel ?? control.textContent).startsWith(name) && !control.closest("[inert]"),
    );
  // On a busy machine it may come later than its screen.
  while (!find()) await new Promise((resolve) => setTimeout(resolve, 50));
  const control = find();
  return new Promise((resolve) => {
    const started = performance.now();
    new MutationObserver((_changes, observer) => {
      const opened = document.querySelector(`[data-screen="zarn.${screen}"]:not([aria-hidden="true"])`);
      if (!opened) return;
      observer.disconnect();
      opened.getBoundingClientRect();
      resolve(performance.now() - started);
    }).observe(document.body, { subtree: true, attributes: true });
    control.click();
  });
}

/** In turns, as whatever else the machine does slows both down. The middle of all rounds counts. */
async function timeSwitches(page) {
  const thereAndBack = async (there, back) => {
    const time = await page.evaluate(timeToOpen, there);
    await page.waitForTimeout(200);
    await page.evaluate(timeToOpen, back);
    await page.waitForTimeout(200);
    return time;
  };
  const ratios = [];
  for (let round = 0; round < (isQuick ? 1 : 15); round += 1) {
    const tab = await thereAndBack(["Account", "AccountScreen"], ["Home", "HomeScreen"]);
    const marketplace = await thereAndBack(["Money", "MoneyHomeScreen"], ["Zarn", "HomeScreen"]);
    ratios.push(marketplace / tab);
  }
  // The way back from Money sets up all tabs anew, and those that are covered get ready a few seconds later.
  await page.waitForTimeout(6000);
  return middle(ratios);
}

/** To a tab that has been open before. Lets what came before come to rest, then says what the press draws. */
async function drawnPerTabChange(page) {
  await page.evaluate(timeToOpen, ["Account", "AccountScreen"]);
  await page.waitForLoadState("networkidle");
  await page.evaluate(timeToOpen, ["Home", "HomeScreen"]);
  await page.waitForLoadState("networkidle");
  await page.evaluate(() => window.drawnComponents());
  await page.evaluate(timeToOpen, ["Account", "AccountScreen"]);
  return page.evaluate(() => window.drawnComponents());
}

const middle = (values) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

/**
 * Runs in the page. For each exception a browser under observation looks up the place in the source, and reads all code
 * again to find it. React Native Web causes some by its rules for other browsers.
 */
function leaveOutForeignRules() {
  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    return insertRule.call(this, /:-(moz|ms)-/.test(rule) ? "none{}" : rule, index);
  };
}

/** A new page as on a cheap phone with a slow line. Nothing is in its cache. */
async function openSlowPage() {
  const page = await context.newPage();
  await page.addInitScript(leaveOutForeignRules);
  const device = await context.newCDPSession(page);
  await device.send("Network.enable");
  await device.send("Network.setCacheDisabled", { cacheDisabled: true });
  await device.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  await device.send("Network.emulateNetworkConditions", {
    offline: false,
    latency: 80,
    downloadThroughput: 1_000_000,
    uploadThroughput: 500_000,
  });
  return page;
}

async function timeUntilShown(page, path, picture) {
  const started = Date.now();
  await page.goto(address + path, { waitUntil: "commit" });
  await picture.waitFor({ timeout: 60_000 });
  await picture.evaluate((image) => image.decode());
  return Date.now() - started;
}

/** Runs in the page: milliseconds that a hundred frames of scrolling take. */
async function timeToScroll() {
  const scrolls = (element) => element.scrollHeight - element.clientHeight;
  const front = document.querySelector('[data-screen]:not([aria-hidden="true"])') ?? document;
  const [list] = [document.scrollingElement, ...front.querySelectorAll("*")].sort(
    (one, other) => scrolls(other) - scrolls(one),
  );
  const frame = () => new Promise(requestAnimationFrame);
  await frame();
  const started = performance.now();
  for (let count = 0; count < 100; count += 1) {
    list.scrollTop += 40;
    await frame();
  }
  return performance.now() - started;
}

/** The home beside a page with nothing but the home's pictures. What slows the machine down slows both. */
async function compareWithBarePage(pictures) {
  const list = pictures.map((url) => `<img src="${url}" style="display:block;width:100%;min-height:160px">`);
  await context.route("**/bare", (route) =>
    route.fulfill({ contentType: "text/html", body: `<!doctype html>${list.join("")}` }),
  );
  const ratios = { banner: [], scroll: [] };
  for (let round = 0; round < (isQuick ? 1 : 5); round += 1) {
    const [home, bare] = [await openSlowPage(), await openSlowPage()];
    const until = await timeUntilShown(home, "/", firstBanner(home));
    const bareUntil = await timeUntilShown(bare, "/bare", bare.locator("img").first());
    ratios.banner.push(until / bareUntil);
    await home.waitForTimeout(3000);
    await home.bringToFront();
    const time = await home.evaluate(timeToScroll);
    await bare.bringToFront();
    ratios.scroll.push(time / (await bare.evaluate(timeToScroll)));
    await Promise.all([home.close(), bare.close()]);
  }
  return { banner: middle(ratios.banner), scroll: middle(ratios.scroll) };
}

const { page, untilUsable } = await openHome();
const pictures = await page.evaluate(() =>
  [...document.querySelectorAll('[data-screen="zarn.HomeScreen"] img[src*="/net/"]')].map(({ src }) => src),
);
const homeNodes = await nodes(page);
const switchRatio = await timeSwitches(page);
const drawnForTab = await drawnPerTabChange(page);
const { offerCode, products } = await openListing(page);
const listingNodes = await nodes(page);
await page.waitForLoadState("networkidle");
const drawnForAddition = await drawnPerAddition(page);
const drawnForLine = await drawnPerCartLine(page, offerCode);
await scrollToEnd(page);
const listingNodesAtEnd = await nodes(page);
await page.close();
const compared = await compareWithBarePage(pictures);

const figures = {
  "script until the home is usable, compressed KiB": Math.round(untilUsable.scriptBytes / 1024),
  "requests until the home is usable, without pictures": untilUsable.requests,
  "of these, calls of the back end": untilUsable.calls,
  "nodes of the page: home at rest": homeNodes,
  "nodes of the page: listing at its start": listingNodes,
  [`nodes of the page: listing after ${products} products`]: listingNodesAtEnd,
  "components drawn when the tab changes": drawnForTab,
  "components drawn when a product goes into the cart": drawnForAddition,
  "components drawn when one line of the cart changes": drawnForLine,
  "fast marketplace switch, in plain tab changes": Number(switchRatio.toFixed(2)),
  "first banner of the home, in times of a bare page": Number(compared.banner.toFixed(2)),
  "scrolling the home, in times of a bare page": Number(compared.scroll.toFixed(2)),
};
console.table(figures);
console.log(JSON.stringify(figures));
await browser.close();
server.closeAllConnections();
server.close();

import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect, inject } from "vitest";

declare global {
  interface Window {
    written: Set<string>;
  }
}

let browser: Browser;
const open: BrowserContext[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
});
afterEach(async () => {
  await Promise.all(open.splice(0).map((context) => context.close()));
});
afterAll(() => browser.close());

export interface Phone {
  page: Page;
  /** Errors that reached the console or no one. */
  errors: string[];
}

interface Settings {
  path?: string;
  language?: "en" | "ar";
  size?: { width: number; height: number };
}

/** A phone as newly bought, with the app opened by the link that `path` stands for. */
export const newPhone = async (settings: Settings = {}): Promise<Phone> =>
  openApp(await newContext(settings), settings.path);

/**
 * A customer's phone: the welcome is long past, and the app starts at its home, or where `path` leads. Signed in,
 * it is the phone of Layla, who has ordered before.
 */
export async function usedPhone({
  os = "ios",
  isSignedIn = false,
  ...settings
}: Settings & { os?: "ios" | "android"; isSignedIn?: boolean } = {}): Promise<Phone> {
  const context = await newContext(settings, {
    "storage:@ZarnAppStore:isOnboardingCompleted": "YES",
    "preferences:locale": `${settings.language ?? "en"}-ae`,
    "phone:platform": JSON.stringify(os),
  });
  if (isSignedIn) {
    const address = `${inject("address")}/net/api-app.zarn.example/_svc/customer-v1/auth/signin`;
    await context.request.post(address, { data: { email: "layla@mail.example", password: "sunny-day-7" } });
  }
  const phone = await openApp(context, settings.path);
  if (!settings.path) await shown(phone.page, "HomeScreen").waitFor();
  return phone;
}

async function newContext(
  { language = "en", size }: Settings,
  stored: Record<string, string> = {},
): Promise<BrowserContext> {
  const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
  const context = await browser.newContext({
    viewport: size ?? { width: 390, height: 844 },
    locale: language === "ar" ? "ar-AE" : "en-AE",
    // Between eight and midnight in London it is another day there.
    timezoneId: "Asia/Dubai",
    hasTouch: true,
    storageState: { cookies: [], origins: [{ origin: inject("address"), localStorage }] },
  });
  open.push(context);
  context.setDefaultTimeout(60_000);
  await context.addInitScript(remember);
  return context;
}

/** Keeps what is written on the page, also what soon goes by itself. */
function remember(): void {
  window.written = new Set();
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      for (const { textContent } of type === "characterData" ? [target] : addedNodes)
        window.written.add(textContent?.replace(/\s+/g, " ") ?? "");
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/** Waits for words that stay for a few seconds only: where the machine is busy they may be gone before a test looks. */
export const said = (page: Page, words: string) =>
  page.waitForFunction((words) => [...window.written].some((text) => text.includes(words)), words);

/** The newest one-time code that a message has brought. Its notification is soon gone. */
export async function codeOnPhone(page: Page): Promise<string> {
  const find = () => window.device.messages().findLast(({ code }) => code)?.code;
  return String(await (await page.waitForFunction(find)).jsonValue());
}

/** Does what starts the app anew, such as `window.device.restart()`, and waits until it has. */
export const startAnew = (page: Page, action: () => unknown) =>
  Promise.all([
    page.waitForEvent("load"),
    // Where the machine is busy the page may go before it has answered.
    page.evaluate(action).catch((error) => {
      if (!String(error).includes("context was destroyed")) throw error;
    }),
  ]);

async function openApp(context: BrowserContext, path = "/"): Promise<Phone> {
  const page = await context.newPage();
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(String(error)));
  page.on("console", (message) => {
    if (message.type() === "error") errors.push(message.text());
  });
  await page.goto(inject("address") + path);
  return { page, errors };
}

/** The screen that a person sees, by its registered name. */
export const shown = (page: Page, name: string) =>
  page.locator(`[data-screen="zarn.${name}"]:not([aria-hidden="true"])`);

/** Whatever screen a person sees. */
export const front = (page: Page) => page.locator('[data-screen]:not([aria-hidden="true"])');

/** Follows a link to a page of the shop in the running app. */
export const openPath = (page: Page, path: string) =>
  page.evaluate((link) => window.device.openLink(link), `https://www.zarn.example${path}`);

/** Through the intro and the choice of country, to the tabs. */
export async function passOnboarding(page: Page, country: "KSA" | "UAE" | "Egypt" = "UAE"): Promise<void> {
  await shown(page, "OnboardingScreen").waitFor();
  const names = { KSA: /KSA|Saudi|السعودية/, UAE: /UAE|Emirates|الإمارات/, Egypt: /EGY|Egypt|مصر/ };
  const skip = page.getByRole("button", { name: /skip|تخط/i });
  const choice = page.getByRole("button", { name: names[country] });
  await skip.or(choice).first().waitFor();
  if (await skip.isVisible()) await skip.click().catch(() => undefined);
  await choice.click();
  await shown(page, "HomeScreen").waitFor({ timeout: 30_000 });
}

/** Layla, who has ordered before, signs in, and the app starts anew. */
export async function signIn(page: Page): Promise<void> {
  await startAnew(page, async () => {
    await fetch("/net/api-app.zarn.example/_svc/customer-v1/auth/signin", {
      method: "POST",
      body: JSON.stringify({ email: "layla@mail.example", password: "sunny-day-7" }),
    });
    window.device.restart();
  });
  await shown(page, "HomeScreen").waitFor();
}

export function expectNoErrors({ errors }: Phone): void {
  expect(errors).toEqual([]);
}

/*
 * Checks both halves of a faster start: using an answer that was requested before the app's code
 * arrived, and remembering what the next start should request. The first passes through
 * window.askedAhead, which ask fills as the page would, and the second through localStorage, which
 * is emptied before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { rememberPicture, takeAskedAhead } from "./askedAhead";

const url = "/net/api-app.zarn.example/_svc/whoami-v1/whoami";
const headers = { "x-mp": "zarn", "x-locale": "en-ae" };
const ask = (response: Promise<Response>, sent: Record<string, string> = headers) => {
  const answer = response.then(async (one) => ({ response: one, text: await one.text() }));
  window.askedAhead = { [url]: { headers: sent, answer } };
};
/**
 * Makes a new Response for each case, since a body can be read only once.
 */
const fine = (init?: ResponseInit) => Promise.resolve(new Response("{}", init));

beforeEach(() => localStorage.clear());

test("an answer that came ahead serves one request, in whatever order its headers stand", async () => {
  ask(fine(), { "x-locale": "en-ae", "x-mp": "zarn" });
  expect(await takeAskedAhead(url, headers)).toBe("{}");
  expect(await takeAskedAhead(url, headers)).toBeUndefined();
});

// The rows hold functions, so that the rejected promise is made inside its test and not while the
// table is read, when nothing would handle it yet.
test.each([
  ["asked in another language", () => ask(fine(), { ...headers, "x-locale": "ar-ae" })],
  ["refused", () => ask(fine({ status: 500 }))],
  ["lost", () => ask(Promise.reject(new TypeError("Failed to fetch")))],
  ["more than its body", () => ask(fine({ headers: { "x-alert": "{}" } }))],
])("one that was %s does not", async (_case, prepare) => {
  prepare();
  expect(await takeAskedAhead(url, headers)).toBeUndefined();
});

test("the next start asks for what this one needed, not for what it no longer does", async () => {
  // Nothing was asked ahead here, yet both calls are remembered. Their addresses differ only in
  // the query, so the second replaces the first.
  await takeAskedAhead(url, { ...headers, "x-locale": "ar-ae" });
  await takeAskedAhead(`${url}?lat=25`, headers);
  expect(JSON.parse(localStorage.getItem("askAhead") ?? "")).toEqual([[`${url}?lat=25`, headers]]);
});

test("the next start brings the first large picture of the server's along", () => {
  const phone = document.createElement("div");
  Object.defineProperty(phone, "clientWidth", { value: 390 });
  document.body.append(phone);
  rememberPicture(phone);
  // Half of the phone's 390 is 195. The logo is wide enough but not from /net/, the icon is too
  // narrow, the hero is kept, and the later picture finds the listener gone.
  for (const [src, width] of [
    ["/logo.png", 390],
    ["/net/cdn/icon.webp", 24],
    ["/net/cdn/hero.webp", 358],
    ["/net/cdn/later.webp", 358],
  ] as const) {
    const picture = document.createElement("img");
    picture.src = src;
    Object.defineProperty(picture, "clientWidth", { value: width });
    phone.append(picture);
    picture.dispatchEvent(new Event("load"));
  }
  expect(localStorage.getItem("pictureAhead")).toMatch(/hero\.webp$/);
});

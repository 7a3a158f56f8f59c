/*
 * Covers how pages and texts in a frame talk to the app, and how addresses in their HTML are
 * rewritten. Loaded pages are tried through `writePage` with fake windows, and given text through
 * a rendered `WebView` with message events made by hand.
 */
import { render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { type PageWindow, redirectAddresses, writePage } from "./pages";
import WebView from "./WebView";

const fakePage = () => ({ history: { replaceState: vi.fn() }, setTimeout: vi.fn() }) as unknown as PageWindow;

test("names the origin that a page was loaded from with every message", async () => {
  const say = vi.fn();
  const [shop, bank] = [fakePage(), fakePage()];
  writePage(shop, { url: "https://www.zarn.example/pay?x=1", html: "" }, { say, go: vi.fn() });
  writePage(bank, { url: "https://bank.example/3ds", html: "" }, { say, go: vi.fn() });
  // The page written last speaks first, so the expected list shows that each message carries its
  // own page's origin, not that of the latest one written.
  bank.ReactNativeWebView?.postMessage("done");
  shop.ReactNativeWebView?.postMessage("close");
  await vi.waitFor(() =>
    expect(say.mock.calls).toEqual([
      ["done", "https://bank.example"],
      ["close", "https://www.zarn.example"],
    ]),
  );
});

test("takes messages from its own frame alone, and none of a text's as another origin's", () => {
  const onMessage = vi.fn();
  render(<WebView source={{ html: "<p>Bank</p>" }} title="Bank" onMessage={onMessage} />);
  const frame = screen.getByTitle<HTMLIFrameElement>("Bank");
  expect(frame.getAttribute("sandbox")).not.toContain("allow-same-origin");
  const post = (source: Window | null, data: unknown) =>
    window.dispatchEvent(new MessageEvent("message", { data, source, origin: "https://www.zarn.example" }));
  // The first comes from the wrong window, the second from the right one but without `say`. Only
  // the third passes, and its origin is reported as "null" whatever the event claims.
  post(window, { say: "forged" });
  post(frame.contentWindow, "not meant for the app");
  post(frame.contentWindow, { say: "paid" });
  expect(onMessage.mock.calls).toEqual([[{ data: "paid", origin: "null" }]]);
});

test("leads a page's addresses to its own host and the app's others here", () => {
  // Holds a path from the root, a picture on another of the app's hosts, a relative path and a
  // foreign host. The first two move under `/net/`, the last two stay.
  const html = `<a href="/a?b=1">1</a><img src='https://cdn.zarn.example/p.png'><a href="x/y">2</a><a href="https://other.org/z">3</a>`;
  expect(redirectAddresses(html, "https://www.zarn.example/help/")).toBe(
    `<a href="/net/www.zarn.example/a?b=1">1</a><img src='/net/cdn.zarn.example/p.png'><a href="x/y">2</a><a href="https://other.org/z">3</a>`,
  );
});

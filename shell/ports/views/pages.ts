import { netUrl, phoneUrl } from "../../network";

/** A page's own addresses, which mean its host, lead there also in a frame of ours. */
export function redirectAddresses(html: string, page: string): string {
  return html.replace(
    /(\s(?:src|href|action|poster)\s*=\s*)(["'])(https?:\/\/[^"']*|\/[^"']*)\2/gi,
    (_all, name: string, quote: string, address: string) =>
      `${name}${quote}${netUrl(/^https?:|^\/\//i.test(address) || !page ? address : new URL(address, page).href)}${quote}`,
  );
}

/** What the phone calls an address that a page in a frame of ours goes to. */
export function phoneAddress(address: string, page: string): string {
  const named = phoneUrl(address);
  if (named !== address || !address.startsWith(`${window.location.origin}/`)) return named;
  return new URL(address.slice(window.location.origin.length), page).href;
}

export type PageWindow = Window & {
  ReactNativeWebView?: { postMessage(data: unknown): void };
  eval(script: string): unknown;
  navigation?: EventTarget;
};

type NavigateEvent = Event & {
  destination: { url: string };
  formData: FormData | null;
  hashChange: boolean;
  downloadRequest: string | null;
};

interface Ways {
  say(data: string, origin: string): void;
  go(url: string, body?: string): void;
}

const fieldsOf = (form: FormData) =>
  new URLSearchParams([...form].map(([name, value]) => [name, String(value)])).toString();

/**
 * Gives an empty page of this address the address and the text of one of the back end's, so that its scripts
 * find both. Wherever it wants to go next is asked of the app. Messages carry the origin that the page was
 * loaded from, whatever the page itself claims.
 */
export function writePage(page: PageWindow, { url, html }: { url: string; html: string }, ways: Ways): void {
  const { origin } = new URL(url);
  page.history.replaceState(null, "", netUrl(url));
  page.ReactNativeWebView = { postMessage: (data) => setTimeout(() => ways.say(String(data), origin)) };
  page.navigation?.addEventListener("navigate", (event) => {
    const { destination, formData, hashChange, downloadRequest, cancelable } = event as NavigateEvent;
    if (hashChange || downloadRequest !== null || !cancelable) return;
    event.preventDefault();
    ways.go(phoneAddress(destination.url, url), formData ? fieldsOf(formData) : undefined);
  });
  const text = JSON.stringify(redirectAddresses(html, url));
  // Run by the page itself: written from here it would take this page's address.
  page.setTimeout(`document.open();document.write(${text});document.close()`);
}

/**
 * Goes into pages given as text. They live in an origin of their own, so all they can do is post: what the
 * page says to the app, and where its links and forms lead.
 */
export const bridge = `<script>{
  const tell = (message) => parent.postMessage(message, "*");
  window.ReactNativeWebView = { postMessage: (data) => tell({ say: String(data) }) };
  const follow = (form, submitter) => {
    const isPost = form.method === "post";
    const fields = new URLSearchParams([...new FormData(form, submitter)]).toString();
    const url = new URL(form.action);
    if (!isPost) url.search = fields;
    tell({ go: url.href, body: isPost ? fields : undefined });
  };
  HTMLFormElement.prototype.submit = function () { follow(this); };
  addEventListener("submit", (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    follow(event.target, event.submitter);
  });
  addEventListener("click", (event) => {
    const link = event.target.closest?.("a[href]");
    if (!link || event.defaultPrevented || link.getAttribute("href").startsWith("#")) return;
    event.preventDefault();
    tell({ go: link.href });
  });
  addEventListener("message", (event) => {
    if (event.source === parent && typeof event.data?.run === "string") (0, eval)(event.data.run);
  });
}</script>`;

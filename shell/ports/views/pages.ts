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

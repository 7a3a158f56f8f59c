import { mayBeAskedAhead, takeAskedAhead } from "./askedAhead";

/** Where the browser finds what a phone asks of `url`: hosts of the app are reached through this origin. */
export function netUrl(url: string): string {
  const parts = /^(?:https?:)?\/\/([a-z0-9.-]+\.example)(?=[/?#]|$)(.*)$/is.exec(url);
  if (!parts) return url;
  const [, host = "", rest = ""] = parts;
  return `/net/${host.toLowerCase()}${rest.startsWith("/") ? "" : "/"}${rest}`;
}

/** The address that the app knows for one that `netUrl` gave. */
export function phoneUrl(url: string): string {
  const path = url.startsWith(window.location.origin) ? url.slice(window.location.origin.length) : url;
  return path.startsWith("/net/") ? `https://${path.slice("/net/".length)}` : url;
}

const photos = new Map<string, Blob>();

/** An address for a picked photo, which can be shown and also be put into a form. */
export function keepPhoto(content: Blob): string {
  const uri = URL.createObjectURL(content);
  photos.set(uri, content);
  return uri;
}

/** On a phone a form takes a local file as a record with its address. */
function takeFilesIntoForms(): void {
  const { append } = FormData.prototype;
  FormData.prototype.append = function (this: FormData, name: string, value: unknown, fileName?: string) {
    const { uri, name: ownName } = (typeof value === "object" && value ? value : {}) as Record<
      string,
      string
    >;
    const photo = photos.get(uri ?? "");
    if (photo) append.call(this, name, photo, fileName ?? ownName ?? "photo.jpg");
    else if (value instanceof Blob)
      append.call(this, name, value, ...(fileName === undefined ? [] : [fileName]));
    else (append as (name: string, value: string) => void).call(this, name, String(value));
  };
}

/** The request has its answer without having been sent. */
function finish(request: XMLHttpRequest, text: string): void {
  const answer = { readyState: XMLHttpRequest.DONE, status: 200, response: text, responseText: text };
  Object.defineProperties(request, Object.getOwnPropertyDescriptors(answer));
  for (const name of ["readystatechange", "load", "loadend"]) request.dispatchEvent(new ProgressEvent(name));
}

type Sent = (request: { url: string; method: string; body: unknown }) => void;

/**
 * From now on every request of the page is sent where `netUrl` says. `onSend` hears of each, and `onMessages`
 * when an answer tells that the shop has written to the phone by another way.
 */
export function installNetwork(onSend: Sent, onMessages: () => void): void {
  takeFilesIntoForms();
  const { open, send, setRequestHeader } = XMLHttpRequest.prototype;
  const opened = new WeakMap<
    XMLHttpRequest,
    { url: string; method: string; headers: Record<string, string> }
  >();
  XMLHttpRequest.prototype.open = function (
    this: XMLHttpRequest,
    method: string,
    url: string | URL,
    async: boolean = true,
    user?: string | null,
    password?: string | null,
  ) {
    opened.set(this, { url: String(url), method, headers: {} });
    open.call(this, method, netUrl(String(url)), async, user, password);
  };
  XMLHttpRequest.prototype.setRequestHeader = function (this: XMLHttpRequest, name, value) {
    const request = opened.get(this);
    if (request) request.headers[name.toLowerCase()] = value;
    setRequestHeader.call(this, name, value);
  };
  XMLHttpRequest.prototype.send = function (this: XMLHttpRequest, body) {
    const request = opened.get(this);
    if (request) onSend({ ...request, body });
    this.addEventListener("load", () => {
      if (this.getResponseHeader("x-messages")) onMessages();
    });
    if (request?.method !== "GET" || !mayBeAskedAhead(request.url)) return send.call(this, body);
    void takeAskedAhead(netUrl(request.url), request.headers).then((answer) => {
      if (answer === undefined) send.call(this);
      else finish(this, answer);
    });
  };

  const { fetch } = window;
  window.fetch = (input, init) => {
    const request = input instanceof Request ? input : undefined;
    const url = request?.url ?? String(input);
    onSend({ url, method: init?.method ?? request?.method ?? "GET", body: init?.body });
    const address = netUrl(url);
    if (address === url) return fetch(input, init);
    return fetch(request ? new Request(address, request) : address, init);
  };
}

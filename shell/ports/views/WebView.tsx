/*
 * Stands in for a phone's web view with an iframe that shows one of three kinds of content. HTML
 * from the app's own hosts is fetched here and written into a blank page, text is given as
 * `srcDoc`, and anything else is opened by the frame itself. `open` is the way for addresses: it
 * asks the app, notes the visit, loads and sets `shown`, whose new id mounts a new frame. When
 * that frame has loaded, `onLoad` writes the page or reports the end.
 */
import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { View } from "react-native";
import type { WebViewProps } from "../../../platform";
import { netUrl, phoneUrl } from "../../network";
import { say } from "../say";
import blank from "./blank.html?url&no-inline";
import { bridge, type PageWindow, phoneAddress, redirectAddresses, writePage } from "./pages";

/**
 * Kept whole in the history, so that going back or reloading sends the same body and headers
 * again.
 */
interface Request {
  url: string;
  body?: string;
  headers?: Record<string, string>;
}

/** What the frame shows: a page of the back end, text that the app gave, or a page of the open web. */
interface Shown {
  id: number;
  kind: "page" | "text" | "outside";
  url: string;
  html: string;
}

/**
 * `netUrl` changes the addresses of the app's own hosts, so one that comes back unchanged is
 * foreign.
 */
const isOwnHost = (url: string) => netUrl(url) !== url;

/** A phone's web view says itself that a page did not come. */
const failurePage = (url: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><body dir="auto" style="font:16px/1.5 system-ui;
  margin:0;padding:96px 32px;text-align:center;color:#1d1e24"><p>${say("This page didn't load.", "لم يتم تحميل هذه الصفحة.")}</p>
  <a style="color:#2f56c9" href="${url.replaceAll("&", "&amp;").replaceAll('"', "&quot;")}">${say("Try again", "حاول مرة أخرى")}</a>`;

/**
 * A body, even an empty one, makes this a form POST. The caller's headers are spread last and win
 * over the defaults. `html` stays undefined for an answer that is not HTML.
 */
async function load({ url, body, headers }: Request): Promise<{ answer: Response; html?: string }> {
  const answer = await fetch(url, {
    method: body === undefined ? "GET" : "POST",
    headers: {
      accept: "text/html",
      ...(body !== undefined && { "content-type": "application/x-www-form-urlencoded" }),
      ...headers,
    },
    body,
  });
  const isPage = /\bhtml\b/.test(answer.headers.get("content-type") ?? "");
  return { answer, html: isPage ? await answer.text() : undefined };
}

export default function WebView(props: WebViewProps) {
  const { ref, source, style, title } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [shown, setShown] = useState<Shown>();
  const visited = useRef<Request[]>([]);
  // Number of the newest opening. An answer that finds a higher number here came too late and is
  // dropped.
  const latest = useRef(0);
  const handlers = useRef(props);
  handlers.current = props;

  const tell = (url: string, loading: boolean, title = "") =>
    handlers.current.onNavigationStateChange?.({
      url,
      title,
      loading,
      canGoBack: visited.current.length > 1,
    });

  const open = async (request: Request) => {
    const { onShouldStartLoadWithRequest, onError, onHttpError } = handlers.current;
    // Asked before anything changes, so a refusal leaves the history and a running load as they
    // were.
    if (onShouldStartLoadWithRequest?.({ url: request.url }) === false) return;
    latest.current += 1;
    const id = latest.current;
    // Comes before `tell`, which counts the history: with the second visit in it, `canGoBack` is
    // already true.
    visited.current.push(request);
    tell(request.url, true);
    if (!isOwnHost(request.url)) {
      setShown({ id, kind: "outside", url: request.url, html: "" });
      return;
    }
    try {
      const { answer, html } = await load(request);
      if (id !== latest.current) return;
      const url = phoneUrl(answer.url);
      // After a redirect the app is asked about the final address too, and may refuse it before it
      // is shown.
      if (url !== request.url) {
        if (onShouldStartLoadWithRequest?.({ url }) === false) return;
        tell(url, true);
      }
      if (!answer.ok) onHttpError?.({ statusCode: answer.status, url });
      // Something other than HTML, such as a PDF, is left for the frame to open by its address.
      const kind = html === undefined ? "outside" : "page";
      setShown({ id, kind, url, html: html ?? "" });
    } catch (error) {
      if (id !== latest.current) return;
      onError?.({ description: String(error) });
      setShown({ id, kind: "text", url: request.url, html: failurePage(request.url) });
    }
  };

  const goBack = () => {
    // The first pop drops the current page, the second takes the one before, which `open` pushes
    // again: from A, B the history becomes A.
    visited.current.pop();
    const before = visited.current.pop();
    if (before) open(before);
  };

  const key = "uri" in source ? source.uri : source.html;
  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal source is the same page
  useEffect(() => {
    visited.current = [];
    if ("uri" in source) {
      open({ url: source.uri, headers: source.headers });
      return;
    }
    // Takes a new number, so that a page still loading can't replace this text.
    latest.current += 1;
    setShown({ id: latest.current, kind: "text", url: "", html: source.html });
  }, [key]);

  // Pages given as text speak through messages; whatever else a frame may post is not meant for the app.
  useEffect(() => {
    const hear = ({ source: from, data }: MessageEvent) => {
      if (shown?.kind !== "text" || from !== frame.current?.contentWindow) return;
      if (typeof data?.say === "string") handlers.current.onMessage?.({ data: data.say, origin: "null" });
      if (typeof data?.go === "string") open({ url: phoneAddress(data.go, ""), body: data.body });
    };
    window.addEventListener("message", hear);
    return () => window.removeEventListener("message", hear);
  });

  const run = (script: string) => {
    const page = frame.current?.contentWindow as PageWindow | null | undefined;
    // A page shares this origin, so its `eval` can be called directly. Text has an opaque origin,
    // which only a message reaches and which can't be named as a target, hence the "*".
    if (shown?.kind === "page") page?.eval(script);
    if (shown?.kind === "text") page?.postMessage({ run: script }, "*");
  };

  useImperativeHandle(ref, () => ({
    injectJavaScript: run,
    goBack,
    reload() {
      const current = visited.current.pop();
      if (current) open(current);
    },
  }));

  const written = useRef(0);
  const onLoad = () => {
    if (!shown) return;
    const page = frame.current?.contentWindow as PageWindow | null | undefined;
    // A page's frame loads twice: first the blank document, into which the page is written, then
    // the written page itself. The noted id lets the second load pass on to the reporting below.
    if (shown.kind === "page" && page && written.current !== shown.id) {
      written.current = shown.id;
      writePage(page, shown, {
        say: (data, origin) => handlers.current.onMessage?.({ data, origin }),
        go: (url, body) => open({ url, body }),
      });
      return;
    }
    if (handlers.current.injectedJavaScript) run(handlers.current.injectedJavaScript);
    // Escape leaves the page, also from within it.
    if (shown.kind === "page") {
      // Key events don't cross from a frame's document into the one around it, so Escape is sent
      // again from the frame element.
      page?.addEventListener("keydown", ({ key }) => {
        if (key === "Escape")
          frame.current?.dispatchEvent(new KeyboardEvent("keydown", { key, bubbles: true }));
      });
    }
    tell(shown.url, false, shown.kind === "page" ? page?.document.title : "");
    handlers.current.onLoadEnd?.();
  };

  return (
    <View style={style}>
      {shown ? (
        <iframe
          key={shown.id}
          ref={frame}
          title={title ?? "Web page"}
          src={shown.kind === "page" ? blank : shown.kind === "outside" ? netUrl(shown.url) : undefined}
          srcDoc={shown.kind === "text" ? bridge + redirectAddresses(shown.html, "") : undefined}
          // Pages of the back end share its cookies. Text given by the app may come from anywhere.
          sandbox={`allow-scripts allow-forms allow-popups allow-modals${shown.kind === "text" ? "" : " allow-same-origin"}`}
          allow="autoplay; fullscreen; payment"
          onLoad={onLoad}
          style={{ position: "absolute", inset: 0, width: "100%", height: "100%", border: 0 }}
        />
      ) : null}
    </View>
  );
}

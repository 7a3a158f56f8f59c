declare global {
  interface Window {
    /** What index.html has asked for while the app's code was still on its way, by address. */
    askedAhead?: Record<string, { headers: Headers; answer: Promise<Answer> }>;
  }
}
interface Answer {
  response: Response;
  text: string;
}
type Headers = Record<string, string>;

/** The home waits for these answers, one after the other. */
const awaited = /\/(whoami-v1\/whoami|catalog\/api\/v3\/u\/)(\?.*)?$/;
const STORED = "askAhead";

const sorted = (headers: Headers) => JSON.stringify(Object.entries(headers).sort());

/** Lets the next start ask for it at once. What has changed by then is asked for anew. */
function remember(url: string, headers: Headers): void {
  try {
    const known: [string, Headers][] = JSON.parse(localStorage.getItem(STORED) ?? "[]");
    const path = url.split("?")[0];
    const others = known.filter(([other]) => other.split("?")[0] !== path);
    localStorage.setItem(STORED, JSON.stringify([...others, [url, headers]]));
  } catch {
    // The next start is slower.
  }
}

export const mayBeAskedAhead = (url: string): boolean => awaited.test(url);

/** The text that came ahead for this very request. It serves once, and only where it is all there is to the answer. */
export async function takeAskedAhead(url: string, headers: Headers): Promise<string | undefined> {
  remember(url, headers);
  const asked = window.askedAhead?.[url];
  delete window.askedAhead?.[url];
  if (!asked || sorted(asked.headers) !== sorted(headers)) return undefined;
  const answer = await asked.answer.catch(() => undefined);
  const isPlain =
    answer?.response.ok && ![...answer.response.headers.keys()].some((name) => name.startsWith("x-"));
  return isPlain ? answer?.text : undefined;
}

/** The first large picture that this start shows comes with the next one's code. */
export function rememberPicture(phone: HTMLElement): void {
  const remember = ({ target }: Event) => {
    if (!(target instanceof HTMLImageElement) || !target.src.includes("/net/")) return;
    if (target.clientWidth < phone.clientWidth / 2) return;
    document.removeEventListener("load", remember, true);
    try {
      localStorage.setItem("pictureAhead", target.src);
    } catch {
      // The next start is slower.
    }
  };
  document.addEventListener("load", remember, true);
}

/*
 * Learns which requests the app's services make by running them. The type checker gives each
 * function's signature, Samples makes arguments from it, and an adapter in the HTTP clients
 * records each request and answers with an empty record, so nothing is sent. Every function is
 * tried in each marketplace, first as a customer and then as a guest, and requests with the same
 * method and path become one entry. The chosen marketplace, the base address, the store and the
 * list of heard requests are shared by all tries, so these must run one after another.
 */
import type { InternalAxiosRequestConfig } from "axios";
import type { Signature } from "typescript/sync";
import { SignatureKind } from "typescript/sync";
import { moneyHttpClient } from "../../marketplaces/money/moneyHttpClient";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient, setBaseUrl } from "../../src/api/ApiClient";
import { Marketplace } from "../../src/marketplace/Marketplace";
import type { MarketplaceKey } from "../../src/marketplace/MarketplaceContext";
import { type AppStore, appStore } from "../../src/store/appStore";
import { Samples, textOf } from "./samples";
import type { Sources } from "./sources";

/**
 * One method and path, merged from all tries that asked for it.
 */
export interface Call {
  method: string;
  /** With names in braces where values stand. */
  address: string;
  /** Where it is not that of the marketplace. */
  host?: string;
  /**
   * The type of the body in the words of the sources; undefined if the request had none.
   */
  sends?: string;
  answers: string;
  comment: string;
  /** The app has it ready, and nothing in it asks for it. */
  isUnused?: boolean;
  /** Of the marketplaces where it is made. */
  marketplaces: MarketplaceKey[];
}

export interface Service {
  name: string;
  file: string;
  calls: Call[];
  /** Its functions that asked no server when they were tried. */
  silent: string[];
}

/**
 * Without the eager option each entry is a function that loads its module, so a service is
 * imported only when its turn comes.
 */
const services = import.meta.glob<Record<string, unknown>>("../../{src,marketplaces}/**/*Service.ts");
/**
 * Also the order of the tries: the first marketplace where a call is heard gives its address and
 * body.
 */
export const marketplaces: readonly MarketplaceKey[] = [
  "zarn",
  "food",
  "zarninstant",
  "rerududire",
  "daily",
  "money",
];

/**
 * Holds just these fields of the store; the cast hides that the rest is absent. Each marketplace
 * has a selected address, so that functions which need one get as far as their request.
 */
const customers = {
  getState: () => ({
    whoami: {
      data: { experiences: marketplaces.map((name) => ({ name, selectedAddress: { addressCode: "A1" } })) },
    },
    settings: {},
  }),
} as unknown as AppStore;

/**
 * Axios turns records into JSON text before the adapter sees them. Other bodies, such as FormData,
 * pass through as they are.
 */
const parse = (body: unknown) => (typeof body === "string" ? JSON.parse(body) : body);

/** Calls every function of every service with samples, and writes down what each asks the server. */
export async function findCalls(sources: Sources, root: string): Promise<Service[]> {
  providePlatform(fakePlatform());
  let heard: InternalAxiosRequestConfig[] = [];
  for (const client of [ApiClient, moneyHttpClient]) {
    // The adapter is the last step of an axios request, so the config heard here already carries
    // what defaults and request interceptors added.
    client.defaults.adapter = async (config) => {
      heard.push(config);
      return { data: {}, status: 200, statusText: "", headers: {}, config };
    };
  }

  async function tryOut(work: (...values: unknown[]) => unknown, values: unknown[]) {
    // A new array rather than an emptied one: the list returned by the try before stays whole.
    heard = [];
    const patience = new Promise((resolve) => setTimeout(resolve, 100));
    // Starting inside then() turns an immediate throw into a rejection too. Failures are dropped,
    // since the empty answer may well break a function after its request, and the request is all
    // that counts. A function that never settles is left after 100 ms.
    await Promise.race([Promise.resolve().then(() => work(...values)), patience]).catch(() => undefined);
    return heard;
  }

  async function callsOf(work: (...values: unknown[]) => unknown, signature: Signature, comment: string) {
    const { checker } = sources;
    const samples = new Samples(checker);
    const parameters = signature.getParameters().map((parameter) => {
      const declaration = parameter.valueDeclaration?.resolve();
      // Tells from the source text whether a parameter may be left out: "id?: string", "page = 1"
      // and "page: number = 1" match, "id: string" doesn't.
      const canMiss = /^\w+\??( = |: [^=]* = )|^\w+\?/.test(declaration?.getText() ?? "");
      // Made once per function, so every try sends the same marks and equal paths compare as equal
      // below.
      return { canMiss, value: samples.make(checker.getTypeOfSymbol(parameter), parameter.name, canMiss) };
    });
    const answers = answerOf(sources, signature);
    const calls = new Map<string, Call>();
    for (const marketplace of marketplaces) {
      Marketplace._selectedMarketplace = marketplace;
      setBaseUrl();
      // A customer with an address who says all there is to say, and a guest who says the least.
      for (const isCustomer of [true, false]) {
        appStore.set(isCustomer ? customers : undefined);
        const values = parameters.map(({ canMiss, value }) => (canMiss && !isCustomer ? undefined : value));
        for (const config of await tryOut(work, values)) {
          const url = new URL(ApiClient.getUri(config), config.baseURL);
          // A request sent under another method is listed by the one that its override header
          // names.
          const method = String(config.headers.get("X-HTTP-Method-Override") ?? config.method).toUpperCase();
          // The query is no part of the key. If a customer asks for /items?page=~0~ and a guest
          // for /items, they share one entry, which keeps the customer's fuller address because
          // that try comes first.
          const key = `${method} ${url.pathname}`;
          const call: Call = calls.get(key) ?? {
            method,
            address: samples.readAddress(decodeURIComponent(`${url.pathname}${url.search}`)),
            sends: config.data === undefined ? undefined : samples.read(parse(config.data)),
            answers,
            comment,
            marketplaces: [],
          };
          if (url.origin !== ApiClient.defaults.baseURL) call.host = url.host;
          if (!call.marketplaces.includes(marketplace)) call.marketplaces.push(marketplace);
          calls.set(key, call);
        }
      }
    }
    return [...calls.values()];
  }

  const found: Service[] = [];
  for (const [path, load] of Object.entries(services)) {
    const file = path.replace("../../", "");
    // The checker finds files by their full path. A file that the program doesn't hold, or that is
    // no module, is skipped.
    const source = sources.program.getSourceFile(`${root}/${file}`);
    const module = source && sources.checker.getSymbolAtLocation(source);
    if (!module) continue;
    const exports = await load();
    for (const symbol of sources.checker.getExportsOfModule(module)) {
      const service = exports[symbol.name] as Record<string, unknown> | undefined;
      // Exported types have a symbol but no value when the module runs, so they drop out here with
      // everything not named as a service.
      if (!/Service$/.test(symbol.name) || typeof service !== "object") continue;
      const entry: Service = { name: symbol.name, file, calls: [], silent: [] };
      for (const member of sources.checker.getPropertiesOfType(sources.checker.getTypeOfSymbol(symbol))) {
        const type = sources.checker.getTypeOfSymbol(member);
        // Of an overloaded function only the first signature is tried.
        const [signature] = sources.checker.getSignaturesOfType(type, SignatureKind.Call);
        const work = service[member.name];
        if (!signature || typeof work !== "function") continue;
        const comment = member.getDocumentationComment(sources.checker);
        // Bound to its service, because a function taken off its object would lose "this".
        const calls = await callsOf(work.bind(service), signature, comment);
        if (calls.length === 0) entry.silent.push(member.name);
        const isUnused = !sources.isAsked(symbol.name, member.name, `${root}/${file}`);
        entry.calls.push(...calls.map((call) => ({ ...call, isUnused })));
      }
      found.push(entry);
    }
  }
  return found;
}

/** The body of the answer that the function's promise holds. */
function answerOf({ checker }: Sources, signature: Signature): string {
  const answer = checker.getAwaitedType(signature.getReturnType());
  // An axios response holds its body under "data"; an answer without that property is told as a
  // whole.
  const body = answer?.getProperty("data");
  const type = body ? checker.getTypeOfSymbol(body) : answer;
  // A type parameter that nobody has filled in is told by its default, or as "unknown" if it has
  // none.
  const given = type?.isTypeParameter() ? checker.getDefaultFromTypeParameter(type) : type;
  return given ? textOf(checker, given) : "unknown";
}

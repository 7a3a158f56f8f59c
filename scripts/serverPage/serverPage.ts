/*
 * Turns the calls found in the app's services into one Markdown page. writeServerPage opens the
 * sources, lets findCalls collect the calls, and joins the introduction, the hosts, a section for
 * each service that asks something, and the types those calls mention. The sources stay open until
 * the page is joined, because describeTypes still looks types up in them.
 */
import { ApiClient, setBaseUrl } from "../../src/api/ApiClient";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { type Call, findCalls, marketplaces, type Service } from "./calls";
import { openSources, type Sources } from "./sources";

const intro = `# What the app asks of its servers

For whoever brings a server of their own. \`node scripts/serverPage.mjs\` wrote this page from the app's services: it calls each of their functions and writes down what goes out. \`{names}\` in an address stand for values. What comes back is what the app reads, each record as the sources declare it, below: members with a question mark may be missing. \`any\` and \`unknown\` are read piece by piece, or not at all.

A refusal is an HTTP error with \`{ "error": "a text for the customer" }\`. DELETE goes out as a POST with the header \`X-HTTP-Method-Override: DELETE\`. Rows of a page may name further addresses, which the app asks as they stand.
`;

function hosts(): string {
  const rows = marketplaces.map((marketplace) => {
    // setBaseUrl takes no argument, so the marketplace is selected first and the address is then
    // read back from ApiClient. The last marketplace stays selected, which is why this runs after
    // findCalls has finished.
    Marketplace._selectedMarketplace = marketplace;
    setBaseUrl();
    return `- ${marketplace}: ${ApiClient.defaults.baseURL}`;
  });
  return `The host is that of the marketplace, where no other is named:\n\n${rows.join("\n")}\n`;
}

function describeCall({
  comment,
  method,
  address,
  host,
  marketplaces: places,
  isUnused,
  sends,
  answers,
}: Call): string {
  // Each entry is a text or something falsy that the filter drops. A call to api-food that is
  // unused ends in "(host api-food; the app never sends it)".
  const notes = [
    host && `host ${host}`,
    places.length < marketplaces.length && `only in ${places.join(", ")}`,
    isUnused && "the app never sends it",
  ].filter(Boolean);
  return [
    comment && `// ${comment.replace(/\s*\n\s*/g, " ")}`,
    `${method} ${address}${notes.length > 0 ? `   (${notes.join("; ")})` : ""}`,
    sends && `  sends    ${sends}`,
    `  answers  ${answers}`,
  ]
    .filter(Boolean)
    .join("\n");
}

const describeService = ({ name, file, calls }: Service) =>
  `## ${name}\n\nFrom \`${file}\`.\n\n\`\`\`ts\n${calls.map(describeCall).join("\n\n")}\n\`\`\`\n`;

/** Every type that the calls name, and those that these name in turn. */
function describeTypes(sources: Sources, services: readonly Service[], root: string): string {
  const found = new Map<string, { name: string; file: string; text: string }>();
  const add = (text: string, file: string) => {
    // Doc comments are cut out first, so that a capitalised word in prose pulls in no type. The
    // pattern wants two characters at least, which passes over a type parameter such as T.
    for (const [name] of text.replace(/\/\*\*[\s\S]*?\*\//g, "").matchAll(/\b[A-Z]\w+/g)) {
      const type = sources.findType(name, file);
      if (!type || found.has(`${name} ${type.file}`)) continue;
      // Recorded before its own text is searched: types that mention themselves or each other
      // would otherwise recurse without end. The file is part of the key, so types of one name
      // from two files both get an entry.
      found.set(`${name} ${type.file}`, { name, ...type });
      add(type.text, type.file);
    }
  };
  for (const { calls, file } of services) {
    for (const { sends = "", answers } of calls) add(`${sends} ${answers}`, `${root}/${file}`);
  }
  const types = [...found.values()].sort((one, other) => one.name.localeCompare(other.name));
  const entries = types.map(
    ({ name, file, text }) =>
      `### ${name}\n\nFrom \`${file.replace(`${root}/`, "")}\`.\n\n\`\`\`ts\n${text}\n\`\`\`\n`,
  );
  return `## The records\n\n${entries.join("\n")}`;
}

/** The page of all calls, and the functions of services that asked nothing when they were tried. */
export async function writeServerPage(root: string): Promise<{ page: string; silent: string[] }> {
  const sources = openSources(root);
  try {
    const services = await findCalls(sources, root);
    // Services without calls get no section, but their functions still count in the silent list,
    // which is taken from all services.
    const asking = services.filter(({ calls }) => calls.length > 0);
    return {
      page: [intro, hosts(), ...asking.map(describeService), describeTypes(sources, asking, root)].join("\n"),
      silent: services.flatMap(({ name, silent }) => silent.map((work) => `${name}.${work}`)),
    };
  } finally {
    sources.close();
  }
}

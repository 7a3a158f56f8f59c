/*
 * Answers a request for a shelf, a selection or a search of the quick shop with its products,
 * filters, pills, sorting and paging. instantListing reads the loose fields into a query, turns
 * the chosen filters into one test per attribute, and lets the catalogue find the candidates
 * before those tests narrow them. The tests are shared by the hits and by the counts beside the
 * filters, so they have to be complete before either is worked out. The rows, the side bar and the
 * pills are then built from the same results. An address takes the same way once its category and
 * brand have been moved among the filters.
 */
import type {
  InstantCustomPill,
  InstantFilterAttribute,
  InstantListing,
  InstantNavPill,
  InstantSortAttribute,
} from "../../marketplaces/instant/listing/InstantListing";
import { brands } from "../catalog/brands";
import { find, priceNow } from "../catalog/find";
import { type Category, categories, isIn, type Product } from "../catalog/products";
import { codes, type Query, readQuery, writeAddress } from "../catalog/query";
import { choices } from "../grocery/choices";
import { aisles } from "../grocery/listing";
import { type Call, type Fields, isRecord } from "../http";
import { campaignBanner, productRow, speakTo } from "../pages/pieces";
import type { CmsSection } from "../pages/records";
import { pictures } from "../pictures/addresses";
import type { CampaignName } from "../pictures/campaigns";
import type { Words } from "../words";
import { instantHitOf } from "./hits";

/**
 * These serve at once as keys in the request's f, as attribute codes in the answer and as names in
 * the record of tests, so the three have to agree.
 */
const [PRICE, BRAND] = ["filter_attr_price", "filter_attr_brand"] as const;

/**
 * A test sees the product alone. What depends on the country is bound in when the attributes are
 * built for a call.
 */
type Test = (product: Product) => boolean;

interface Attribute {
  code: string;
  title: Words;
  options: readonly { code: string; name: Words; test: Test }[];
}

/** What the quick shop's goods can be narrowed by, beside their price. */
const attributesIn = ({ country }: Call): Attribute[] => [
  {
    code: BRAND,
    title: { en: "Brand", ar: "العلامة التجارية" },
    options: Object.entries(brands).map(([code, name]) => ({
      code,
      name,
      // The code is the key in brands, so a product's brand is compared by key and not by its
      // translated name.
      test: ({ brand }) => brand === code,
    })),
  },
  ...choices.map(({ code, name, options }) => ({
    code: `filter_attr_${code}`,
    title: name,
    options: options
      // Everything here has to be eaten some day.
      .filter((option) => option.code !== "today")
      .map((option) => ({
        code: option.code,
        name: option.name,
        // The grocery choices expect more than a product, so the rest is filled in here: isSoon is
        // fixed to false and the country comes from the call.
        test: (product: Product) => option.test({ product, isSoon: false }, country),
      })),
  })),
];

/** Two texts, of which either may be empty. */
function boundsIn(value: unknown): [least: number, most: number] {
  // A value that isn't a list counts as two empty texts, which means no bounds at all.
  const [least = "", most = ""] = Array.isArray(value) ? value : [];
  // An empty upper text would become 0 as a number and shut out whatever costs something, so it
  // stands for infinity instead. For example, ["10", ""] gives 10 to infinity, and ["", "50"]
  // gives 0 to 50.
  return [Number(least) || 0, most === "" ? Number.POSITIVE_INFINITY : Number(most)];
}

/** The shelf itself, where its department is named beside it. */
function shelfIn(f: Fields): Category | undefined {
  // Codes that name no category are dropped here, so an unknown one acts as if no shelf was asked
  // for.
  const named = codes(f.category).flatMap((code) => categories.get(code) ?? []);
  // A category with a parent wins wherever it stands in the list. The answer's search.f sends back
  // the department followed by its shelf, and this reads that pair as the shelf again.
  return named.find(({ parent }) => parent) ?? named[0];
}

/**
 * Gives a heading, an entry for the whole department and one for each of its children. The same
 * department is shown whether it or one of its shelves was asked for, and just the selected entry
 * differs. Without a shelf there is no bar, which also changes the layout further down.
 */
function sideBar(shelf: Category | undefined, call: Call): InstantNavPill[] {
  const department = shelf?.parent ?? shelf;
  if (!department) return [];
  const { language } = call;
  const say = speakTo(call);
  return [
    {
      code: "category",
      name: department.name[language],
      filterName: say("You're in", "أنت في"),
      isSticky: true,
    },
    {
      code: department.code,
      name: say("All", "الكل"),
      filter: "category",
      f: { category: [department.code] },
      isSelected: shelf === department,
      imageKeyV2: pictures.emoji(department.icon),
    },
    ...department.children.map(({ code, name, icon }) => ({
      code,
      name: name[language],
      filter: "category",
      parentCode: department.code,
      isSelected: code === shelf?.code,
      imageKeyV2: pictures.emoji(icon),
    })),
  ];
}

/**
 * Both price entries share the same by, so a sort is recognised by by and dir together. Popularity
 * is the one marked as selected when the request names no sort.
 */
const sorts: readonly { by: string; dir: "asc" | "desc"; title: Words }[] = [
  { by: "popularity", dir: "desc", title: { en: "Popularity", ar: "الرواج" } },
  { by: "price", dir: "asc", title: { en: "Price: lowest first", ar: "السعر: الأقل أولًا" } },
  { by: "price", dir: "desc", title: { en: "Price: highest first", ar: "السعر: الأعلى أولًا" } },
  { by: "new_arrivals", dir: "desc", title: { en: "Newest: first", ar: "الأحدث: أولًا" } },
];

/** What the shop says among the products of a department. */
const campaignOf: Record<string, CampaignName> = {
  fresh: "fruit-basket",
  pantry: "breakfast-table",
  treats: "movie-night",
  care: "clean-sweep",
};

/** Rows of products, with a word from the shop after the first few. */
function rowsOf(products: Product[], perRow: number, page: number, call: Call): CmsSection[] {
  // Seven products at three a row make three rows, the last with one product. The place given to a
  // hit counts on over the rows: the third product of the second row gets 1 * 3 + 2 = 5. The
  // module index moves on by 100 a page, so row 3 of page 2 is 103 and doesn't meet a row of page
  // 1 while a page has at most 100 rows.
  const rows = Array.from({ length: Math.ceil(products.length / perRow) }, (_, row) => ({
    type: "instantProductBox" as const,
    products: products
      .slice(row * perRow, (row + 1) * perRow)
      .map((product, place) => instantHitOf(product, call, row * perRow + place)),
    numPerRow: perRow,
    instantProductsModuleIndex: (page - 1) * 100 + row,
    outerSpacing: { top: 4, bottom: 4 },
  }));
  // The first product's department decides for the whole page. An empty page, a category without a
  // parent or a department missing from the record above falls back to the last name here.
  const campaign = campaignOf[products[0]?.category.parent?.code ?? ""] ?? "cool-down";
  const banner = {
    type: "bannerModuleStrip" as const,
    outerSpacing: { top: 4, bottom: 4 },
    banners: [campaignBanner(campaign, "strip", call, "instant-listing")],
  };
  // The banner goes after the third row, on the first page alone, and needs at least five rows.
  // That means 13 products at three a row, or 9 at two.
  const modules = page === 1 && rows.length > 4 ? [...rows.slice(0, 3), banner, ...rows.slice(3)] : rows;
  return [{ position: "top", modules }];
}

/** Where nothing is found at all, what most people like. */
const favourites = (q: string, call: Call): CmsSection[] => [
  {
    position: "top",
    modules: [
      productRow(
        call,
        { en: `Nothing for “${q}” today. How about these?`, ar: `لا نتائج لـ«${q}». ما رأيك بهذه؟` },
        "/all",
      ),
      productRow(call, { en: "Price drops", ar: "أسعار أقل" }, "/deals"),
    ],
  },
];

/** A shelf, a selection or a search of the quick shop's, whether by its address or as the app asked for it. */
export function instantListing(fields: Fields, call: Call) {
  const { country, language } = call;
  const say = speakTo(call);
  // From here on f is a record even if the request sent something else, so the lookups by
  // attribute code below need no further checks.
  const f = isRecord(fields.f) ? fields.f : {};
  // The sort is taken out so that spreading the other fields can't bring it back into the query
  // when popularity was asked for.
  const { sort, ...asked } = fields;
  const chosenSort = isRecord(sort) ? sort : undefined;
  // The last three entries have to follow the spread, because they blank what the request sent.
  // Categories, brands and other filters are applied by the tests below, and the counts need the
  // products from before that narrowing.
  const query: Query = readQuery({
    ...asked,
    // The most popular come first, whichever way is asked for.
    ...(chosenSort && chosenSort.by !== "popularity" && { sort: chosenSort }),
    f: {},
    category: [],
    brand: [],
  });
  const shelf = shelfIn(f);
  const attributes = attributesIn(call);
  const [least, most] = boundsIn(f[PRICE]);

  // The tests are keyed by attribute code so that one can be left out by name when its own options
  // are counted. Without a shelf the category test lets everything through.
  const tests: Record<string, Test> = {
    category: (product) => !shelf || isIn(product, shelf.code),
    // Both bounds are included, and without a chosen range they are 0 and infinity.
    [PRICE]: (product) => priceNow(product, country) >= least && priceNow(product, country) <= most,
  };
  // Options of one attribute widen the choice, while different attributes narrow it: two brands
  // and one other choice give products of either brand that also fit the choice. An attribute with
  // no known option chosen gets no test, so an unknown code doesn't empty the listing.
  for (const { code, options } of attributes) {
    const chosen = options.filter((option) => codes(f[code]).includes(String(option.code)));
    if (chosen.length > 0) tests[code] = (product) => chosen.some(({ test }) => test(product));
  }
  // In a shelf's own order, where there is one.
  const all = find({ ...query, category: shelf ? [shelf.code] : [] }, call).products;
  // This search leaves the shelf out, so the aisle counts at the end stay the same whichever shelf
  // is open and whatever filters are chosen.
  const everywhere = find(query, call).products;
  // The tests are read when this is called, so the calls have to come after the loop above. A
  // second argument names the one test to leave out, which the counts need.
  const passing = (among: Product[], skipped = "") =>
    among.filter((product) =>
      Object.entries(tests).every(([name, test]) => name === skipped || test(product)),
    );
  // The hits, the rows, the number of pages and the total all come from this list.
  const found = passing(all);

  const optionsOf = ({ code, options }: Attribute) => {
    // An attribute's own test is skipped for its counts. With five products of one brand and three
    // of another, choosing the first still shows 3 beside the second instead of 0.
    const without = passing(all, code);
    return options.flatMap((option) => {
      const count = without.filter(option.test).length;
      // An option that would find nothing is left out, even if it is chosen.
      return count > 0 ? [{ code: option.code, title: option.name[language], count }] : [];
    });
  };
  // The price test is skipped for the same reason: the ends of the range must not shrink to what
  // the customer has just picked.
  const prices = passing(all, PRICE).map((product) => priceNow(product, country));
  // Rounding outwards keeps the cheapest and dearest products inside: 4.25 to 18.5 becomes 4 to
  // 19. Without prices, Math.min and Math.max would give infinities, hence the zeros. The
  // customer's own bounds appear just where they narrow something, and an infinite one couldn't be
  // written as JSON anyway.
  const bounds = {
    minDefault: prices.length > 0 ? Math.floor(Math.min(...prices)) : 0,
    maxDefault: prices.length > 0 ? Math.ceil(Math.max(...prices)) : 0,
    ...(least > 0 && { minUser: least }),
    ...(Number.isFinite(most) && { maxUser: most }),
  };
  const hasPrice = least > 0 || Number.isFinite(most);
  // An attribute without options left stays in the list while something in it is chosen. Price
  // comes last and carries bounds in place of options, which is why the pills below assume an
  // empty list for it.
  const filterAttributes: InstantFilterAttribute[] = [
    ...attributes
      .map((attribute) => ({
        code: attribute.code,
        title: attribute.title[language],
        options: optionsOf(attribute),
      }))
      .filter(({ code, options }) => options.length > 0 || codes(f[code]).length > 0),
    { code: PRICE, title: say("Price", "السعر"), data: bounds },
  ];
  // One pill for each option still on offer. Brands are left out because they share a single
  // dropdown.
  const singles = filterAttributes.flatMap(({ code, options = [] }): InstantCustomPill[] =>
    code === BRAND
      ? []
      : options.map((option) => ({
          type: "single",
          title: option.title,
          attributeCode: code,
          optionCode: option.code,
          isSelected: codes(f[code]).includes(String(option.code)),
        })),
  );
  // This is undefined when no brand has products left and none is chosen, and then the dropdown is
  // missing too.
  const brandFilter = filterAttributes.find(({ code }) => code === BRAND);
  // The order is two single pills, brand, price, then the remaining single pills.
  const customPills: InstantCustomPill[] = [
    ...singles.slice(0, 2),
    ...(brandFilter
      ? [
          {
            type: "dropdown",
            title: brandFilter.title,
            attributeCode: BRAND,
            options: brandFilter.options,
            countSelected: codes(f[BRAND]).length,
            isSelected: codes(f[BRAND]).length > 0,
          },
        ]
      : []),
    { type: "price", title: say("Price", "السعر"), attributeCode: PRICE, isSelected: hasPrice, ...bounds },
    ...singles.slice(2),
  ];
  // Each chosen code counts as one and a price range as one, however many bounds it has: two
  // brands and a range make 3. The shelf isn't counted.
  const selectedCount =
    attributes.reduce((count, { code }) => count + codes(f[code]).length, 0) + Number(hasPrice);

  // A search or a collection runs across departments, so it gets no side bar even if a shelf was
  // named. The bar takes room, so rows hold two products beside it and three without it.
  const navPills = query.q || query.collection ? [] : sideBar(shelf, call);
  const isNarrow = navPills.length > 0;
  // Page 3 at 20 a page starts at 40. The same number is added to the index of the hits, so their
  // places run on from page to page.
  const start = (query.page - 1) * query.limit;
  const shown = found.slice(start, start + query.limit);
  // The filters were blanked before the query was read, so the shelf alone is put back into the
  // address.
  const canonical_url = writeAddress({ ...query, category: shelf ? [shelf.code] : [] });
  // The favourites appear if the search itself found nothing in the shelf. A search that is
  // emptied by filters keeps its empty rows, so the customer still sees that the filters are the
  // cause. A chosen sort without a direction is taken as descending when the selected entry is
  // marked.
  return {
    type: "catalog",
    canonical_url,
    hits: shown.map((product, index) => instantHitOf(product, call, start + index)),
    results:
      query.q && all.length === 0
        ? favourites(query.q, call)
        : rowsOf(shown, isNarrow ? 2 : 3, query.page, call),
    nbHits: found.length,
    nbPages: Math.ceil(found.length / query.limit),
    search: {
      f: shelf ? { ...f, category: [...(shelf.parent ? [shelf.parent.code] : []), shelf.code] } : f,
      page: query.page,
      limit: query.limit,
      ...(chosenSort && { sort: chosenSort as InstantSortAttribute }),
      ...(query.q && { q: query.q }),
      ...(query.collection && { collection: query.collection }),
    },
    filterAttributes,
    filterAttributesSelectedCount: selectedCount,
    sortAttributes: sorts.map(({ by, dir, title }) => ({
      by,
      dir,
      title: title[language],
      isSelected: chosenSort
        ? chosenSort.by === by && (chosenSort.dir ?? "desc") === dir
        : by === "popularity",
    })),
    customPills,
    navPills,
    facets: [
      {
        code: "category",
        name: say("Aisle", "القسم"),
        data: aisles.map(({ code, name }) => ({
          code,
          name: name[language],
          count: everywhere.filter((product) => isIn(product, code)).length,
        })),
      },
    ],
    displayType: isNarrow ? "sideBar" : "navPill",
    bgColor: "#EDEEF2",
    whCode: `DS-${country}-07`,
    postATCCMSLimit: 3,
    floatingButton: {
      url: "/instant-picks",
      title: say("Today's picks", "اختيارات اليوم"),
      iconUrl: pictures.emoji("2b50"),
      code: "listing-picks",
    },
    searchEngine: "zarn-find",
    analytics: { ed: { page: canonical_url }, td: `find:${found.length}` },
  } satisfies InstantListing;
}

/** The same by the parts of an address. */
export const instantListingAt = ({ category, brand, f, ...asked }: Fields, call: Call) =>
  instantListing(
    {
      ...asked,
      f: {
        ...(isRecord(f) ? f : {}),
        ...(codes(category).length > 0 && { category }),
        ...(codes(brand).length > 0 && { [BRAND]: brand }),
      },
    },
    call,
  );

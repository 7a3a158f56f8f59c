// @vitest-environment node
import { beforeAll, expect, test } from "vitest";
import { handle } from "..";

async function ask(method: string, address: string, body?: unknown, headers: Record<string, string> = {}) {
  const { host, pathname, searchParams } = new URL(address, "https://api-app.zarn.example");
  const answer = await handle({
    host,
    method,
    path: pathname,
    query: searchParams,
    headers: { "x-locale": "en-ae", ...headers },
    body: Buffer.from(body === undefined ? "" : JSON.stringify(body)),
    visitor: "someone",
  });
  return { status: answer.status, data: JSON.parse(String(answer.body)) };
}

beforeAll(async () => {
  const account = { firstName: "Omar", lastName: "Saleh", email: "omar@mail.example", password: "12345678" };
  await ask("POST", "/_svc/customer-v1/customer", account);
});

const book = "/_svc/customer-v1/customer/addresses";
const marina = { lat: 250805000, lng: 551403000 };
const home = {
  ...marina,
  firstName: "Layla",
  lastName: "Haddad",
  phone: "+971-50-1234567",
  streetAddress: "12",
};

test("keeps an address book, and each marketplace's choice in it", async () => {
  const { data: first } = await ask("POST", book, { ...home, label: "HOME" });
  expect(first).toMatchObject({
    data: [
      {
        ...home,
        label: "HOME",
        area: "Dubai Marina",
        city: { id: 1, name: "Dubai" },
        isPhoneVerified: false,
      },
    ],
    selected: { id: first.idCreated },
  });
  const { data: second } = await ask("POST", book, { ...home, lat: 252711000, lng: 553075000 });
  expect(second.selected).toEqual({ id: first.idCreated });

  await ask("POST", `${book}/v2`, { selected_address: second.idCreated }, { "x-experience": "food" });
  const { data: whoami } = await ask("GET", "/_svc/whoami-v1/whoami", undefined, { "x-locale": "ar-ae" });
  const areas = whoami.experiences.map(
    ({ selectedAddress }: { selectedAddress: { area: string } }) => selectedAddress.area,
  );
  expect(areas.slice(0, 3)).toEqual(["ديرة", "ديرة", "ديرة"]);

  const { data: changed } = await ask("PUT", `${book}/${first.idCreated}`, { ...home, streetAddress: "14" });
  expect(changed.data[0]).toMatchObject({ streetAddress: "14", addressVersion: 2 });
  const old = await ask("GET", `${book}/${first.data[0].addressCode}/1`);
  expect(old.data.data).toMatchObject([{ street_address: "12", city_name: "Dubai" }]);

  const removal = { "x-http-method-override": "DELETE" };
  const { data: rest } = await ask("POST", `${book}/${second.idCreated}`, undefined, removal);
  expect(rest.data.map(({ id }: { id: number }) => id)).toEqual([first.idCreated]);
});

test.each([
  ["without a street", "POST", book, { ...home, streetAddress: " " }, 400],
  ["in the desert", "POST", book, { ...home, lat: 230000000, lng: 540000000 }, 400],
  ["without a position", "POST", book, { ...home, lat: undefined }, 400],
  ["that nobody has", "PUT", `${book}/1`, home, 404],
  ["at an unknown locker", "POST", book, { ...home, collectionPointCode: "x" }, 404],
])("refuses an address %s", async (_, method, address, body, status) => {
  const answer = await ask(method, address, body);
  expect(answer).toMatchObject({ status, data: { error: expect.any(String) } });
});

test("a guest has a pin and no addresses", async () => {
  await ask("POST", "/_svc/mp-identity-api/auth/sign-out", {});
  await ask("POST", "/_svc/customer-v1/customer/location", marina);
  const { data } = await ask("GET", "/_svc/whoami-v1/whoami");
  expect(data.experiences[0]).toMatchObject({ selectedPin: { ...marina, area: "Dubai Marina" } });
  expect(data.experiences[0].selectedAddress).toBeUndefined();
});

test("finds collection points by distance, and Saudi short addresses", async () => {
  const { lat, lng } = marina;
  const query = new URLSearchParams({
    lat: String(lat),
    lng: String(lng),
    collection_type_filter_out: "locker",
  });
  const { data } = await ask("GET", `/_svc/geo-v1/collection-point?${query}`);
  const far = data.allCollectionPoints.map((point: { distance_in_km: number }) => point.distance_in_km);
  expect(far).toEqual(far.toSorted((one: number, other: number) => one - other));
  expect(
    new Set(data.allCollectionPoints.map((point: { collectionType: string }) => point.collectionType)),
  ).toEqual(new Set(["pickup_point"]));

  const find = "/_svc/geo-v1/ksa-na/geo_code_by_short_address";
  expect((await ask("POST", find, { shortAddress: "RRRD2929" })).data).toEqual({
    lat: expect.any(Number),
    lng: expect.any(Number),
  });
  expect((await ask("POST", find, { shortAddress: "XXXX0000" })).status).toBe(404);
});

test.each([
  ["al-quo", "en", ["Al Quoz"]],
  ["القوز", "ar", ["القوز"]],
  ["barsha dubai", "en", ["Al Barsha"]],
  ["zamalek", "en", []],
])("the places service finds for %s in %s: %j", async (input, language, names) => {
  const query = new URLSearchParams({ key: "k", region: "AE", language, input });
  const { data } = await ask("GET", `https://places.example/place/autocomplete/json?${query}`);
  const found = data.predictions.map(
    (one: { structured_formatting: { main_text: string } }) => one.structured_formatting.main_text,
  );
  expect(found).toEqual(names);
});

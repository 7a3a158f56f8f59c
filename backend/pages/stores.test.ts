// @vitest-environment node
import { expect, test } from "vitest";
import { ask } from "../testing";

const service = "/_svc/store/store/following";
/**
 * Follows are kept by visitor, so every request here has to name the same one.
 */
const post = (path: string, body: object = {}) => ask(path, { method: "POST", body, visitor: "follower" });

test("a customer follows stores, the latest first, and their pages know it", async () => {
  // This has to come before the sign-in, since it checks the refusal.
  expect((await post(`${service}/list`)).status).toBe(401);
  await post("/_svc/customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
  // The second "velqor" moves the store instead of doubling it: [velqor], [tavrix, velqor],
  // [velqor, tavrix].
  for (const storeCode of ["velqor", "tavrix", "velqor"]) await post(`${service}/create`, { storeCode });
  expect((await post(`${service}/create`, { storeCode: "nowhere" })).status).toBe(404);
  const { data } = await post(`${service}/list`, { page: 1 });
  expect(data.stores.map(({ storeCode }: { storeCode: string }) => storeCode)).toEqual(["velqor", "tavrix"]);
  const page = await ask("/_svc/catalog/api/v3/u/store/velqor", { visitor: "follower" });
  expect(page.data.storeInfo.settings.isFollowed).toBe(true);
});

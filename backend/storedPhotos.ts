/*
 * Keeps uploaded photos in memory. An address is given out first, a PUT to it fills it once, and
 * from then on hasPhoto accepts it. Review photos are shown at that same address, while those of
 * returns are only shown through a key from viewAddress that runs out.
 */
import { randomUUID } from "node:crypto";
import { type Call, notFound, Refusal, type Routes } from "./http";

const storage = "https://photos.zarn.example";
/**
 * Holds for each of the two maps by itself. In photos, addresses still waiting for their upload
 * count too.
 */
const mostPhotos = 400;
const minute = 60_000;

/** By the address that was given out for it; empty until it has come. */
const photos = new Map<string, Buffer | undefined>();
/**
 * By the last part of the view address. An entry holds the photo itself, so it still works after
 * photos has dropped the upload.
 */
const views = new Map<string, { photo: Buffer; until: number }>();

/**
 * A Map lists its keys in the order they were added, so the first is the oldest. With 400 entries,
 * one goes before the new one comes in.
 */
const keep = <Value>(shelf: Map<string, Value>, key: string, value: Value) => {
  const [oldest] = shelf.keys();
  if (shelf.size >= mostPhotos && oldest !== undefined) shelf.delete(oldest);
  shelf.set(key, value);
};

/** Whoever knows such an address may put one photo there. Those of reviews can then be seen at the same address. */
export function newUploadAddress(shelf: "returns" | "reviews"): string {
  const address = `${storage}/${shelf}/${randomUUID()}`;
  keep(photos, address, undefined);
  return address;
}

export const hasPhoto = (address: unknown): address is string =>
  typeof address === "string" && photos.get(address) !== undefined;

/** Where the photo can be seen for the next minutes. */
export function viewAddress(address: string): string {
  const photo = photos.get(address);
  if (!photo) throw notFound();
  const key = randomUUID();
  keep(views, key, { photo, until: Date.now() + 15 * minute });
  return `${storage}/return-views/${key}`;
}

/**
 * Goes by the first bytes and not by what the sender claims. A body too short for either mark
 * gives undefined.
 */
const typeOf = (photo: Buffer): string | undefined => {
  if (photo.subarray(0, 3).equals(Buffer.from([0xff, 0xd8, 0xff]))) return "image/jpeg";
  return photo.subarray(1, 4).toString("latin1") === "PNG" ? "image/png" : undefined;
};

const closed = () =>
  new Refusal(403, { en: "This address takes no photo.", ar: "لا يمكن رفع صورة إلى هذا العنوان." });

function take({ path, body }: Call) {
  const address = `${storage}${path}`;
  // Refuses an address that was never given out or has been dropped, one that is already filled,
  // and a body that is neither JPEG nor PNG.
  if (!photos.has(address) || photos.get(address) || !typeOf(body)) throw closed();
  photos.set(address, body);
  return { status: 200, headers: {}, body: "" };
}

function show(photo: Buffer | undefined) {
  const type = photo && typeOf(photo);
  if (!type) throw notFound();
  return { status: 200, headers: { "content-type": type, "cache-control": "private" }, body: photo };
}

export const routes: Routes = {
  "PUT /returns/*": take,
  "PUT /reviews/*": take,
  "GET /reviews/*": ({ path }) => show(photos.get(`${storage}${path}`)),
  "GET /return-views/*": ({ rest }) => {
    const view = views.get(rest);
    // Views that have run out stay in the map until newer ones push them out, so the time is
    // checked on each request.
    return show(view && view.until >= Date.now() ? view.photo : undefined);
  },
};

import { randomUUID } from "node:crypto";
import { categories } from "./catalog/products";
import { json, type Routes } from "./http";

const mostPhotos = 500;
const shelves = new Map<string, string>();

/** The phone's own photos say what they show. No other can be understood here, but the same finds the same. */
function shelfIn(photo: Buffer): string {
  const [, subject = ""] = /subject=([\w-]+)$/.exec(photo.subarray(-60).toString("latin1")) ?? [];
  if (categories.has(subject)) return subject;
  const codes = [...categories.values()].flatMap(({ code, parent }) => (parent ? code : []));
  const sum = photo.reduce((total, byte) => total + byte, 0);
  return codes[sum % codes.length] ?? "";
}

/** The category that a photo's things lie in; nothing where there is no such photo. */
export const shelfOfPhoto = (imageId: string): string | undefined => shelves.get(imageId);

export const routes: Routes = {
  "POST /_svc/catalog/api/v3/image-search/signed-url": () => {
    const imageId = randomUUID();
    return json({ imageId, url: `https://photos.zarn.example/photos/${imageId}` });
  },
  "PUT /photos/*": ({ rest, body }) => {
    const [oldest] = shelves.keys();
    if (shelves.size >= mostPhotos && oldest) shelves.delete(oldest);
    shelves.set(rest, shelfIn(body));
    return json({});
  },
};

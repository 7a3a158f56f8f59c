import { randomUUID } from "node:crypto";
import { json, type Routes } from "./http";

/** Photos to search by. They are taken and not looked at: the search knows them by their names alone. */
export const routes: Routes = {
  "POST /_svc/catalog/api/v3/image-search/signed-url": () => {
    const imageId = randomUUID();
    return json({ imageId, url: `https://photos.zarn.example/photos/${imageId}` });
  },
  "PUT /photos/*": () => json({}),
};

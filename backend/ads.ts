import { badRequest, json, type Routes, readJson } from "./http";
import { bannerPicture, gapt, sponsoredLabel } from "./pages/pieces";
import type { CampaignName } from "./pictures/campaigns";
import { ratioOf, type Shape } from "./pictures/posters";

/** Which advertisement fills which slot. Any other slot stays empty. */
const slots: Record<string, { campaign: CampaignName; shape: Shape; link: string }> = {
  "home-1": { campaign: "game-night", shape: "hero", link: "/store/tavrix" },
  "home-2": { campaign: "run-club", shape: "hero", link: "/store/stridezo" },
  "strip-1": { campaign: "members-save", shape: "strip", link: "/zarnone" },
};

const pixel = (kind: string, slot: string, time = "") =>
  `https://ads.zarn.example/pixel/${kind}?slot=${slot}${time}`;

/** One clear point: what the address of a pixel answers. */
const point = Buffer.from("R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7", "base64");

export const routes: Routes = {
  "POST /_svc/mp-ads-api-adserver/ads/get-by-slot-codes": (call) => {
    const ids = readJson(call);
    if (!Array.isArray(ids) || !ids.every((id) => typeof id === "string")) throw badRequest();
    return json(
      [...new Set(ids)].flatMap((id: string) => {
        const ad = Object.hasOwn(slots, id) ? slots[id] : undefined;
        if (!ad) return [];
        return {
          id,
          slotCode: id,
          imageUrl: bannerPicture(ad.campaign, ad.shape, call),
          ratio: ratioOf(ad.shape),
          linkUrl: ad.link,
          label: sponsoredLabel(call),
          gapt: gapt(`ad-${ad.campaign}`, id),
          impressionUrls: [pixel("impression", id)],
          viewUrls: [pixel("view", id, "&from=[STARTTIME]&to=[ENDTIME]")],
          clickUrls: [pixel("click", id, "&at=[EVENTTIME]")],
        };
      }),
    );
  },
  "GET /pixel/*": () => ({
    status: 200,
    headers: { "content-type": "image/gif", "cache-control": "no-store" },
    body: point,
  }),
};

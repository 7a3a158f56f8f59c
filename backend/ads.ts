import type { SlotAd } from "../src/cms/ads/AdBanners/AdsManager";
import { badRequest, json, type Routes, readJson } from "./http";
import { campaignBanner, sponsoredLabel } from "./pages/pieces";
import { pixelsOf } from "./pages/sponsored";
import type { CampaignName } from "./pictures/campaigns";
import type { Shape } from "./pictures/posters";

/** Which advertisement fills which slot. Any other slot stays empty. */
const slots: Record<string, [CampaignName, Shape]> = {
  "home-1": ["tavrix-sound", "hero"],
  "home-2": ["stridezo-road", "hero"],
  "card-1": ["tavrix-sound", "wide"],
  "card-2": ["stridezo-road", "wide"],
  "strip-1": ["members-save", "strip"],
};

/** One clear point: what the address of a pixel answers. */
const point = Buffer.from("R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7", "base64");

export const routes: Routes = {
  "POST /_svc/mp-ads-api-adserver/ads/get-by-slot-codes": (call) => {
    const ids = readJson(call);
    if (!Array.isArray(ids) || !ids.every((id) => typeof id === "string")) throw badRequest();
    return json(
      [...new Set(ids)].flatMap((id: string): SlotAd | [] => {
        const ad = Object.hasOwn(slots, id) ? slots[id] : undefined;
        if (!ad) return [];
        return {
          id,
          slotCode: id,
          ...campaignBanner(...ad, call, id),
          label: sponsoredLabel(call),
          ...pixelsOf(id),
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

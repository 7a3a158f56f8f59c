/*
 * Offers one home video to a visitor until that visitor closes it. The POST route adds the closed
 * code to a set kept per visitor, and homeVideoOf looks into the same set.
 */
import type { CartData } from "../../../src/cart/CartData";
import { json, type Routes, readFields } from "../../http";
import { cdn } from "../../pictures/addresses";
import { perVisitor } from "../../visits";

/**
 * The close request has to send back exactly this code, or the video stays.
 */
const code = "market";

/** The videos that the visitor has closed. */
const closedBy = perVisitor(() => new Set<unknown>());

export const homeVideoOf = (call: { visit: object }): CartData["homeVideo"] =>
  closedBy(call).has(code)
    ? undefined
    : { code, videoUrl: `${cdn}/video/market.mp4`, linkUrl: "/fresh", aspectRatio: 0.5625 };

export const routes: Routes = {
  "POST /_svc/cart-v1/daily-close-home-video": (call) => {
    closedBy(call).add(readFields(call).code);
    return json({});
  },
};

/*
 * Builds looping banner animations: a still poster as the ground, with 3D symbols that bob and
 * swing over it. The path is split into language and name; "street" and "arrow" go to their own
 * modules, and other names are looked up in the table of scenes. The scene's campaign supplies the
 * poster, which is rasterised, and each actor becomes a layer with a picture of its own.
 * Everything is embedded as base64, so the answer is a single JSON file. An unknown scene or
 * language gives undefined.
 */
import { iconOf } from "../catalog/symbols";
import { file } from "../http";
import { emojiPicture } from "./assets";
import { asset, fixed, layer } from "./bodymovin";
import { type CampaignName, campaigns } from "./campaigns";
import { arrowAnimation } from "./membership";
import { drawPoster, shapes } from "./posters";
import { rasterise } from "./rasterise";
import { street } from "./street";

/**
 * At the document's 30 frames a second this makes the four seconds of the loop.
 */
const frames = 120;

interface Actor {
  symbol: string;
  x: number;
  y: number;
  size: number;
  /** How far it floats up and down, and how far it swings, in degrees. */
  float: number;
  swing: number;
  /** The share of the loop by which it comes later than the others. */
  delay: number;
}

interface Scene {
  campaign: CampaignName;
  actors: Actor[];
}

/** Sizes and places for a banner of 1080 by 480, for a text at the start. */
const scenes: Record<string, Scene> = {
  gifts: {
    campaign: "big-weekend",
    actors: [
      { symbol: "🛍️", x: 800, y: 230, size: 300, float: 16, swing: 3, delay: 0 },
      { symbol: "🎁", x: 960, y: 340, size: 150, float: 24, swing: -8, delay: 0.3 },
      { symbol: "🎧", x: 650, y: 350, size: 140, float: 20, swing: 8, delay: 0.6 },
    ],
  },
  members: {
    campaign: "members-save",
    actors: [
      { symbol: "👑", x: 800, y: 220, size: 280, float: 12, swing: 5, delay: 0 },
      { symbol: "🎁", x: 960, y: 340, size: 140, float: 22, swing: -8, delay: 0.4 },
    ],
  },
  delivery: {
    campaign: "in-fifteen",
    actors: [
      { symbol: "🛵", x: 800, y: 260, size: 300, float: 10, swing: -2, delay: 0 },
      { symbol: "🍦", x: 640, y: 120, size: 110, float: 22, swing: 10, delay: 0.35 },
      { symbol: "🔋", x: 960, y: 110, size: 110, float: 22, swing: -10, delay: 0.7 },
    ],
  },
  flash: {
    campaign: "flash-hour",
    actors: [
      { symbol: "⚡", x: 800, y: 230, size: 290, float: 8, swing: 6, delay: 0 },
      { symbol: "⏰", x: 650, y: 350, size: 140, float: 6, swing: 14, delay: 0.2 },
      { symbol: "🎧", x: 960, y: 340, size: 140, float: 18, swing: -6, delay: 0.5 },
    ],
  },
};

/**
 * Both control points are level with their ends, so a movement starts and stops gently at each
 * keyframe.
 */
const easing = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };

/** There and back again, so that the loop has no seam. */
function swayed(middle: number[], reach: number[], delay: number) {
  // With a middle of 230, a reach of 16 and no delay, the five stops give 230, 246, 230, 214 and
  // 230. The sine repeats after one whole share, so first and last agree whatever the delay is.
  const at = (share: number) =>
    middle.map((value, index) => value + (reach[index] ?? 0) * Math.sin(2 * Math.PI * (share + delay)));
  const stops = [0, 0.25, 0.5, 0.75, 1];
  return { a: 1, k: stops.map((share) => ({ t: share * frames, s: at(share), ...easing })) };
}

/** "en/gifts": a Bodymovin document that loops in four seconds, with its pictures inside. */
export async function animation(path: string) {
  const [language, name = ""] = path.split("/");
  if (name === "street") return file("application/json", street());
  if (name === "arrow") return file("application/json", arrowAnimation(language ?? ""));
  // The own-property check keeps inherited names such as "constructor" from passing as scenes.
  const scene = Object.hasOwn(scenes, name) ? scenes[name] : undefined;
  if (!scene || (language !== "en" && language !== "ar")) return undefined;
  const [width, height] = shapes.hero;
  // The campaign's symbols are left out because the actors are laid over the poster as moving
  // layers.
  const poster = await drawPoster({ ...campaigns[scene.campaign], symbols: [] }, "hero", language);
  const ground = await rasterise(poster);
  const still = (x: number, y: number) => ({
    o: fixed(100),
    r: fixed(0),
    p: fixed([x, y, 0]),
    s: fixed([100, 100, 100]),
  });
  // The swing runs a quarter of a loop ahead of the float, so a symbol is tilted furthest as it
  // passes its middle height. For Arabic x is mirrored, 800 of 1080 becoming 280. The scale is a
  // percentage of the 256-pixel picture: size 300 gives about 117.
  const layers = scene.actors.map(({ x, y, size, float, swing, delay }, index) =>
    layer(`symbol${index}`, index + 1, frames, {
      o: fixed(100),
      r: swayed([0], [swing], delay + 0.25),
      p: swayed([language === "ar" ? width - x : x, y, 0], [0, float, 0], delay),
      a: fixed([128, 128, 0]),
      s: fixed([size / 2.56, size / 2.56, 100]),
    }),
  );
  const base = { ...still(width / 2, height / 2), a: fixed([width / 2, height / 2, 0]) };
  // The ids must match those of the layers above, which find their pictures by them.
  const pictures = scene.actors.map(({ symbol }, index) =>
    asset(`symbol${index}`, 256, 256, "image/webp", emojiPicture(iconOf(symbol))?.toString("base64") ?? ""),
  );
  // Earlier layers lie on top, so the ground has to come last.
  const document = {
    v: "5.7.4",
    fr: 30,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets: [asset("ground", width, height, "image/webp", ground.toString("base64")), ...pictures],
    layers: [...layers, layer("ground", layers.length + 1, frames, base)],
  };
  return file("application/json", JSON.stringify(document));
}

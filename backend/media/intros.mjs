// Draws the intro videos of the sample shop and films them in Chromium:  node backend/media/intros.mjs
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { makeFilms } from "./film.mjs";

const here = dirname(fileURLToPath(import.meta.url));
const require = createRequire(import.meta.url);
/**
 * The films are drawn inside a browser page that can't read these files, so pictures and fonts
 * travel as data URLs. Such pictures also leave the canvas readable, which taking its frames
 * depends on.
 */
const dataUrl = (file, type) => `data:${type};base64,${readFileSync(file).toString("base64")}`;
/**
 * Finds the folder of an installed package by its package.json, so path counts from the package's
 * root.
 */
const packageFile = (name, path) => join(dirname(require.resolve(`${name}/package.json`)), path);
const emoji = (code) => dataUrl(packageFile("@lobehub/fluent-emoji-3d", `assets/${code}.webp`), "image/webp");
const fonts = {
  Figtree: dataUrl(
    packageFile("@fontsource-variable/figtree", "files/figtree-latin-wght-normal.woff2"),
    "font/woff2",
  ),
  Cairo: dataUrl(
    packageFile("@fontsource-variable/cairo", "files/cairo-arabic-wght-normal.woff2"),
    "font/woff2",
  ),
};

const shop = ["1f6cd-fe0f", "1f457", "1f3a7", "1f45f", "1f4f1", "1f9f8", "1f484", "231a"];
/**
 * Each key becomes the name of a file. A film without words is shorter and shows only the pictures
 * and then the name.
 */
const videos = {
  "intro-zarn-en": {
    ground: "#FFCF33",
    ink: "#1D1E24",
    name: "zarn",
    words: ["Everything", "you love,", "delivered"],
    pictures: shop,
  },
  "intro-zarn-ar": {
    ground: "#FFCF33",
    ink: "#1D1E24",
    name: "زارن",
    words: ["كل ما تحب،", "يصل إلى", "بابك"],
    pictures: shop,
    isArabic: true,
  },
  "intro-zarn-uae": { ground: "#FFCF33", ink: "#1D1E24", name: "zarn", words: [], pictures: shop },
  "intro-daily": {
    ground: "#147A47",
    ink: "#FFFFFF",
    name: "zarn daily",
    words: [],
    pictures: ["1f951", "1f34b", "1f95b", "1f35e", "1f353", "1f95a", "1f955", "1f9c0"],
  },
  "intro-food": {
    ground: "#CF3340",
    ink: "#FFFFFF",
    name: "zarn food",
    words: [],
    pictures: ["1f354", "1f355", "1f32e", "1f363", "1f35f", "1f369", "1f957", "1f964"],
  },
};

/** Runs in the page. Every frame follows from its time alone. */
async function record({ ground, ink, name, words, pictures, isArabic, fonts }) {
  const [width, height, seconds] = [432, 936, words.length > 0 ? 5.2 : 3];
  // The fonts must be loaded before the first frame, as a canvas silently draws with another font
  // when one isn't ready.
  for (const [family, url] of Object.entries(fonts)) {
    document.fonts.add(await new FontFace(family, `url(${url})`, { weight: "300 900" }).load());
  }
  const images = await window.loadPictures(pictures);
  const context = window.newContext(width, height);
  const family = isArabic ? "Cairo" : "Figtree";
  const clamp = (value) => Math.min(Math.max(value, 0), 1);
  /** Over the mark and back, as a thing that lands. */
  const land = (value) => {
    // Runs from 0 at value 0 to 1 at value 1, with a peak of about 1.05 near 0.64, which gives the
    // small overshoot.
    const rest = clamp(value) - 1;
    return 1 + 2.2 * rest ** 3 + 1.2 * rest ** 2;
  };

  // Distances from the middle of the film. The second four pictures use the same places mirrored
  // through the middle: picture 0 stands at 118, -200 and picture 4 at -118, 200.
  const places = [
    [-118, 200],
    [24, 176],
    [122, 268],
    [-48, 326],
  ];

  const draw = (time) => {
    context.fillStyle = ground;
    context.fillRect(0, 0, width, height);
    // Goes from 0 to 1 between 1.6 and 0.9 seconds before the end, slowly at first. It pulls the
    // pictures to the middle and shrinks them to nothing.
    const gather = clamp((time - (seconds - 1.6)) / 0.7) ** 2;
    images.forEach((image, index) => {
      // Each picture starts 0.09 seconds after the one before. The eighth starts at 0.73 and has
      // landed at 1.28, just before a three-second film begins to gather at 1.4.
      const shown = land((time - 0.1 - index * 0.09) / 0.55);
      if (time < 0.1 + index * 0.09) return;
      // Four above the words and four below.
      const [column, row] = places[index % 4];
      const side = index < 4 ? -1 : 1;
      const x = side * column + Math.sin(time * 0.9 + index) * 10;
      const y = side * row + Math.cos(time * 1.1 + index * 2) * 12;
      const size = 118 * shown * (1 - gather);
      context.save();
      context.translate(width / 2 + x * (1 - gather), height / 2 + y * (1 - gather));
      context.rotate(Math.sin(time * 1.6 + index) * 0.14);
      context.drawImage(image, -size / 2, -size / 2, size, size);
      context.restore();
    });
    context.fillStyle = ink;
    context.textAlign = "center";
    context.direction = isArabic ? "rtl" : "ltr";
    // The words are gone 1.4 seconds before the end, so they never overlap the name, which comes
    // in at 1.05.
    const leave = clamp((time - (seconds - 1.7)) / 0.3);
    words.forEach((word, index) => {
      const shown = clamp((time - 0.9 - index * 0.35) / 0.35);
      context.globalAlpha = shown * (1 - leave);
      context.font = `800 ${isArabic ? 54 : 56}px ${family}`;
      context.fillText(word, width / 2, height / 2 - 46 + index * 66 + (1 - shown) * 26);
    });
    const shown = clamp((time - (seconds - 1.05)) / 0.3);
    if (shown > 0) {
      context.globalAlpha = shown;
      // Long names get smaller letters: "zarn" is held at 96, while the ten characters of "zarn
      // daily" give 62.
      context.font = `800 ${Math.min(96, 620 / name.length) * (0.8 + 0.2 * land(shown))}px ${family}`;
      context.fillText(name, width / 2, height / 2 + 26);
    }
    // The context is shared by all frames. Without this the next ground would be painted with the
    // alpha of the last text and let the old frame through.
    context.globalAlpha = 1;
  };

  return window.capture(context, draw, seconds);
}

/**
 * The record function runs in the page and sees none of this module's variables, so its input has
 * to carry everything, fonts included. The picture codes are replaced by data URLs here.
 */
const inputs = Object.entries(videos).map(([name, video]) => [
  join(here, `${name}.mp4`),
  { ...video, fonts, pictures: video.pictures.map(emoji) },
]);
await makeFilms(Object.fromEntries(inputs), record);

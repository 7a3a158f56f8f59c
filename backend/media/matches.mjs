// Plays the football clips of the sample league and films them in Chromium:  node backend/media/matches.mjs
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { makeFilms } from "./film.mjs";

const here = dirname(fileURLToPath(import.meta.url));
const assets = join(
  dirname(createRequire(import.meta.url).resolve("@lobehub/fluent-emoji-3d/package.json")),
  "assets",
);
const emoji = (code) =>
  `data:image/webp;base64,${readFileSync(join(assets, `${code}.webp`)).toString("base64")}`;

/** Where the ball is passed to, in hundredths of the pitch, and what comes of the last shot. */
const attacks = {
  wing: {
    passes: [
      [30, 62],
      [52, 22],
      [74, 30],
      [82, 58],
    ],
    end: "goal",
  },
  middle: {
    passes: [
      [24, 40],
      [46, 66],
      [66, 44],
      [80, 48],
    ],
    end: "goal",
  },
  long: {
    passes: [
      [28, 30],
      [58, 70],
      [78, 62],
    ],
    end: "save",
  },
};
/**
 * Each list is played scene by scene, so the highlights last three scenes, 13.2 seconds, and the
 * others one.
 */
const videos = {
  "match-highlights": [attacks.wing, attacks.long, attacks.middle],
  "match-goal": [attacks.middle],
  "match-save": [attacks.long],
};

/** Runs in the page. */
async function record({ scenes, pictures }) {
  const [width, height, sceneLength] = [640, 360, 4.4];
  const [ball, trophy, gloves] = await window.loadPictures(pictures);
  const context = window.newContext(width, height);
  const clamp = (value) => Math.min(Math.max(value, 0), 1);
  const smooth = (value) => value * value * (3 - 2 * value);
  // Turns hundredths of the pitch into pixels: 0, 0 becomes 10, 40 and 100, 100 becomes 620, 320.
  const at = ([x, y]) => [x * 6.1 + 10, 40 + y * 2.8];
  const goal = { x: 612, top: 140, bottom: 220 };

  // Ten stripes of 64 cover the full width of 640, so each frame paints over the last one and
  // nothing needs clearing.
  const drawPitch = () => {
    for (let stripe = 0; stripe < 10; stripe++) {
      context.fillStyle = stripe % 2 ? "#229049" : "#1C7A3E";
      context.fillRect(stripe * 64, 0, 64, height);
    }
    context.strokeStyle = "rgba(255, 255, 255, 0.75)";
    context.lineWidth = 3;
    context.strokeRect(14, 24, 598, 312);
    context.strokeRect(520, 96, 92, 168);
    context.beginPath();
    context.moveTo(313, 24);
    context.lineTo(313, 336);
    // Moves to the circle's start first, or a line would join it to the end of the halfway line.
    // The angle 7 is more than a full turn, so the circle closes.
    context.moveTo(367, 180);
    context.arc(313, 180, 54, 0, 7);
    context.stroke();
    context.fillStyle = "rgba(255, 255, 255, 0.35)";
    context.fillRect(goal.x, goal.top, 24, goal.bottom - goal.top);
  };
  const drawPlayer = ([x, y], colour) => {
    context.fillStyle = "rgba(0, 0, 0, 0.25)";
    context.beginPath();
    context.ellipse(x, y + 11, 10, 4, 0, 0, 7);
    context.fill();
    context.fillStyle = colour;
    context.strokeStyle = "#FFFFFF";
    context.lineWidth = 2;
    context.beginPath();
    context.arc(x, y, 10, 0, 7);
    context.fill();
    context.stroke();
  };
  const drawScene = ({ passes, end }, time) => {
    drawPitch();
    const step = 0.62;
    const isGoal = end === "goal";
    const shot = isGoal ? [100, 46] : [96, 52];
    // Two points follow the passes. After a goal the shot is there twice, so the ball bounces once
    // on the spot; after a save it flies off to 84, 80.
    const path = [...passes, shot, isGoal ? shot : [84, 80]];
    // The cap keeps leg + 1 within the path. Once the last leg is over, part stays at 1 and the
    // ball rests at the end. Four passes make six points and five legs, which take 3.1 seconds.
    const leg = Math.min(Math.floor(time / step), path.length - 2);
    const part = smooth(clamp(time / step - leg));
    const [from, to] = [at(path[leg]), at(path[leg + 1])];
    const place = [0, 1].map((axis) => from[axis] + (to[axis] - from[axis]) * part);
    passes.forEach((pass, index) => {
      const [x, y] = at(pass);
      // A player runs forward until his own pass has arrived at the next point, and then only
      // sways.
      drawPlayer(
        [x - 14 + Math.min(time, step * (index + 1)) * 8, y + Math.sin(time * 3 + index) * 3],
        "#1F3A93",
      );
      // Opponents stand above and below the passes by turns and drift back towards the left.
      drawPlayer(
        [x + 34 - time * 3, y + 26 * (index % 2 ? 1 : -1) + Math.cos(time * 2 + index) * 4],
        "#C62F2F",
      );
    });
    // The keeper moves while the shot is in the air. With four passes it leaves at 1.86 seconds
    // and arrives at 2.48; he starts at about 2.11.
    const reach = clamp((time - step * (passes.length - 0.6)) / 0.5);
    // For a save he ends at 596, 186, where the shot arrives. For a goal he goes down to 214 while
    // the ball goes in at about 169.
    drawPlayer([596, 180 + smooth(reach) * (isGoal ? 34 : 6)], "#F5B700");
    // The ball is on the ground at both ends of a leg and 26 higher halfway, where it is also
    // drawn larger, at about 30 instead of 22.
    const lift = Math.sin(part * Math.PI) * 26;
    const size = 22 + lift * 0.3;
    context.drawImage(ball, place[0] - size / 2, place[1] - lift - size / 2, size, size);
    // The sign comes up once the last leg is over. After four passes it is full at 3.45 seconds,
    // which leaves almost a second to see it.
    const shown = smooth(clamp((time - step * (path.length - 1)) / 0.35));
    if (shown === 0) return;
    context.fillStyle = `rgba(16, 16, 20, ${0.45 * shown})`;
    context.fillRect(0, 0, width, height);
    const sign = 150 * shown;
    context.drawImage(isGoal ? trophy : gloves, (width - sign) / 2, (height - sign) / 2, sign, sign);
  };
  const draw = (time) => {
    // At 5 seconds this gives the second scene, 0.6 seconds in. The cap keeps the very end of the
    // film on the last scene.
    const scene = Math.min(Math.floor(time / sceneLength), scenes.length - 1);
    drawScene(scenes[scene], time - scene * sceneLength);
  };
  return window.capture(context, draw, scenes.length * sceneLength);
}

/**
 * Ball, trophy and gloves, in the order in which record takes them apart.
 */
const pictures = ["26bd", "1f3c6", "1f9e4"].map(emoji);
const inputs = Object.entries(videos).map(([name, scenes]) => [
  join(here, `${name}.mp4`),
  { scenes, pictures },
]);
await makeFilms(Object.fromEntries(inputs), record);

/*
 * Draws small flags from a table of coloured SVG paths. The helpers turn a few measures into such
 * parts, and FlagDrawing paints the parts of one country in their order. Later parts cover earlier
 * ones, so the cloth comes first and the emblems last. A code without an entry gets a plain grey
 * cloth.
 */
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";

/** A colour and the shape that it fills, on a cloth of 36 by 24. */
type Part = readonly [fill: string, shape: string];

const white = "#FFFFFF";
const black = "#1D1E24";
const red = "#CE2B37";
const green = "#1B7F3B";
const blue = "#1F4FA3";
const yellow = "#F6C945";

/**
 * Stripes of equal height from top to bottom; a single colour covers the whole cloth. The second
 * of three is M0 8h36v8H0Z.
 */
const rows = (...colours: string[]): Part[] =>
  colours.map((fill, index) => {
    const height = 24 / colours.length;
    return [fill, `M0 ${index * height}h36v${height}H0Z`];
  });
/**
 * Stripes side by side from the left. The way back is relative, h-12 for three colours, because
 * the left edge is 0 for the first stripe alone.
 */
const columns = (...colours: string[]): Part[] =>
  colours.map((fill, index) => {
    const width = 36 / colours.length;
    return [fill, `M${index * width} 0h${width}v24h${-width}Z`];
  });
/**
 * A triangle on the left edge whose tip reaches x 16 at half height.
 */
const wedge = (fill: string): Part => [fill, "M0 0 16 12 0 24Z"];
/**
 * Two half circles, because an SVG arc that ends where it begins draws nothing. The centre is at
 * half height: radius 7 at x 18 starts at 11 12 and goes 14 to the right and back.
 */
const disc = (fill: string, radius: number, x = 18): Part => [
  fill,
  `M${x - radius} 12a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`,
];
const star = (fill: string, x: number, y: number, radius: number): Part => {
  const points = Array.from({ length: 10 }, (_, index) => {
    // Even points are the tips, odd ones the notches between them.
    const reach = index % 2 ? radius * 0.4 : radius;
    // Steps of 36 degrees, beginning straight up: a star at 9.5, 12 with radius 2 has its first
    // tip at 9.50 10.00 and its first notch at 9.97 11.35.
    const angle = (index * Math.PI) / 5 - Math.PI / 2;
    return `${(x + reach * Math.cos(angle)).toFixed(2)} ${(y + reach * Math.sin(angle)).toFixed(2)}`;
  });
  return [fill, `M${points.join("L")}Z`];
};
/**
 * Nothing is cut out: a smaller disc in the ground's colour, moved 1.8 to the right, covers part
 * of the first and leaves a sickle that opens to the right.
 */
const crescent = (fill: string, ground: string, x: number): Part[] => [
  disc(fill, 5.5, x),
  disc(ground, 4.6, x + 1.8),
];

/** As simple as a flag can be at the size of a line of text. */
const flags: Readonly<Record<string, readonly Part[]>> = {
  AE: [...rows(green, white, black), [red, "M0 0h10v24H0Z"]],
  SA: [...rows(green), [white, "M10 7h16v1.6H10ZM10 10h16v1.6H10ZM11 15.4h13v1.2H11ZM22 14.4h1.2v3.2H22Z"]],
  EG: [...rows(red, white, black), ["#C9A227", "M18 9.5l2.5 1-1 4h-3l-1-4Z"]],
  BH: [
    [white, "M0 0h36v24H0Z"],
    [red, "M36 0H13l5 2.4-5 2.4 5 2.4-5 2.4 5 2.4-5 2.4 5 2.4-5 2.4 5 2.4-5 2.4h23Z"],
  ],
  KW: [...rows(green, white, red), [black, "M0 0 12 8v8L0 24Z"]],
  OM: [...rows(white, red, green), [red, "M0 0h12v24H0Z"]],
  QA: [
    [white, "M0 0h36v24H0Z"],
    ["#8A1538", "M36 0H13l5 2.4-5 2.4 5 2.4-5 2.4 5 2.4-5 2.4 5 2.4-5 2.4 5 2.4-5 2.4h23Z"],
  ],
  JO: [...rows(black, white, green), wedge(red), star(white, 9.5, 12, 2)],
  LB: [
    [red, "M0 0h36v24H0Z"],
    [white, "M0 6h36v12H0Z"],
    [green, "M18 6.5l4.5 8h-3v2.5h-3v-2.5h-3Z"],
  ],
  IQ: [...rows(red, white, black), [green, "M12 11h3v2h-3ZM17 11h3v2h-3ZM22 11h3v2h-3Z"]],
  MA: [...rows(red), star(green, 18, 12, 6), star(red, 18, 12, 3.6)],
  TN: [...rows(red), disc(white, 7), ...crescent(red, white, 17), star(red, 19.6, 12, 2.4)],
  DZ: [...columns(green, white), ...crescent(red, white, 17.5), star(red, 20.4, 12, 2.4)],
  SD: [...rows(red, white, black), wedge(green)],
  IN: [...rows("#F08A2C", white, green), disc(blue, 3.2), disc(white, 2.2), disc(blue, 0.9)],
  PK: [
    ...rows("#14532D"),
    [white, "M0 0h10v24H0Z"],
    ...crescent(white, "#14532D", 20),
    star(white, 23.5, 9.5, 2),
  ],
  BD: [...rows("#136B4C"), disc(red, 6.5, 17)],
  LK: [
    ...rows(yellow),
    [green, "M8.5 2h3.6v20H8.5Z"],
    ["#E07A1F", "M12.1 2h3.6v20h-3.6Z"],
    ["#8A1538", "M17 2h17v20H17Z"],
    [yellow, "M21 16V9l3-2 3 3v6Z"],
  ],
  NP: [
    ...rows(white),
    [blue, "M9 1 28 12H17l11 11H9Z"],
    [red, "M10.5 3.4 23 10.7h-9.6l10.8 10.8H10.5Z"],
    star(white, 14, 17, 2.4),
  ],
  PH: [...rows(blue, red), wedge(white), disc(yellow, 2.6, 8.5)],
  ID: rows(red, white),
  TR: [...rows(red), ...crescent(white, red, 15.5), star(white, 21, 12, 2.8)],
  GB: [
    ...rows("#1F3F86"),
    [white, "M0 0h4l32 21.4V24h-4L0 2.6ZM36 0h-4L0 21.4V24h4L36 2.6ZM14 0h8v24h-8ZM0 8h36v8H0Z"],
    [red, "M15.8 0h4.4v24h-4.4ZM0 9.8h36v4.4H0Z"],
  ],
  FR: columns(blue, white, red),
  DE: rows(black, red, yellow),
  IT: columns(green, white, red),
  ES: [...rows(red), [yellow, "M0 6h36v12H0Z"], [red, "M11 9.5h4V13l-2 2-2-2Z"]],
  US: [
    ...rows(red, white, red, white, red, white, red),
    [blue, "M0 0h18v13.7H0Z"],
    star(white, 10, 4.5, 2),
    star(white, 14.5, 8.5, 2),
  ],
  ZA: [
    ...rows(red, blue),
    [white, "M0 0h7l12 8h17v8H19L7 24H0Z"],
    [green, "M0 0h4l13.4 9.6H36v4.8H17.4L4 24H0Z"],
    [yellow, "M0 3.4 12 12 0 20.6Z"],
    [black, "M0 5.6 9 12l-9 6.4Z"],
  ],
  NG: columns(green, white, green),
  KE: [
    [black, "M0 0h36v24H0Z"],
    [white, "M0 7h36v10H0Z"],
    [red, "M0 8.2h36v7.6H0Z"],
    [green, "M0 17h36v7H0Z"],
    [white, "M18 5l2.8 7-2.8 7-2.8-7Z"],
    [red, "M18 7.5l1.6 4.5-1.6 4.5-1.6-4.5Z"],
  ],
};

/**
 * When round, the view is the square from x 6 to 30, so the cloth loses 6 on either side and its
 * middle at 18 stays in the middle. The shape serves as the key, so two parts of one flag must not
 * have the same path.
 */
export function FlagDrawing({ code, isRound }: { code: string; isRound: boolean }) {
  // hasOwn keeps names inherited from Object from passing as countries.
  const parts = Object.hasOwn(flags, code) ? flags[code] : rows("#D9DCE4");
  return (
    <View
      style={{
        width: "100%",
        height: "100%",
        overflow: "hidden",
        borderRadius: isRound ? 1000 : 3,
        borderWidth: 0.5,
        borderColor: "#00000022",
      }}
    >
      <Svg
        viewBox={isRound ? "6 0 24 24" : "0 0 36 24"}
        width="100%"
        height="100%"
        preserveAspectRatio="xMidYMid slice"
      >
        {parts?.map(([fill, shape]) => (
          <Path key={shape} d={shape} fill={fill} />
        ))}
      </Svg>
    </View>
  );
}

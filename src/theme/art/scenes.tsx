/*
 * Holds larger drawings as components, which are looked up by name in scenes. Full-screen ones
 * stand in a Frame of 375 by 812, often on a Ground that fades from one colour to another, while
 * smaller ones bring their own viewBox. The rays and flakes are computed once when the module
 * loads, so they are the same on each render.
 */
import { type ReactNode, useId } from "react";
import Svg, {
  Circle,
  Defs,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Text,
} from "react-native-svg";

/**
 * slice fills the box and cuts off what is too much, so what matters has to keep near the middle
 * of the viewBox.
 */
const Frame = ({ children, box = "0 0 375 812" }: { children: ReactNode; box?: string }) => (
  <Svg viewBox={box} width="100%" height="100%" preserveAspectRatio="xMidYMid slice">
    {children}
  </Svg>
);

/**
 * The gradient spans the whole rectangle, from y -400 to 1300, and not just the 812 of the Frame.
 * There it runs from about 24 to 71 percent, so neither colour is seen pure.
 */
function Ground({ from, to }: { from: string; to: string }) {
  // In a browser ids count for the whole page; with a fixed one, a scene could take the gradient
  // of another.
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect x={-400} y={-400} width={1200} height={1700} fill={`url(#${id})`} />
    </>
  );
}

/**
 * A soft shadow: black at 22 percent in the middle, thinning to nothing at the rim.
 */
function Glow() {
  const id = useId();
  return (
    <Svg viewBox="0 0 100 100" width="100%" height="100%">
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor="#000000" stopOpacity={0.22} />
          <Stop offset="1" stopColor="#000000" stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle cx={50} cy={50} r={50} fill={`url(#${id})`} />
    </Svg>
  );
}

/**
 * Twelve wedges from the middle at 187.5, 406, each half a step wide, so 15 degrees of ray and 15
 * of gap alternate. A length of 900 takes them past the corners of the Frame, which are about 447
 * away.
 */
const rays = Array.from({ length: 12 }, (_, index) => {
  const at = (turn: number) => {
    const angle = (turn / 12) * 2 * Math.PI;
    return `${187.5 + Math.cos(angle) * 900} ${406 + Math.sin(angle) * 900}`;
  };
  return `M187.5 406L${at(index)}L${at(index + 0.5)}Z`;
}).join("");

/**
 * Scattered by remainders: index 5 lands on 110, 53. 97 shares no factor with 375, so the 40
 * places differ, as the key made from x and y needs.
 */
const flakes = Array.from({ length: 40 }, (_, index) => ({
  x: (index * 97) % 375,
  y: (index * 173) % 812,
  fill: ["#FFE04A", "#FF8A3D", "#FFFFFF", "#E8B64A"][index % 4],
}));

/**
 * Later shapes cover earlier ones: the yellow line of 7 runs on a white one of 12 and leaves an
 * edge of 2.5 on each side.
 */
const Streets = () => (
  <Frame box="0 0 375 240">
    <Rect x={-400} y={-400} width={1200} height={1100} fill="#EEF1F5" />
    <Path d="M-20 60 120 20l50 90-150 60Z" fill="#DFF0E2" />
    <Path d="M250 150c40-20 90-10 150 20v120H230Z" fill="#DCEBFB" />
    <Path
      d="M-10 120 390 40M60-10l60 270M200-10l20 270M310-10l-40 270M-10 200l400-30"
      stroke="#FFFFFF"
      strokeWidth={12}
    />
    <Path d="M-10 120 390 40" stroke="#FFE9A8" strokeWidth={7} />
  </Frame>
);

/**
 * Children draw around 0, 0 and inherit the blue stroke. The disc at x 50 ends at 92 and the one
 * at 165 begins at 123, which leaves room for the arrow from 101 to 115.
 */
const Step = ({ x, children }: { x: number; children: ReactNode }) => (
  <G transform={`translate(${x} 60)`}>
    <Circle r={42} fill="#EAF0FF" />
    <G fill="none" stroke="#2F56C9" strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
  </G>
);

/** The account, its orders, and one on its way. */
const TrackSteps = () => (
  <Frame box="0 0 330 120">
    <Path
      d="M101 60h14m-6-6 6 6-6 6M216 60h14m-6-6 6 6-6 6"
      fill="none"
      stroke="#9AA1B2"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Step x={50}>
      <Circle cy={-8} r={9} />
      <Path d="M-18 18c3-10 10-14 18-14s15 4 18 14" />
    </Step>
    <Step x={165}>
      <Path d="M-16-12h2M-6-12h22M-16 0h2M-6 0h22M-16 12h2M-6 12h22" />
    </Step>
    <Step x={280}>
      <Path d="M0-18 17-9v18L0 18-17 9V-9ZM-17-9 0 0 17-9M0 0v18" />
    </Step>
  </Frame>
);

/** The stands at night, with a heading where the clubs leave the picture in sight. */
const Stands = ({ title, font }: { title: string; font: string }) => (
  <Frame>
    <Ground from="#1D3B6B" to="#101014" />
    <Path
      d="M187.5 92l17 36 39 5-29 27 8 39-35-20-35 20 8-39-29-27 39-5Z"
      fill="#FFE04A"
      stroke="#FFE04A"
      strokeWidth={8}
      strokeLinejoin="round"
    />
    <Text
      x={187.5}
      y={244}
      textAnchor="middle"
      fontFamily={font}
      fontWeight="800"
      fontSize={26}
      fill="#FFFFFF"
    >
      {title}
    </Text>
  </Frame>
);

/** Behind a few digits. */
const Tag = ({ fill }: { fill: string }) => (
  <Svg viewBox="0 0 40 25" width="100%" height="100%" preserveAspectRatio="none">
    <Path
      d="M5 0h30a5 5 0 0 1 5 5v4a3.5 3.5 0 0 0 0 7v4a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5v-4a3.5 3.5 0 0 0 0-7V5a5 5 0 0 1 5-5Z"
      fill={fill}
    />
  </Svg>
);

/**
 * Scene renders an entry without props, so a drawing that needs some is wrapped in a function that
 * fills them in.
 */
export const scenes = {
  trackSteps: TrackSteps,
  soft: () => (
    <Frame>
      <Ground from="#FFFFFF" to="#F3F4F8" />
    </Frame>
  ),
  starTeam: () => <Stands title="Choose your star team" font="Proxima Nova" />,
  starTeamArabic: () => <Stands title="اختر فريقك النجم" font="Cairo" />,
  confetti: () => (
    <Frame>
      <Ground from="#2A2B33" to="#101014" />
      {flakes.map(({ x, y, fill }) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={5} height={9} rx={1.5} fill={fill} />
      ))}
    </Frame>
  ),
  // The lines begin and end outside the frame, such as at y -20 and 832, so their ends are out of
  // sight.
  pitch: () => (
    <Frame>
      <Ground from="#123D2A" to="#101014" />
      <G stroke="#FFFFFF" strokeOpacity={0.25} strokeWidth={2} fill="none">
        <Circle cx={187.5} cy={406} r={70} />
        <Path d="M-400 406h1200M87-20v110h200V-20M87 832V722h200v110" />
      </G>
    </Frame>
  ),
  /** The end of a pitch: its lines keep clear of what is written on it. */
  penaltyArea: () => (
    <Frame>
      <Ground from="#123D2A" to="#101014" />
      <G stroke="#FFFFFF" strokeOpacity={0.25} strokeWidth={2} fill="none">
        <Path d="M47-20v170h281V-20M117-20v80h141V-20M138 150a60 60 0 0 0 99 0M87 832V722h200v110" />
      </G>
    </Frame>
  ),
  /** Over whatever colour lies beneath. */
  rays: () => (
    <Frame>
      <Path d={rays} fill="#FFFFFF" fillOpacity={0.35} />
    </Frame>
  ),
  glow: Glow,
  // With none the tile takes any shape it is given, and its corners are stretched along with it.
  addBusy: () => (
    <Svg viewBox="0 0 80 32" width="100%" height="100%" preserveAspectRatio="none">
      <Rect width={80} height={32} rx={8} fill="#FFFFFF" />
    </Svg>
  ),
  addBusyPink: () => (
    <Svg viewBox="0 0 80 32" width="100%" height="100%" preserveAspectRatio="none">
      <Rect width={80} height={32} rx={8} fill="#FDECEC" />
    </Svg>
  ),
  map: Streets,
  firstDiscount: () => <Tag fill="#B04F00" />,
  laterDiscount: () => <Tag fill="#FFE04A" />,
};

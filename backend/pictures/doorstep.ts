import { drawing, drawSymbol } from "./draw";

/** A parcel that stands on the mat before a door, as the driver photographs it. */
export const drawDoorstep = () =>
  drawing(
    900,
    1200,
    '<rect width="900" height="1200" fill="#E9E2D6"/>' +
      '<rect y="900" width="900" height="300" fill="#C9BDAA"/>' +
      '<rect x="210" y="120" width="480" height="790" rx="8" fill="#6B4A33"/>' +
      '<rect x="260" y="180" width="380" height="280" rx="6" fill="#7D5A41"/>' +
      '<rect x="260" y="520" width="380" height="320" rx="6" fill="#7D5A41"/>' +
      '<circle cx="640" cy="490" r="16" fill="#E3C36A"/>' +
      '<path d="M170 930H730L800 1080H100Z" fill="#4F5A52"/>' +
      drawSymbol({ icon: "1f4e6", x: 450, y: 900, size: 300 }),
  );

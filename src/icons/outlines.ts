// Helpers that return outlines as path data, so that a whole icon can be a single path.

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

/** A dot in a line icon, of radius 1.25 at the default line width. Without its centre, thick lines leave a hole. */
export const dot = (x: number, y: number) => `${circle(x, y, 0.5)}M${x} ${y}h.01`;

/** A rectangle with corners of radius `r`. */
export const box = (x: number, y: number, width: number, height: number, r = 0) => {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  const [w, h] = [width - 2 * r, height - 2 * r];
  return `M${x + r} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
};

const fixed = (value: number) => Number(value.toFixed(2));

/**
 * A five-pointed star with slightly rounded points that fills a square. With `band`, only an outline of that width, for
 * even-odd filling.
 */
export const star = (left: number, top: number, side: number, band = 0): string => {
  const corners = Array.from({length: 10}, (_, i) => {
    const angle = ((i * 36 - 90) * Math.PI) / 180;
    const radius = i % 2 ? 0.5 : 1;
    return [Math.cos(angle) * radius, Math.sin(angle) * radius];
  });
  // The unit star is 1.902 wide and 1.809 high; stretching it a little lets it touch all four sides.
  const [scaleX, scaleY] = [side / 1.902, side / 1.809];
  const outline = (shrink: number) => {
    const points = corners.map(([x, y]) => [left + side / 2 + x * scaleX * shrink, top + scaleY + y * scaleY * shrink]);
    const towards = (from: number, to: number, share: number) =>
      points[from].map((value, axis) => fixed(value + (points[to][axis] - value) * share)).join(' ');
    const path = points.map((point, i) => {
      const [before, after] = [(i + 9) % 10, (i + 1) % 10];
      const share = i % 2 ? 0 : 0.14;
      return `${towards(i, before, share)}Q${point.map(fixed).join(' ')} ${towards(i, after, share)}`;
    });
    return `M${path.join('L')}z`;
  };
  // Distance from the middle to an edge, in the unit star: 0.4426.
  const inner = 1 - band / (0.4426 * scaleX);
  return band ? outline(1) + outline(inner) : outline(1);
};

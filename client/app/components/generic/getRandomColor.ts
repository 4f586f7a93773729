const LIGHTEST = 255;
const DARKEST = 200;

const getRandomChannel = () => DARKEST + Math.floor(Math.random() * (LIGHTEST - DARKEST + 1));

/** A light colour that lets a little of the background through. */
export function getRandomColor(): string {
  return `rgba(${getRandomChannel()},${getRandomChannel()},${getRandomChannel()}, 0.9)`;
}

// Writes the practice bank's gift designs into bank/seed/gifts: an animation and a picture of each.
// Run: node tools/animations/gift-designs.mjs
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { findChromium } from '../chromium.mjs';
import { animation, draw, fill, group, keys, layer, stroke, written } from './lottie.mjs';
import { gold, goldSide, goldSurface, green, leaf, mintSide, paleSurface, side, surface, white } from './palette.mjs';
import { block, lit, pale } from './props/block.mjs';
import { crumb } from './props/confetti.mjs';
import { features } from './props/face.mjs';
import { bigCoin, ground } from './props/things.mjs';
import box from './scenes/giftOpening.mjs';
import { curve, oval } from './shapes.mjs';

/**
 * At 60 frames a second this makes a loop of two seconds.
 */
const FRAMES = 120;
const golden = { front: goldSurface, edge: goldSide };

/**
 * Moves to the second value at frame 60 and back by frame 120, so the loop restarts without a
 * jump. The values can be numbers or points.
 */
const sway = (from, to) => keys([0, from], [FRAMES / 2, to], [FRAMES, from]);

/**
 * Odd and even pieces pulse in opposite phase: one half shrinks while the other grows. The list of
 * colours runs parallel to the positions, so a fifth piece needs a fifth colour.
 */
const crumbs = [[-96, -128], [94, -150], [-104, -62], [102, -78]].map((move, index) =>
  group([crumb(index % 2 ? 9 : 12, [green, gold, gold, leaf][index], index === 1)], {
    move,
    scale: index % 2 ? sway(0.5, 1.1) : sway(1.1, 0.5),
  }),
);

/** Adds the background and confetti to things that stand at 0,0. */
const scene = (things) =>
  animation({ size: [200, 200], rate: 60, frames: FRAMES }, [
    layer('design', [...ground([180, 24]), ...crumbs, ...things], { move: [102, 178], scale: 0.8 }),
  ]);

/**
 * The flame's path starts at its foot, so it leans and stretches from the wick end and stays on
 * the candle.
 */
const candle = (x, lean) =>
  group(
    [
      ...block([0, -12], [8, 28], 3, { depth: [2, 1] }),
      draw(curve('M0 0C-10 -2 -9 -13 0 -24C9 -13 10 -2 0 0Z'), lit([0, -12], [16, 24], goldSurface), {
        move: [0, -28],
        turn: sway(-lean, lean),
        scale: sway([1, 1], [0.9, 1.15]),
      }),
    ],
    { move: [x, -108] },
  );

/**
 * Y grows downwards, so heights are negative. The lower tier reaches up to -65, where the upper
 * one begins. The candles come before the upper tier and end at -106, below its top at -109, so
 * that it hides their feet.
 */
const cake = scene([
  ...block([0, -34], [140, 62], 16),
  ...[-26, 0, 26].map((x, index) => candle(x, index % 2 ? -9 : 9)),
  ...block([2, -87], [98, 44], 14, pale),
  draw(curve('M-34 -90C-28 -80 -22 -80 -16 -88C-10 -96 -4 -96 2 -88C8 -80 14 -80 20 -88C26 -96 32 -96 38 -88'), stroke(gold, 5)),
  group(features({ colour: white }), { move: [0, -35] }),
]);

/**
 * `move` is the balloon's place relative to the ground point. The string ends 38 below that,
 * inside the knot, which spans 32 to 44. Everything turns around [0, -8], the string's lower end,
 * so that end stays still behind the weight while the balloon sways.
 */
const balloon = (move, front, edge, turn, face = []) =>
  group(
    [
      draw(curve(`M0 -8C${move[0] * 0.1} -40 ${move[0]} ${move[1] + 70} ${move[0]} ${move[1] + 38}`), stroke(mintSide, 2)),
      group(
        [
          draw(curve('M0 32L6 44L-6 44Z'), fill(edge)),
          draw(oval(-4, 2.5, [64, 74]), fill(edge)),
          draw(oval(0, 0, [64, 74]), lit([0, 0], [64, 74], front)),
          draw(curve('M10 -27C17 -24 21 -19 23 -12'), stroke(white, 3.5, 0.6)),
          ...face,
        ],
        { move },
      ),
    ],
    { about: [0, -8], turn },
  );

const balloons = scene([
  balloon([-46, -128], surface, side, sway(-4, 3)),
  balloon([48, -120], paleSurface, mintSide, sway(4, -2)),
  balloon([2, -160], goldSurface, goldSide, sway(2, -3), features({ colour: white })),
  ...block([2, -13], [26, 22], 7, { depth: [4, 2] }),
]);

const outline = curve('M0 62C-30 42 -70 12 -70 -26C-70 -48 -54 -64 -33 -64C-19 -64 -7 -57 0 -45C7 -57 19 -64 33 -64C54 -64 70 -48 70 -26C70 12 30 42 0 62Z');
/**
 * Two beats fill the first 56 frames; the last value then holds, so the heart rests until the loop
 * restarts.
 */
const heart = scene([
  group(
    [
      draw(outline, fill(side), { move: [-8, 4.5] }),
      draw(outline, lit([0, 0], [140, 126], surface)),
      draw(curve('M38 -51C48 -49 55 -42 57 -32'), stroke(white, 4, 0.55)),
      group(features({ colour: white }), { move: [0, -6], scale: 1.5 }),
    ],
    { move: [2, -88], scale: keys([0, 1], [12, 1.08], [24, 1], [36, 1.08], [56, 1]) },
  ),
]);

/**
 * Coins are 15 high but 17 apart; the edge, which is 2 deep, fills the gap. Every second coin is
 * shifted by 4 to make the pile uneven.
 */
const stack = (x, count) =>
  Array.from({ length: count }, (_, index) =>
    block([x + (index % 2) * 4, -11 - index * 17], [60, 15], 7, { depth: [5, 2], ...golden }),
  ).flat();

/**
 * The tallest pile is last, so it stands in front. Its top is at -69.5, and the big coin's face
 * comes down to -76.5 at its lowest, so they don't touch.
 */
const coins = scene([
  ...stack(-52, 2),
  ...stack(54, 3),
  ...stack(0, 4),
  group([...bigCoin, ...features({ colour: white })], { move: sway([4, -108], [4, -140]), turn: sway(-8, 8) }),
]);

/**
 * The keys become file names. `ground` colours the background of the PNG only. A design with
 * `isGif` gets a GIF instead of a JSON file and must last `FRAMES` frames, because the GIF is
 * sampled over that length.
 */
const DESIGNS = {
  box: { scene: box, ground: '#ecf6f0' },
  cake: { scene: cake, ground: '#fdf4e1' },
  heart: { scene: heart, ground: '#fdeeea' },
  coins: { scene: coins, ground: '#ecf6f0' },
  balloons: { scene: balloons, ground: '#eaf2fa', isGif: true },
};

const SIDE = 480;
const GIF_FRAMES = 20;
/**
 * Resolved from this script's place, not the working directory. The folder must already exist, as
 * nothing here creates it.
 */
const path = (name) => fileURLToPath(new URL(`../../bank/seed/gifts/${name}`, import.meta.url));

const browser = await chromium.launch({ executablePath: await findChromium() });
const page = await browser.newPage({ viewport: { width: SIDE, height: SIDE } });
await page.addScriptTag({ path: fileURLToPath(import.meta.resolve('lottie-web/build/player/lottie_light.js')) });

/**
 * Draws one frame of a written animation in the shared page and returns a screenshot of it. The
 * padding counts towards the page's height, so the drawing shrinks to fit: 64 above and 24 below
 * leave 392 of 480 pixels.
 */
async function frameOf(file, frame, background, margin) {
  await page.evaluate(
    ([animationData, at, style]) => {
      // This function runs in the browser, so it can't see the script's variables and gets its
      // values as an argument.
      const { document, lottie } = globalThis;
      // The page is reused, so the previous animation has to go before the next is loaded.
      lottie.destroy();
      document.body.style.cssText = style;
      // `true` makes `at` a frame number instead of a time in milliseconds.
      lottie.loadAnimation({ container: document.body, animationData, autoplay: false }).goToAndStop(at, true);
    },
    [JSON.parse(file), frame, `margin:0;box-sizing:border-box;height:100vh;padding:${margin};background:${background}`],
  );
  return page.screenshot();
}

for (const [name, design] of Object.entries(DESIGNS)) {
  const file = written(design.scene);
  const picture = await frameOf(file, 50, design.ground, '64px 40px 24px');
  await sharp(picture).png({ palette: true }).toFile(path(`${name}.png`));
  if (!design.isGif) {
    await writeFile(path(`${name}.json`), file);
    continue;
  }
  const frames = [];
  // Takes every sixth frame, from 0 to 114. Frame 120 would repeat frame 0. Twenty pictures of 100
  // ms last two seconds, as long as the animation itself.
  for (let step = 0; step < GIF_FRAMES; step++) frames.push(await frameOf(file, (step * FRAMES) / GIF_FRAMES, white, 0));
  await sharp(frames, { join: { animated: true } })
    .gif({ delay: frames.map(() => 100), dither: 0, colours: 128 })
    .toFile(path(`${name}.gif`));
}
await browser.close();

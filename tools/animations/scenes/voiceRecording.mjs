// The microphone of a running recording. Rings spread from it.
import { animation, arrive, draw, fill, keys, layer, linear, shade, stroke } from '../lottie.mjs';
import { green, surface, white } from '../palette.mjs';
import { arc, box, circle, line } from '../shapes.mjs';

const WAY = 120;

/**
 * One ring a cycle. The second starts half a cycle later; what the end of the loop cuts off is shown at its beginning.
 */
const wave = (name, start, end) => {
  const at = (frame) => (frame - start) / WAY;
  const [from, to] = [Math.max(start, 0), Math.min(end, WAY)];
  const along = (first, last) => keys([from, first + (last - first) * at(from)], [to, first + (last - first) * at(to), linear]);
  return layer(name, [draw(circle(0, 0, 30), fill(green, along(0.34, 0)))], { move: [50, 50], scale: along(1, 1.62), from, to });
};

const beat = keys([0, 1], [12, 1.05, arrive], [30, 1], [52, 1.03, arrive], [70, 1], [84, 1.06, arrive], [108, 1]);

export default animation({ size: [100, 100], rate: 60, frames: WAY }, [
  wave('wave', 0, WAY),
  wave('wave that began before', -WAY / 2, WAY / 2),
  wave('wave that goes on', WAY / 2, WAY * 1.5),
  layer('button', [draw(circle(0, 0, 31), shade([22, -22], [-22, 22], surface))], { move: [50, 50], scale: beat }),
  layer(
    'microphone',
    [
      draw(box([0, -5.5], [11.5, 21], 5.75), fill(white)),
      draw(arc(0, -3, 11.5, 180, 0), stroke(white, 3)),
      draw(
        line([
          [0, 9],
          [0, 14.5],
        ]),
        stroke(white, 3),
      ),
    ],
    { move: [50, 50] },
  ),
]);

/**
 * Builds the data of a Lottie animation, in which a property is either a fixed value or a list of
 * keyframes. The dot fades in while it shrinks, moves from y 230 to 70, and fades out again.
 */
const still = (value: number | readonly number[]) => ({ a: 0, k: value })

const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } }
const moving = (...frames: [at: number, value: readonly number[]][]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, ...ease })),
})

/**
 * A shape group ends with its transform. Scale and opacity are percentages, so 100 leaves the
 * group unchanged.
 */
const unmoved = {
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
}

/** Lottie animation of two seconds: a fingertip swipes up. */
export const swipeAnimation = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 60,
  w: 200,
  h: 300,
  assets: [],
  layers: [
    {
      ty: 4,
      nm: 'fingertip',
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        o: moving([0, [0]], [10, [100]], [44, [100]], [58, [0]]),
        p: moving([8, [100, 230, 0]], [48, [100, 70, 0]]),
        r: still(0),
        a: still([0, 0, 0]),
        s: moving([0, [130, 130, 100]], [10, [100, 100, 100]]),
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'el', p: still([0, 0]), s: still([58, 58]) },
            { ty: 'st', c: still([1, 1, 1, 1]), o: still(100), w: still(5), lc: 2, lj: 2 },
            { ty: 'fl', c: still([1, 1, 1, 1]), o: still(55), r: 1 },
            unmoved,
          ],
        },
      ],
    },
  ],
}

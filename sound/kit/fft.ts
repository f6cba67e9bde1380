import type { Wave } from './signal';

/** The fast Fourier transform, in place. The length must be a power of two. */
export function fft(re: Float64Array, im: Float64Array, inverse = false) {
  const n = re.length;
  for (let i = 1, j = 0; i < n; i++) {
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j |= bit;
    if (i < j) {
      [re[i], re[j]] = [re[j], re[i]];
      [im[i], im[j]] = [im[j], im[i]];
    }
  }
  for (let half = 1; half < n; half *= 2) {
    const turn = ((inverse ? 1 : -1) * Math.PI) / half;
    for (let k = 0; k < half; k++) {
      const c = Math.cos(turn * k);
      const s = Math.sin(turn * k);
      for (let p = k, q = k + half; q < n; p += 2 * half, q += 2 * half) {
        const x = re[q] * c - im[q] * s;
        const y = re[q] * s + im[q] * c;
        re[q] = re[p] - x;
        im[q] = im[p] - y;
        re[p] += x;
        im[p] += y;
      }
    }
  }
  if (inverse) {
    for (let i = 0; i < n; i++) {
      re[i] /= n;
      im[i] /= n;
    }
  }
}

/** Convolves a sound with a room's impulse response, which makes it longer. */
export function convolve(x: Wave, response: Wave) {
  const length = x.length + response.length;
  const n = 2 ** Math.ceil(Math.log2(length));
  const [xr, xi, er, ei] = Array.from({ length: 4 }, () => new Float64Array(n));
  xr.set(x);
  er.set(response);
  fft(xr, xi);
  fft(er, ei);
  for (let k = 0; k < n; k++) {
    [xr[k], xi[k]] = [xr[k] * er[k] - xi[k] * ei[k], xr[k] * ei[k] + xi[k] * er[k]];
  }
  fft(xr, xi, true);
  return xr.slice(0, length);
}

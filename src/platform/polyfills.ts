// Adds what iOS 14, of 2020, lacks. This file can be removed when such phones are no longer used.

Blob.prototype.arrayBuffer ??= function () {
  return new Response(this).arrayBuffer();
};
Blob.prototype.text ??= function () {
  return new Response(this).text();
};

window.createImageBitmap ??= async (file: ImageBitmapSource) => {
  const image = new Image();
  const address = URL.createObjectURL(file as Blob);
  image.src = address;
  // The address must stay valid until decoding ends; `finally` frees it after a failure too, and
  // the rejection still reaches the caller.
  await image.decode().finally(() => URL.revokeObjectURL(address));
  return Object.assign(image, { close: () => image.removeAttribute('src') });
};

const { webkitAudioContext: OldContext } = window as { webkitAudioContext?: typeof AudioContext };
if (!window.AudioContext && OldContext) {
  const { decodeAudioData } = OldContext.prototype;
  // Wraps the callback form in a promise. The original method is taken out first, or this one
  // would call itself without end.
  OldContext.prototype.decodeAudioData = function (bytes) {
    return new Promise((decoded, failed) => decodeAudioData.call(this, bytes, decoded, failed));
  };
  // With `new`, a function that returns an object yields that object, so `new GainNode(context, {
  // gain: 0.5 })` gives the node from `createGain`, its gain set to 0.5.
  function GainNode(context: AudioContext, { gain }: { gain: number }) {
    const node = context.createGain();
    node.gain.value = gain;
    return node;
  }
  function AudioBufferSourceNode(context: AudioContext, options: { loop: boolean }) {
    return Object.assign(context.createBufferSource(), options);
  }
  Object.assign(window, { AudioContext: OldContext, GainNode, AudioBufferSourceNode });
}

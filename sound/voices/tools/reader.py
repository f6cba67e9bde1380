"""Reads words aloud, for reader.ts: prints the voice's spectra as 32-bit numbers, moment by moment.

Words are normal text, or '/' and phonemes, as in '/hˈɛhˈɛ!'.
"""

import sys

import numpy as np
from hibari import Hibari

reader = Hibari()
words = sys.argv[1]
phonemes = words[1:] if words.startswith("/") else " ".join(reader.phonemize(words))
speed = np.ones(1, np.float32)
outputs = reader.sess.run(["f0", "lh", "theta", "lr"], {"ids": np.array([reader.ids(phonemes)]), "speed": speed})
sys.stdout.buffer.write(np.vstack([output[0] for output in outputs]).T.astype("<f4").tobytes())

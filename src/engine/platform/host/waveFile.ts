/*
 * Builds a whole WAV file in memory: a 44-byte header, then the samples as little-endian integers
 * on one channel.
 */
import { RATE } from '../../audio/synth/samples';

const HEAD = 44;

/** Samples as a sound file with 16 bits each. */
export function waveFile(samples: Float32Array): ArrayBuffer {
  const size = samples.length * 2;
  const file = new DataView(new ArrayBuffer(HEAD + size));
  const write = (at: number, text: string) => [...text].forEach((each, i) => file.setUint8(at + i, each.charCodeAt(0)));
  write(0, 'RIFF');
  // Counts everything after the first 8 bytes.
  file.setUint32(4, HEAD - 8 + size, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  // Plain samples, one channel
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, RATE, true);
  file.setUint32(28, RATE * 2, true);
  file.setUint16(32, 2, true);
  file.setUint16(34, 16, true);
  write(36, 'data');
  file.setUint32(40, size, true);
  // Limited before scaling because setInt16 wraps around: 1.5 would become 49150 and be stored as
  // -16386.
  samples.forEach((sample, i) => file.setInt16(HEAD + i * 2, Math.max(-1, Math.min(1, sample)) * 0x7fff, true));
  return file.buffer as ArrayBuffer;
}

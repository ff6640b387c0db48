import { VolumeManager } from 'react-native-volume-manager';

/** From 0 to 1. */
export const readDeviceVolume = async () => (await VolumeManager.getVolume()).volume;

export function setDeviceVolume(volume: number) {
  void VolumeManager.setVolume(volume, { showUI: true });
}

/** Also hears the keys at the side of the phone. Returns what ends it. */
export function listenDeviceVolume(onChange: (volume: number) => void): () => void {
  const listening = VolumeManager.addVolumeListener(({ volume }) => onChange(volume));
  return () => listening.remove();
}

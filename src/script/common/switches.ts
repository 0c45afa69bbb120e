import { Tools } from './Tools';

/** Whether a stored play switch is on. Some hosts hand a stored false back as text. */
export function isSwitchOn(key: string): boolean {
  const value: unknown = Tools.getStorage(key);
  return Boolean(value) && value !== 'false';
}

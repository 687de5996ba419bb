export type ConfigValue = string | number | boolean;

/** A setting of the back end, which alone knows which there are. */
export const serverConfig = {
  code: '',
  name: '',
  /** Read-only unless it is a `ConfigValue`. */
  value: undefined as unknown,
};
export type ServerConfigItem = typeof serverConfig;

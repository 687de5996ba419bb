export type ConfigValue = string | number | boolean;

/** A setting of the back end, which alone knows which there are. */
export const serverConfig = {
  code: '',
  name: '',
  /** Of another kind than `ConfigValue` it is only shown. */
  value: undefined as unknown,
};
export type ServerConfigItem = typeof serverConfig;

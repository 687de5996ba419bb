export type ConfigValue = string | number | boolean;

/** A setting of the back end, which alone knows which there are. */
export interface ServerConfigItem {
  code: string;
  name: string;
  /** Of another kind than `ConfigValue` it is only shown. */
  value: unknown;
}

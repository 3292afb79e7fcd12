/** What the device says about itself. Nothing here ever throws. */
export interface DeviceFacts {
  /** The maker's brand ("Apple", "samsung"), or null when unknown. */
  getBrand(): string | null;
  /** The version of the operating system, or null when unknown. */
  getSystemVersion(): string | null;
  /** The country of the regional settings, "FI" when unknown. */
  getCountry(): string;
  /** Language tags in the guest's order of preference ("fi-FI"); empty when unknown. */
  getPreferredLocales(): string[];
}

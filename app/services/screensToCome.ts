/**
 * Screens that are still to be built, though others may lead to them already. Until then they say that they are to
 * come, and take any parameters. Whoever builds one takes its name off here.
 */
export type ScreenToCome =
  // Devices leave a site
  'ExitDeviceDetail';

/*
 * Draws a light as a coloured ellipse labelled with its name.
 */
import { Mark } from '../Mark';
import type { Light } from './slots';

export const LightSign = ({ light: { name, color } }: { light: Light }) => (
  <Mark icon="ellipse" color={color} label={name} />
);

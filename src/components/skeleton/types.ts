/**
 * The glow animates only its opacity; this colour stays constant.
 */
export interface GlowProps {
  color: string;
}

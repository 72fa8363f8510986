/** Phones of this platform have no place for the watermark, so only the screens are drawn. */
export { Fragment as ObluneNotchWatermarkScreenWrapper } from 'react';

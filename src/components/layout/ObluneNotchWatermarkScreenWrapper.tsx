/** Android phones have no notch for the watermark, so only the screens are drawn. */
export { Fragment as ObluneNotchWatermarkScreenWrapper } from 'react';

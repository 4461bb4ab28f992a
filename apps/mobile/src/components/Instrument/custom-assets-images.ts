import type { CUSTOM_INSTRUMENT_CATEGORIES } from '@korvane/instruments';
import artDark from '../../assets/images/custom-assets/dark/art.png';
import carsDark from '../../assets/images/custom-assets/dark/cars.png';
import cashDark from '../../assets/images/custom-assets/dark/cash.png';
import collectableDark from '../../assets/images/custom-assets/dark/collectable.png';
import commodityDark from '../../assets/images/custom-assets/dark/commodity.png';
import customDark from '../../assets/images/custom-assets/dark/custom.png';
import estateDark from '../../assets/images/custom-assets/dark/estate.png';
import insuranceDark from '../../assets/images/custom-assets/dark/insurance.png';
import jeweleryDark from '../../assets/images/custom-assets/dark/jewelery.png';
import nftDark from '../../assets/images/custom-assets/dark/nft.png';
import p2pDark from '../../assets/images/custom-assets/dark/p2p.png';
import securityDark from '../../assets/images/custom-assets/dark/security.png';
import startupDark from '../../assets/images/custom-assets/dark/startup.png';
import artLight from '../../assets/images/custom-assets/light/art.png';
import carsLight from '../../assets/images/custom-assets/light/cars.png';
import cashLight from '../../assets/images/custom-assets/light/cash.png';
import collectableLight from '../../assets/images/custom-assets/light/collectable.png';
import commodityLight from '../../assets/images/custom-assets/light/commodity.png';
import customLight from '../../assets/images/custom-assets/light/custom.png';
import estateLight from '../../assets/images/custom-assets/light/estate.png';
import insuranceLight from '../../assets/images/custom-assets/light/insurance.png';
import jeweleryLight from '../../assets/images/custom-assets/light/jewelery.png';
import nftLight from '../../assets/images/custom-assets/light/nft.png';
import p2pLight from '../../assets/images/custom-assets/light/p2p.png';
import securityLight from '../../assets/images/custom-assets/light/security.png';
import startupLight from '../../assets/images/custom-assets/light/startup.png';

type Pictures = Record<(typeof CUSTOM_INSTRUMENT_CATEGORIES)[number], typeof artLight>;

/** Custom assets have no logo, so each category has an image. */
export const CUSTOM_ASSETS_IMAGES_LIGHT: Pictures = {
  art: artLight,
  cars: carsLight,
  cash: cashLight,
  estate: estateLight,
  insurance: insuranceLight,
  jewelery: jeweleryLight,
  metal: commodityLight,
  nft: nftLight,
  p2p: p2pLight,
  savings: cashLight,
  security: securityLight,
  commodity: commodityLight,
  startup: startupLight,
  collectable: collectableLight,
  watch: jeweleryLight,
  custom: customLight,
};

export const CUSTOM_ASSETS_IMAGES_DARK: Pictures = {
  art: artDark,
  cars: carsDark,
  cash: cashDark,
  estate: estateDark,
  insurance: insuranceDark,
  jewelery: jeweleryDark,
  metal: commodityDark,
  nft: nftDark,
  p2p: p2pDark,
  savings: cashDark,
  security: securityDark,
  commodity: commodityDark,
  startup: startupDark,
  collectable: collectableDark,
  watch: jeweleryDark,
  custom: customDark,
};

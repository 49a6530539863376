/*
 * Installs Chromium only if `findChromium` returns nothing, so repeated runs skip the
 * installation.
 */
import { findChromium, installChromium } from './chromium'

if (!findChromium()) installChromium()

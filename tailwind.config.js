const { drivingConditionColors } = require('./src/theme/drivingConditionColors')
const { standardPalette } = require('./src/theme/standardPalette')

/** Returns the colours of one family by shade: `BLUE_300` becomes the Tailwind colour `blue-300`. */
const scale = (family) =>
  Object.fromEntries(
    Object.entries(standardPalette)
      .filter(([name]) => name.startsWith(`${family}_`))
      .map(([name, color]) => [name.slice(family.length + 1), color]),
  )

/** @type {import('tailwindcss').Config} */
module.exports = {
  content: ['./src/**/*.{ts,tsx}', './tests/**/*.{ts,tsx}'],
  presets: [require('nativewind/preset')],
  darkMode: 'media',
  theme: {
    extend: {
      letterSpacing: { 1: '0.25px' },
      // ThemeProvider sets these variables for light and dark mode.
      colors: {
        background: 'var(--color-background)',
        backgroundHighlight: 'var(--color-backgroundHighlight)',
        border: 'var(--color-border)',
        button: 'var(--color-button)',
        cta: 'var(--color-cta)',
        feedlistBackground: 'var(--color-feedlist-background)',
        iosKeyboard: 'var(--color-ios-kb)',
        iosSystemButtonText: 'var(--color-ios-system-btn-text)',
        // The green colour scheme doesn't set this variable and uses the fallback in both modes.
        primary: 'var(--color-primary, #19BF3A)',
        text: 'var(--color-text)',
        warning: 'var(--color-warning)',
        drivingCondition: drivingConditionColors,
        blue: scale('BLUE'),
        grey: { DEFAULT: 'var(--color-grey)', ...scale('GREY') },
        red: scale('RED'),
      },
    },
  },
}

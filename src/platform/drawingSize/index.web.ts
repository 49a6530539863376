import type { UseDrawingSize } from './types'

/** A browser draws what is there anew by itself. */
export const useDrawingSize: UseDrawingSize = () => ''

import { NO_ADVERTISING_ID } from '@/platform/advertisingId'

/** If the reader limits ad tracking, the system returns `NO_ADVERTISING_ID`. */
export const isAdTrackingEnabled = (advertisingId: string) => advertisingId !== NO_ADVERTISING_ID

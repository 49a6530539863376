import { NO_ADVERTISING_ID } from '@/platform/advertisingId'

/** False for the id that the system gives when the reader limits ad tracking. */
export const isAdTrackingEnabled = (advertisingId: string) => advertisingId !== NO_ADVERTISING_ID

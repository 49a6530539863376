/*
 * Renders one Taboola unit per placement, all on one page object made for the URL and page type.
 * The parent configures and finally removes this page, while each unit creates its own controller
 * and fetches its own content. When the colour scheme changes, the units update their properties
 * before the parent reloads them, since React runs the effects of children first.
 */
import {
  Taboola,
  TBLClassicUnit,
  TBLPlacementType,
  useCreateUnit,
  type TBLClassicPage,
} from '@taboola/react-native-plugin-4x'
import { useEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import type { Placement, RecommendationClick, RecommendationUnitsProps } from './types'

type UnitProps = Placement & {
  page: TBLClassicPage
  index: number
  darkMode: boolean
  onClick(click: RecommendationClick): void
}

/** The SDK expects strings instead of booleans. */
const flag = (isOn: boolean) => (isOn ? 'true' : 'false')
const ignore = () => {}

function Unit({ page, placement, mode, index, darkMode, onClick }: UnitProps) {
  const [hasFailed, setHasFailed] = useState(false)
  // Holds the newest `onClick`, so that a new callback from the parent doesn't rebuild the
  // listener, which depends only on mode, index and placement.
  const latestClick = useRef(onClick)
  useEffect(() => {
    latestClick.current = onClick
  })
  const listener = useMemo(
    () => ({
      onItemClick: (_name: string, _item: string, clickUrl: string, isOrganic: boolean) =>
        latestClick.current({ itemId: `${mode}-${index}`, clickUrl, placementName: placement, isOrganic }),
      onAdReceiveFail: () => setHasFailed(true),
      onAdReceiveSuccess: ignore,
      onResize: ignore,
      onEvent: ignore,
      onTaboolaWidgetOnTop: ignore,
      onUpdateContentCompleted: ignore,
    }),
    [mode, index, placement],
  )
  const { tblClassicUnitController: unit } = useCreateUnit({
    tblClassicPage: page,
    placement,
    mode,
    placementType: TBLPlacementType.FEED,
    tblClassicListener: listener,
  })
  // The controller that has already fetched. When only `darkMode` changes, the effect runs again
  // for the same controller, which gets the new properties but no second fetch from here. A new
  // controller fetches once.
  const fetched = useRef<typeof unit>(null)

  useEffect(() => {
    if (!unit) return
    unit.setShouldHandleOrganicClicks(false)
    unit.setUnitExtraProperties({ darkMode: flag(darkMode) })
    if (fetched.current === unit) return
    fetched.current = unit
    unit.fetchContent()
  }, [unit, darkMode])

  // Nothing resets this state, so a failed unit stays hidden until it is mounted anew.
  if (hasFailed) return null
  return (
    <View>
      <TBLClassicUnit tblClassicUnitController={unit} tblClassicPage={page} />
    </View>
  )
}

export default function SdkUnits({
  pageUrl,
  pageType,
  placements,
  darkMode,
  onClick,
}: RecommendationUnitsProps) {
  const page = useMemo(() => Taboola.getClassicPage(pageUrl, pageType), [pageUrl, pageType])
  // Page and colour scheme of the previous run. It is null at first, so nothing reloads then. A
  // change from false to true on the same page reloads the units, but a new page doesn't, because
  // its units fetch for themselves.
  const applied = useRef<{ page: TBLClassicPage; darkMode: boolean }>(null)

  useEffect(() => {
    if (!page.pageId) return
    Taboola.setGlobalExtraProperties({ darkMode: flag(darkMode) })
    page.setAutoResizeHeight(true)
    page.setPageExtraProperties({ darkMode: flag(darkMode), progressBarEnabled: 'true' })
    // Reload units that were rendered for the other colour scheme.
    if (applied.current?.page === page && applied.current.darkMode !== darkMode) page.fetchAllUnitsContent()
    applied.current = { page, darkMode }
  }, [page, darkMode])

  useEffect(
    () => () => {
      // Clear the units before removing their page: React runs the clean-up of child components only after this one.
      page.clearUnits()
      if (page.pageId) Taboola.removeClassicPage(page.pageId)
    },
    [page],
  )

  return placements.map(({ mode, placement }, index) => (
    <Unit
      key={`taboola-wall-item-${mode}-${index}`}
      page={page}
      placement={placement}
      mode={mode}
      index={index}
      darkMode={darkMode}
      onClick={onClick}
    />
  ))
}

/**
 * Supplies the stories from which the search response is built. Their order matters:
 * `MOCK_SEARCH_RESPONSE` makes each story 17 minutes older than the one before, and picks the new,
 * updated and illustrated ones by index. The folders in `url` become the teaser's categories, so
 * "/news/local/mudslide-…" gives "news" and "local". Each slug ends in the first four digits of
 * its `storyUuid`, as in "…-1a0a" and "1a0aa72d-…". `knownStories.test.ts` looks up both in the
 * local newsroom, so a change to either must be made there too.
 */
export type FoundStory = { title: string; summary: string; url: string; storyUuid: string }

/**
 * Search results, newest first. The server in `local-services` has the same stories, so that the reader can open them.
 */
export const foundStories: FoundStory[] = [
  {
    title: 'Why the lights go out on Signal Hill first',
    summary: 'Its power lines run between the oldest trees in town.',
    url: '/weather/why-the-lights-go-out-on-signal-hill-first-1a0a',
    storyUuid: '1a0aa72d-0cfa-5167-ab80-4a3e0c94a20f',
  },
  {
    title: 'Tides beat Ridgeport 2-1 on stoppage-time header',
    summary: 'Kofi Mensah-Reed rose above two defenders in the 94th minute. The south stand did the rest.',
    url: '/sports/tides-beat-ridgeport-2-1-on-stoppage-time-header-e26f',
    storyUuid: 'e26f35e5-025f-5444-aefd-d4352509f631',
  },
  {
    title: 'Airport adds nonstop flights to three cities',
    summary: 'The first plane leaves Tuesday at 6:10 a.m.',
    url: '/money/airport-adds-nonstop-flights-to-three-cities-5107',
    storyUuid: '51079185-70f8-597a-abe8-7ad6dead9245',
  },
  {
    title: 'Seals rally from three down to stun the Prairie Hawks in overtime',
    summary: 'Four goals in eleven minutes, and Deshawn Whitlow ended it on the power play.',
    url: '/sports/seals-rally-from-three-down-to-stun-the-prairie-cf17',
    storyUuid: 'cf17b75b-fa12-5161-a2a1-7d50e3970e15',
  },
  {
    title: 'Tolle River crests below flood stage',
    summary: 'The warning ended at 6 a.m. Low fields stay under water.',
    url: '/weather/tolle-river-crests-below-flood-stage-cfed',
    storyUuid: 'cfed1476-38be-5722-a38a-c74c9a49848f',
  },
  {
    title: 'Shipyard wins contract for two research vessels',
    summary: 'The order keeps 302 people at work for three years.',
    url: '/money/shipyard-wins-contract-for-two-research-vessels-8127',
    storyUuid: '8127d10f-9c5d-5040-a2ee-d2f442210606',
  },
  {
    title: 'Coach Mateo Quiñonero wins No. 300, then asks about the free throws',
    summary: 'The Storm missed eleven of them.',
    url: '/sports/coach-mateo-quinonero-wins-no-300-then-asks-about-dc2b',
    storyUuid: 'dc2bdf8a-507e-5f20-ad4a-bb8e36d870d6',
  },
  {
    title: 'Property tax bills are in the mail. Read the back page',
    summary: 'Seniors and veterans may qualify for a cut of up to 24%.',
    url: '/money/property-tax-bills-are-in-the-mail-read-the-62ed',
    storyUuid: '62ed167e-ddb4-5664-a4da-829025e588e4',
  },
  {
    title: 'Frost tonight in the valleys',
    summary: 'Cover the tomatoes. Bring in the basil.',
    url: '/weather/frost-tonight-in-the-valleys-4044',
    storyUuid: '4044ff0b-53e2-50ce-a5cb-f2ccf1c64a69',
  },
  {
    title: 'Storm guard drops 44, sets franchise record',
    summary: 'Aiko Brandvold hit nine three-pointers in an 101-94 win over Lake Corrin.',
    url: '/sports/storm-guard-drops-44-sets-franchise-record-1f15',
    storyUuid: '1f1597eb-047c-5df6-a799-095bf99049cd',
  },
  {
    title: 'Mudslide closes Route 611 between Stillwater Bend and the coast',
    summary:
      'Geologists are checking the slope before crews can start to clear it. The detour adds about 40 minutes.',
    url: '/news/local/mudslide-closes-route-611-between-stillwater-bend-and-the-2107',
    storyUuid: '210741a8-5b86-5f6f-a8a1-43689666a626',
  },
  {
    title: 'Warmest day in weeks brings crowds to the beach',
    summary: 'The ice cream stand sold out by 3:10 p.m.',
    url: '/weather/warmest-day-in-weeks-brings-crowds-to-the-beach-956f',
    storyUuid: '956fbf2f-a7da-5366-a357-687fea60bfe7',
  },
  {
    title: 'Skerry Boatworks hands the company to its workers',
    summary: 'Owner Gwen Tarlington turned down two higher offers.',
    url: '/money/skerry-boatworks-hands-the-company-to-its-workers-dc16',
    storyUuid: 'dc16ea31-b09f-5c7a-a291-cb8c52cf69f1',
  },
  {
    title: 'Lumberjacks walk it off in 13th',
    summary: 'The winning run scored on a wild pitch at 11:48 p.m. About 900 fans were left to see it.',
    url: '/sports/lumberjacks-walk-it-off-in-13th-465c',
    storyUuid: '465c2b58-4185-50ba-aeb0-56702f23f888',
  },
  {
    title: 'Whales have names for each other, recordings suggest',
    summary: 'Researchers played one back, and one whale answered.',
    url: '/news/nation-world/whales-have-names-for-each-other-recordings-suggest-cba5',
    storyUuid: 'cba573a5-394b-5e30-ace3-ad04857313b1',
  },
  {
    title: 'Viewer photos: the sunset that stopped traffic',
    summary: 'More than 737 of you sent one. Here are 25.',
    url: '/weather/viewer-photos-the-sunset-that-stopped-traffic-7b99',
    storyUuid: '7b9961e2-378b-5f2f-a3e2-296c59810bbb',
  },
  {
    title: 'Salmon season shortened by two weeks',
    summary: 'State biologists counted fewer fish than hoped at the Tolle River ladder.',
    url: '/sports/salmon-season-shortened-by-two-weeks-6d3c',
    storyUuid: '6d3ce0f2-5bd1-53e1-a981-b1140124c25f',
  },
  {
    title: 'Dairy that delivers by bicycle breaks even',
    summary: 'Milk in glass bottles, at your door by 7 a.m.',
    url: '/money/dairy-that-delivers-by-bicycle-breaks-even-1ed1',
    storyUuid: '1ed1c7d3-ca77-5420-a9df-9f09908da7ea',
  },
]

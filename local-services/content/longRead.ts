/*
 * Builds the HTML body of one long article as a single string. The body is an array of fragments
 * that alternates prose, headings, lists and a quotation with embeds, and the order of the array
 * is the order on the page. Only the image and video embeds receive the story; the other embed
 * functions are called without arguments, so the prose and those calls do not vary with the story
 * passed in. The embeds are called anew on each call of longRead, and nothing is cached here. The
 * final join uses an empty separator, since the default would put commas between the fragments.
 */
import {
  documentEmbed,
  facebookEmbed,
  imageEmbed,
  instagramEmbed,
  liveEmbed,
  mapEmbed,
  tableEmbed,
  tagboardEmbed,
  tweetEmbed,
  videoEmbed,
  youTubeEmbed,
} from './embeds'
import type { NewsStory } from './newsroom'

/**
 * Wraps each argument in its own p element, so paragraphs('A', 'B') gives '<p>A</p><p>B</p>' and a
 * call without arguments gives an empty string. The text is inserted as it is, without escaping.
 * The closing paragraphs depend on that for their em, strong and a tags, and a literal "<" or "&"
 * has to be written as an entity. Pass inline markup only: HTML ends an open paragraph when a
 * block such as h2, ul or blockquote begins, which is why those stand as separate entries in the
 * array below instead of going through this helper.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('')

/** Body of a long story that contains every type of embed. */
export const longRead = (story: NewsStory) =>
  [
    paragraphs(
      'At 4:50 in the morning the <em>Alden Spirit</em> is a dark shape at Lower Quay, and the only light on board burns in the galley. Nina Okafor has been up since three. She cracks eggs with one hand and holds a radio in the other.',
      'By the time the last boat ties up again, 14,200 people will have crossed Skerry Sound. Most of them will remember nothing of it. KPAL 8 rode along for all twenty-four hours to see what it takes.',
      'The crew calls it the milk run, though no milk has been carried since 1962.',
    ),
    imageEmbed(story, 'The first boat of the day leaves Lower Quay. Picture: KPAL 8'),
    '<h2>5:10 a.m.: Coffee before cars</h2>',
    paragraphs(
      'The first passengers are always the same nine. There is a nurse, two bakers, a man who repairs elevators, and five people who no longer talk about what they do because everybody on board knows.',
      'They sit where they have always sat. When a stranger took the third bench on the left in October, nobody said a word, and the whole cabin went quiet for eleven minutes.',
    ),
    '<blockquote>People think we move cars. We move the same two hundred lives back and forth, and now and then somebody new.</blockquote>',
    paragraphs(
      'Captain Luis Ferrer has made this crossing about 31,000 times. He has the weather in his knees, he says, but he looks at the radar all the same.',
    ),
    mapEmbed(),
    paragraphs(
      'This morning the radar shows rain over the mountains and nothing on the water. Ferrer nods at it as one nods at a neighbor.',
      'On the car deck, Dana Whitfield waves a camper into lane two with a gesture so small that the driver will never know he was corrected twice.',
    ),
    '<h2>7:10 a.m.: The boat that everybody needs</h2>',
    paragraphs(
      'The 7:10 is full before it is there. It has been late on four days out of ten this year, and each late minute costs somebody a shift, a class or a temper.',
    ),
    tweetEmbed(),
    paragraphs(
      'The reason is not the engine, as most riders believe. It is the ramp at Upper Quay, which was built for a lower tide than today’s.',
      'The county has had the money to replace it since spring. What it lacks is a weekend on which the ramp may stand still.',
    ),
    tableEmbed(),
    paragraphs(
      'In the line for the cafeteria, opinions are stronger than the coffee. “Raise the fare and fix it,” says a man in a yellow jacket. “Fix it and then raise the fare,” says the woman behind him.',
    ),
    facebookEmbed(),
    '<h2>Noon: What the boats carry</h2>',
    '<ul><li>612 cars and vans</li><li>94 bicycles, one of them with a piano stool</li><li>Three school classes<ul><li>one on time</li><li>two not</li></ul></li><li>A wedding cake, under guard</li></ul>',
    paragraphs(
      'The cake belongs to Priya Raman, who is getting married on the far side at two. She has not let go of the box since the terminal.',
    ),
    instagramEmbed(),
    paragraphs(
      'Halfway across, the engines slow. An orca and her calf are crossing, and for whales the ferry always gives way. Four hundred people move to the left side, and the mate quietly shifts ballast to the right.',
    ),
    videoEmbed(story),
    paragraphs(
      'Nobody complains about these six minutes. They never appear in the statistics either: the log has a column for them, and it is called “company.”',
    ),
    '<h2>5:15 p.m.: Standing room</h2>',
    paragraphs(
      'The way home is louder than the way out. Somebody has brought a guitar, somebody else wishes he had not.',
    ),
    tagboardEmbed(),
    paragraphs(
      'The council will take up the ramp again on Tuesday. Three plans are on the table, and the crews have signed a letter for the second.',
    ),
    documentEmbed(),
    '<ol><li>Close Upper Quay for nine days in January.</li><li>Build a floating ramp beside the old one.</li><li>Wait for the state.</li></ol>',
    paragraphs(
      'Ferrer has an opinion on this and keeps it to himself. “I drive the boat,” he says. “I do not drive the town.”',
    ),
    youTubeEmbed(),
    '<h2>11:40 p.m.: The last line</h2>',
    paragraphs(
      'The last boat carries six people, one dog and the smell of a long day. Okafor’s galley is dark. The elevator man is asleep on the third bench on the left, which is his again.',
    ),
    liveEmbed(),
    paragraphs(
      'At Lower Quay the ropes go over, and for a moment nothing moves at all. <strong>Tomorrow’s first boat leaves in five hours.</strong>',
      '<em>Do you ride the ferries? <a href="https://www.example.com/news/ferries">Read more about them</a>, or write to <a href="mailto:news@example.com">news@example.com</a>.</em>',
    ),
  ].join('')

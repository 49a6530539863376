/*
 * Importing the web blocker installs its click listener on the window. A blocked click never
 * reaches the button's handler, so the tests count that handler's calls.
 */
import './index.web'

const add = (name: string, parent: Element = document.body) =>
  parent.appendChild(Object.assign(document.createElement(name), { onclick: jest.fn() }))

/**
 * All clicks hit the same point, so the result depends only on `detail` and on how the two
 * elements are related.
 */
const press = (element: Element, detail: number) =>
  element.dispatchEvent(new MouseEvent('click', { bubbles: true, detail, clientX: 100, clientY: 100 }))

it.each([
  ['is ignored if it hits another button that has appeared there', () => add('button'), 0],
  [
    'counts on the controls that a video has shown after the first click',
    (film: Element) => add('button', film),
    1,
  ],
])('the second click of a double click %s', (_, show, times) => {
  const film = add('div')
  press(film, 1)
  const button = show(film)
  press(button, 2)
  expect(button.onclick).toHaveBeenCalledTimes(times)
})

import './index.web'

const add = (name: string, parent: Element = document.body) =>
  parent.appendChild(Object.assign(document.createElement(name), { onclick: jest.fn() }))

const press = (element: Element, detail: number) =>
  element.dispatchEvent(new MouseEvent('click', { bubbles: true, detail, clientX: 100, clientY: 100 }))

it.each([
  ['what has come in its place', () => add('button'), 0],
  ['the controls that a film has shown at the first one', (film: Element) => add('button', film), 1],
])('the second half of a double tap on %s', (_, show, times) => {
  const film = add('div')
  press(film, 1)
  const button = show(film)
  press(button, 2)
  expect(button.onclick).toHaveBeenCalledTimes(times)
})

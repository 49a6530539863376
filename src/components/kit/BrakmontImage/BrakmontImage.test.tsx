import { act, fireEvent, render } from '@testing-library/react'
import { Image } from 'expo-image'
import { Dimensions, UIManager } from 'react-native'
import { BrakmontImage, OpenedContext } from '.'

// As on a phone: a browser has no turns.
jest.mock('./PictureInTurn', () => jest.requireActual('./PictureInTurn.tsx'))

const PICTURES = 'https://images.brakmont.example'

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(Image, 'getCachePathAsync').mockResolvedValue(null)
})

const image = (name: string) => document.querySelector<HTMLElement>(`img[src^="${PICTURES}/${name}"]`)
/** Those that load or have loaded. */
const names = () => [...document.images].map(({ src }) => src.replace(`${PICTURES}/`, '')).join(' ')

const draw = (pictures: string) => (
  <>
    {pictures.split(' ').map((name, at) => (
      <BrakmontImage key={at} uri={`${PICTURES}/${name}`} testID={`place ${at}`} style={{ height: 90 }} />
    ))}
  </>
)

test('on a phone the pictures of a list take turns, also when it is scrolled, and keep their places free', () => {
  const list = render(draw('a b c d e f g'))
  expect(names()).toBe('a b c d')
  expect(list.getByTestId('place 6').style.height).toBe('90px')

  fireEvent.load(image('b')!)
  expect(names()).toBe('a b c d e')
  // The cells of a and f show others now.
  list.rerender(draw('h b c d e i g'))
  expect(names()).toBe('b c d e g')
  list.rerender(draw('b'))
  expect(names()).toBe('b')
})

test('what the reader has in view comes next, in a drawer once it is open', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 })
  jest
    .spyOn(UIManager, 'measureInWindow')
    .mockImplementation((place, tell) =>
      tell(0, Number.parseFloat((place as unknown as HTMLElement).style.top), 390, 90),
    )
  const page = (isDrawerOpen: boolean) => (
    <>
      {draw('a b c d')}
      <OpenedContext value={isDrawerOpen}>
        <BrakmontImage uri={`${PICTURES}/drawer`} style={{ top: 700 }} />
      </OpenedContext>
      <BrakmontImage uri={`${PICTURES}/above`} style={{ top: -90 }} />
      <BrakmontImage uri={`${PICTURES}/below`} style={{ top: 844 }} />
      <BrakmontImage uri={`${PICTURES}/seen`} style={{ top: 843 }} />
    </>
  )
  const { rerender } = render(page(false))
  fireEvent.load(image('a')!)
  expect(names()).toBe('a b c d seen')
  rerender(page(true))
  fireEvent.load(image('b')!)
  expect(names()).toBe('a b c d drawer seen')
})

test('a picture that fails makes way, and is tried again in its turn', () => {
  render(draw('a b c d e f'))
  fireEvent.error(image('a')!)
  expect(names()).toBe('a b c d e')
  act(() => jest.advanceTimersByTime(50))
  expect(names()).toBe('b c d e')
  fireEvent.load(image('b')!)
  fireEvent.load(image('c')!)
  expect(names()).toBe('a b c d e f')
})

test('a caller hears of its picture itself', () => {
  const [onLoad, onError] = [jest.fn(), jest.fn()]
  render(<BrakmontImage uri={`${PICTURES}/a`} onLoad={onLoad} onError={onError} />)
  fireEvent.load(image('a')!)
  fireEvent.error(image('a')!)
  expect(onLoad).toHaveBeenCalledWith({ source: { width: 0, height: 0 } })
  act(() => jest.advanceTimersByTime(50))
  expect(onError).toHaveBeenCalledTimes(1)
  expect(names()).toBe('a')
})

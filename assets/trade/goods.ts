/*
 * Defines the eight wares of the trading game with their item ids, pictures, names and usual
 * prices, along with the ids of its coin and its storage crate.
 */
import { say, type Words } from '../kit/recipe'

export const TRADE_COIN = 4529
export const STORAGE_CRATE = 4530

export interface Ware {
  item_id: number
  art: string
  name: Words
  /** Where its price returns to when no news moves it. */
  usual: number
}

/**
 * Takes the price before the name, unlike the order of the interface, so that the numbers stand
 * together in the lines below.
 */
const ware = (item_id: number, art: string, usual: number, name: Words): Ware => ({ item_id, art, name, usual })

export const MANGOES = ware(4521, 'mango', 40, say('芒果', '芒果', 'Mangoes'))
export const SALT = ware(4522, 'salt', 50, say('海盐', '海鹽', 'Salt'))
export const CHEESE = ware(4523, 'cheese-wedge', 60, say('奶酪', '起司', 'Cheese'))
export const WOOL = ware(4524, 'yarn', 80, say('羊毛', '羊毛', 'Wool'))
export const POTTERY = ware(4525, 'amphora', 100, say('陶器', '陶器', 'Pottery'))
export const PEPPERS = ware(4526, 'hot-pepper', 120, say('辣椒', '辣椒', 'Peppers'))
export const TEA = ware(4527, 'teapot', 150, say('茶叶', '茶葉', 'Tea'))
export const DRUMS = ware(4528, 'long-drum', 200, say('皮鼓', '皮鼓', 'Drums'))

/**
 * Runs from the cheapest to the dearest, with item ids rising in step from 4521 to 4528.
 */
export const wares = [MANGOES, SALT, CHEESE, WOOL, POTTERY, PEPPERS, TEA, DRUMS]

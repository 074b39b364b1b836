import { useRef, useState } from "react";

interface KeyedList<Item> {
  append: (item: Item) => void;
  map: <Result>(callback: (item: Item, key: number, index: number) => Result) => Result[];
  remove: (key: number) => void;
  update: (key: number, value: Item) => void;
}

/**
 * Gives the rows of the caller's list keys that stay with them while rows come and go. Each change
 * is offered to `onChange` as a new list, which the caller hands back.
 */
export const useKeyedList = <Item>(
  list: Item[],
  onChange: (list: Item[]) => void,
): KeyedList<Item> => {
  const drawn = useRef(0);
  const drawKey = () => {
    drawn.current += 1;
    return drawn.current - 1;
  };
  const [keys, setKeys] = useState(() => list.map(drawKey));
  // The list has changed by other means: nothing tells which row is which.
  if (keys.length !== list.length) setKeys(list.map(drawKey));

  return {
    append: (item) => {
      setKeys([...keys, drawKey()]);
      onChange([...list, item]);
    },
    map: (callback) => list.map((item, index) => callback(item, keys[index], index)),
    remove: (key) => {
      setKeys(keys.filter((each) => each !== key));
      onChange(list.filter((_, index) => keys[index] !== key));
    },
    update: (key, value) =>
      onChange(list.map((item, index) => (keys[index] === key ? value : item))),
  };
};

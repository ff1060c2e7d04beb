interface Reading<Item, Value> {
  items: readonly Item[];
  load(item: Item): Promise<Value>;
  weigh(item: Item): number;
  /** What all that is on its way or waits may weigh together; a single item may weigh more. */
  limit: number;
}

/** Answers the next item's value at each call, and loads as many ahead as memory allows. */
export function readAhead<Item, Value>({ items, load, weigh, limit }: Reading<Item, Value>): () => Promise<Value> {
  const rest = [...items];
  const loading: { value: Promise<Value>; weight: number }[] = [];
  let total = 0;

  function loadMore(): void {
    while (rest.length > 0 && (loading.length === 0 || total + weigh(rest[0]!) <= limit)) {
      const item = rest.shift()!;
      const weight = weigh(item);
      total += weight;
      loading.push({ value: load(item), weight });
    }
  }

  loadMore();
  return async () => {
    const next = loading[0];
    if (!next) throw new Error('Nothing is left to load.');
    const value = await next.value;
    loading.shift();
    total -= next.weight;
    loadMore();
    return value;
  };
}

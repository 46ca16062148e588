import {describeProps, makeOpenGuard} from './openGuard';

describe('opening screens', () => {
  afterEach(() => jest.useRealTimers());

  it('drops a second tap, the same one longer, and renews no time by a refusal', () => {
    jest.useFakeTimers({now: 100_000});
    const canPush = makeOpenGuard({anyWithin: 1000, sameWithin: 2500});
    const after = (ms: number, screen: string) => {
      jest.setSystemTime(100_000 + ms);
      return canPush(screen, {passProps: {id: 1}});
    };
    expect(after(0, 'a')).toBe(true);
    expect(after(900, 'b')).toBe(false);
    expect(after(2400, 'a')).toBe(false);
    expect(after(2600, 'a')).toBe(true);
    expect(after(3700, 'b')).toBe(true);
    // The phone's clock was corrected by an hour.
    expect(after(-3_600_000, 'b')).toBe(true);
  });

  it('writes no secret into the crash log', () => {
    const circle: Record<string, unknown> = {};
    circle.self = circle;
    const line = describeProps({
      passwordValue: 'hunter2',
      pushToken: 'abc',
      api_key: 'k1',
      url: 'https://site.org/pay?api_key=k2&cid=5',
      contactId: 5,
    });
    expect(line).toBe('{"url":"https://site.org/pay","contactId":5}');
    expect(() => describeProps(circle)).not.toThrow();
  });
});

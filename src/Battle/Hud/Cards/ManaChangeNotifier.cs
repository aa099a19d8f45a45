using Engine;

namespace ZarnGame.Battle;

/// <summary>The own player's mana, for widgets that want to follow it.</summary>
public sealed class ManaChangeNotifier : IObservable<int>
{
    private static readonly WorldLocal<ManaChangeNotifier> OfWorld = new(static () => new());

    private readonly Dictionary<IObserver<int>, Unsubscriber> _unsubscriberDict = [];
    private int _currentValue;

    public static ManaChangeNotifier Instance => OfWorld.Value;

    /// <summary>A new observer gets the current value at once.</summary>
    public IDisposable Subscribe(IObserver<int> observer)
    {
        if (_unsubscriberDict.TryGetValue(observer, out var known)) return known;
        var subscription = _unsubscriberDict[observer] = new Unsubscriber(this, observer);
        observer.OnNext(_currentValue);
        return subscription;
    }

    public void SetValue(int value)
    {
        _currentValue = value;
        foreach (var observer in _unsubscriberDict.Keys.ToList()) observer.OnNext(value);
    }

    /// <summary>Tells the observers that the value has settled.</summary>
    public void CompleteValue()
    {
        foreach (var observer in _unsubscriberDict.Keys.ToList()) observer.OnCompleted();
    }

    private sealed class Unsubscriber(ManaChangeNotifier notifier, IObserver<int> observer) : IDisposable
    {
        public void Dispose() => notifier._unsubscriberDict.Remove(observer);
    }
}

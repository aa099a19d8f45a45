namespace ZarnGame;

/// <summary>Tells whoever shows gained cards which ones there are.</summary>
public sealed class GetCardEmphasizeManager
{
    private readonly Dictionary<IObserver<SceneObjectCut>, Unsubscriber> _observers = [];

    // A stage lives on one thread, and several may live side by side.
    [field: ThreadStatic]
    public static GetCardEmphasizeManager Instance => field ??= new();

    /// <summary>Once for each observer.</summary>
    public IDisposable Subscribe(IObserver<SceneObjectCut> observer)
    {
        if (!_observers.TryGetValue(observer, out var subscription)) _observers[observer] = subscription = new(observer, _observers);
        return subscription;
    }

    public void AddCardCut(SceneObjectCut cut)
    {
        foreach (var observer in _observers.Keys.ToList()) observer.OnNext(cut);
    }

    private sealed class Unsubscriber(IObserver<SceneObjectCut> observer, Dictionary<IObserver<SceneObjectCut>, Unsubscriber> observers) : IDisposable
    {
        public void Dispose() => observers.Remove(observer);
    }
}

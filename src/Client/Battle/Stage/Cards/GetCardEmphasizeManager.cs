/*
 * Passes each gained card's cut on to the observers subscribed in the same world. Subscribe hands
 * out a token whose Dispose takes the observer out again; AddCardCut keeps nothing, so later
 * subscribers miss earlier cards.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The registry of gained cards that are to be emphasised.</summary>
public sealed class GetCardEmphasizeManager
{
    private readonly Dictionary<IObserver<SceneObjectCut>, Unsubscriber> _observers = [];

    private static readonly WorldLocal<GetCardEmphasizeManager> InstanceOfWorld = new(static () => new());

    public static GetCardEmphasizeManager Instance => InstanceOfWorld.Value;

    /// <summary>Once for each observer.</summary>
    public IDisposable Subscribe(IObserver<SceneObjectCut> observer)
    {
        // A repeated call returns the first token, so a single Dispose ends both subscriptions.
        if (!_observers.TryGetValue(observer, out var subscription)) _observers[observer] = subscription = new(observer, _observers);
        return subscription;
    }

    public void AddCardCut(SceneObjectCut cut)
    {
        // Runs over a copy, because an observer may subscribe or dispose during OnNext.
        foreach (var observer in _observers.Keys.ToList()) observer.OnNext(cut);
    }

    private sealed class Unsubscriber(IObserver<SceneObjectCut> observer, Dictionary<IObserver<SceneObjectCut>, Unsubscriber> observers) : IDisposable
    {
        public void Dispose() => observers.Remove(observer);
    }
}

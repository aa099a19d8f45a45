namespace ZarnGame.Battle;

/// <summary>Keeps the last value of the <see cref="ManaChangeNotifier"/> and reports it when it has settled.</summary>
public sealed class ManaChangeObserver : IObserver<int>
{
    private int _getValue;
    private IDisposable? _unsubscriber;

    public event Action<int>? OnCompletedEvent;

    public void Subscribe() => _unsubscriber = ManaChangeNotifier.Instance.Subscribe(this);

    public void Unsubscribe() => _unsubscriber?.Dispose();

    public void OnNext(int value) => _getValue = value;

    public void OnCompleted() => OnCompletedEvent?.Invoke(_getValue);

    public void OnError(Exception error) { }
}

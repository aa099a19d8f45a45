namespace ZarnGame.Battle;

/// <summary>A step that others perform: all begin together, and it is over when the last one to join has ended.</summary>
public class EventCut : ICut
{
    public event Func<CancellationToken, Task>? PlayEvent;

    public event Action? RefreshEvent;

    public Task Play(CancellationToken cancel) => PlayEvent?.Invoke(cancel) ?? Task.CompletedTask;

    public void Refresh() => RefreshEvent?.Invoke();
}

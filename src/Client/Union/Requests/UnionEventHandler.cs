namespace ZarnGame.Client;

/// <summary>An event of the union: it changes the player's data, and the screens follow unless a battle runs.</summary>
public abstract class UnionEventHandler<T> : TemplateEventHandler<T> where T : EventBase, new()
{
    protected static UnionData Union => UnionPanel.unionData;

    protected virtual PlayerChange Changes => PlayerChange.Union;

    protected sealed override void Handle(T incomeEvent)
    {
        // Events of the login arrive before the player's data, which includes what they tell.
        if (Player.playerDBEntity is null || !Store(incomeEvent) || ConnectionController.IsInBattle || !OverlapUIManager.HasInstance) return;
        if (UnionPanel.Shown is { } panel) Show(incomeEvent, panel);
        ShowAnywhere(incomeEvent);
        ClientDataController.Instance.NotifyChanged(Changes);
    }

    /// <returns>False if the event doesn't fit the data and is dropped.</returns>
    protected abstract bool Store(T incomeEvent);

    /// <summary>Runs only while the union panel is on the screen.</summary>
    protected virtual void Show(T incomeEvent, UnionPanel panel) { }

    protected virtual void ShowAnywhere(T incomeEvent) { }
}

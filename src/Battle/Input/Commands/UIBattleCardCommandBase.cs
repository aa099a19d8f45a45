using Engine;

namespace ZarnGame.Battle;

/// <summary>Asks for one of the answers that a card command needs. It is seen only while it asks.</summary>
[NeedsRect]
public abstract class UIBattleCardCommandBase : Component
{
    [Part] public UITaskButton _crossButton = null!;
    [NotCopied] private readonly UIEscKey _escKey = new();
    [NotCopied] private CancellationTokenSource? _confirmCts;

    /// <summary>Asks, and writes the answer into the command.</summary>
    /// <returns>Whether to go on with the next question.</returns>
    public abstract Task<bool> HandleCommand(CancellationToken token, IUICardCommand command);

    /// <summary>Waits until it is closed.</summary>
    public Task WaitCancel() => WaitForChoice([]);

    /// <summary>Shows the view until there is an answer.</summary>
    /// <returns>null if the view was closed by its cross, Escape or the caller.</returns>
    protected async Task<IUISelectable?> Ask(IEnumerable<IUISelectable> choices)
    {
        Object.Active = true;
        var chosen = await WaitForChoice(choices);
        // The next question may be on by now.
        if (_confirmCts is null) Object.Active = false;
        return chosen;
    }

    private async Task<IUISelectable?> WaitForChoice(IEnumerable<IUISelectable> choices)
    {
        var own = TaskUtil.RefreshToken(ref _confirmCts);
        var chosen = await UIUtility.SelectObj(own, [.. choices, _crossButton, _escKey]);
        if (!own.IsCancellationRequested) TaskUtil.CancelToken(ref _confirmCts);
        return chosen is UIEscKey || ReferenceEquals(chosen, _crossButton) ? null : chosen;
    }

    protected override void OnDisabled() => TaskUtil.CancelToken(ref _confirmCts);
}

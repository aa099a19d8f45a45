using Engine;

namespace ZarnGame;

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

    /// <returns>None of them when the view was closed, with its cross, the escape key or by whoever showed it.</returns>
    protected async Task<IUISelectable?> WaitForChoice(IEnumerable<IUISelectable> choices)
    {
        var chosen = await UIUtility.SelectObj(TaskUtil.RefreshToken(ref _confirmCts), [.. choices, _crossButton, _escKey]);
        return chosen is UIEscKey || ReferenceEquals(chosen, _crossButton) ? null : chosen;
    }

    protected override void OnDisabled() => TaskUtil.CancelToken(ref _confirmCts);
}

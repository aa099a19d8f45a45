namespace ZarnGame.Client;

/// <summary>
/// What an entry of the context menu does, supplied by the feature it leads to. Subclasses are found by type; an entry without one is hidden.
/// <see cref="SubPanelManager"/> has already made the entry's checks and asked its question.
/// </summary>
public abstract class SubMenuAction
{
    public abstract SubMenuButtonType Type { get; }

    /// <param name="button">Its <see cref="SubMenuButton.smallPlayerData"/> is only <c>null</c> for entries that share or invite.</param>
    public abstract void Run(SubMenuButton button);
}

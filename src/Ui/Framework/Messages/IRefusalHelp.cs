namespace ZarnGame.Ui;

/// <summary>A feature's answer to a refusal that needs more than a line of text, such as the way to what is missing. Found by type.</summary>
public interface IRefusalHelp
{
    /// <returns>Whether the player has been told.</returns>
    bool TryHelp(OverlapUIManager screens, GameOPResultCode refusal);
}

namespace ZarnGame.Battle;

/// <summary>The choices still needed before a card is used. The command views ask for them in turn and store the answers here.</summary>
public interface IUICardCommand
{
    /// <summary>The question is asked as a warning.</summary>
    bool IsNeedAlert { get; }

    /// <summary>Whether everything is answered and confirmed.</summary>
    bool IsCommandFine { get; }

    /// <summary>Marks the answers as read, so that the command can be reused for another card.</summary>
    void Use();
}

namespace ZarnGame;

/// <summary>What a player still has to say before a card is used. The command views ask him one after another and write down his answers.</summary>
public interface IUICardCommand
{
    /// <summary>The question is asked as a warning.</summary>
    bool IsNeedAlert { get; }

    /// <summary>All is answered, and he wants it.</summary>
    bool IsCommandFine { get; }

    /// <summary>Whoever made it has read the answers: it may be used for another card.</summary>
    void Use();
}

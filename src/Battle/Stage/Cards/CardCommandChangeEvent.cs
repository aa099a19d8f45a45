namespace ZarnGame.Battle;

/// <summary>Sent before each question about a card that is being used.</summary>
public sealed class CardCommandChangeEvent
{
    public IUICardCommand? Command { get; set; }
}

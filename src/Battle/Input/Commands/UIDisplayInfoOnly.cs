namespace ZarnGame.Battle;

/// <summary>Asks nothing: the card is only looked at.</summary>
public class UIDisplayInfoOnly : IUICardCommand
{
    public bool IsNeedAlert { get; set; }

    public bool IsCommandFine => true;

    public void Use() { }
}

namespace ZarnGame.Battle;

/// <summary>Sent when hints that move cards should stop.</summary>
public sealed class UICardAnimEvent
{
    public bool IsCancelAnim { get; set; }
}

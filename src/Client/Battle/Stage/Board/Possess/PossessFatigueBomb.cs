namespace ZarnGame;

/// <summary>It is always seen.</summary>
public class PossessFatigueBomb : PossessBombTime
{
    protected override void OnFrame() { }
}

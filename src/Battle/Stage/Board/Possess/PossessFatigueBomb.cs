namespace ZarnGame.Battle;

/// <summary>A bomb view that is always visible.</summary>
public class PossessFatigueBomb : PossessBombTime
{
    protected override void OnFrame() { }
}

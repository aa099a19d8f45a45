namespace ZarnGame.Battle;

/// <summary>A character's mark over a player's head. It is always visible.</summary>
public class PossessCorvin : PossessBehaviorBase
{
    protected override void OnFrame() { }
}

namespace ZarnGame;

/// <summary>A wonder of a battle in which each side has a colour of its own.</summary>
public class MultiWonderBehaviour : WonderBehavior
{
    private static readonly string[] Sides = ["Player", "Rival", "RivalBlue", "RivalYellow"];

    protected override string OwnerSide => HasOwner(out var race) ? Sides[race] : "X";
}

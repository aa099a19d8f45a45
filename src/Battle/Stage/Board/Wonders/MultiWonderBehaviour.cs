namespace ZarnGame.Battle;

/// <summary>A wonder of a battle in which each side has a colour of its own.</summary>
public class MultiWonderBehaviour : WonderBehavior
{
    protected override string OwnerSide => HasOwner(out var race) ? WonderSides.OfRace(race) : "X";
}

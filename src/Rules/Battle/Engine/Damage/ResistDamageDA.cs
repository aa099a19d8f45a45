/*
 * Marks that a player resisted a hit, and calls for a death check.
 */
namespace ZarnGame;

public class ResistDamageDA : DisplayActionBase
{
    public int playerIndex;
    public DamageData? damage;

    public ResistDamageDA(int playerIndex) => this.playerIndex = playerIndex;

    public override bool ShouldCheckDeath => true;
}

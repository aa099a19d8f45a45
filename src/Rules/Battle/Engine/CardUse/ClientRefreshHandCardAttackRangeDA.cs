namespace ZarnGame;

/// <summary>The last action of every card use, so that a death check follows all of its effects.</summary>
public class ClientRefreshHandCardAttackRangeDA : DisplayActionBase
{
    public int casterIndex;

    public ClientRefreshHandCardAttackRangeDA(int casterIndex) => this.casterIndex = casterIndex;

    public override bool ShouldCheckDeath => true;
}

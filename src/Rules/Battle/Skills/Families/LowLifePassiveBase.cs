namespace ZarnGame;

/// <summary>Acts while its holder has no more than a part of their life left; its first number is that part in percent.</summary>
public abstract class LowLifePassiveBase(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    protected readonly int lifeBelowRatio = (int)levelRow.param1;
    protected int lifeBelow;

    public override void PassCharacterData(PlayerBase player) => lifeBelow = player.info.maxLife * lifeBelowRatio / 100;

    protected bool IsLow(PlayerBase player) => lifeBelow >= player.currentLife;
}

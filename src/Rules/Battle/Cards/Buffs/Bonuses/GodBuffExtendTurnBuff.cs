namespace ZarnGame;

/// <summary>Good spirits stay longer with the holder.</summary>
public class GodBuffExtendTurnBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : VariableAbilityBuffBase(startGameBuff, indexList)
{
    readonly int turnExtended = startGameBuff.intParam;

    public override bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase outputBuff)
    {
        outputBuff = buff;
        if (buff is not GodBuffBase { BuffType: EBuffType.SpiritCard, utilityType: EBuffUtilityType.PositiveSpirit }) return false;
        buff.ChangeRoundCount(turnExtended);
        return true;
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(turnExtended);
}

/*
 * Offers a longer-lasting version of a new buff through GodBuffBase.Lengthen. The carrier stops at
 * the first buff that answers true, so two of these don't add up.
 */
namespace ZarnGame;

/// <summary>Good spirits stay longer with the holder.</summary>
public class GodBuffExtendTurnBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : VariableAbilityBuffBase(startGameBuff, indexList)
{
    private readonly int turnExtended = startGameBuff.intParam;

    public override bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase outputBuff) =>
        GodBuffBase.Lengthen(buff, turnExtended, out outputBuff);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(turnExtended);
}

namespace ZarnGame;

/// <summary>More mana with every income at a turn start.</summary>
public class AdditionalManaPerTurnBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : ManaBonusBuffBase(startGameBuff, indexList)
{
    public override List<DisplayActionBase>? OnGetMana(PlayerBase player, ModifyManaDA modifyManaData, BattleModel model) =>
        modifyManaData.manaSource == EModifyManaSourceType.TurnStart ? [Pay(modifyManaData.playerIndex)] : [];
}

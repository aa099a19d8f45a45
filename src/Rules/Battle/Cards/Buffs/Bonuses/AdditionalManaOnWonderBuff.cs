namespace ZarnGame;

/// <summary>Mana for stopping at a wonder's slot, whoever owns it.</summary>
public class AdditionalManaOnWonderBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : ManaBonusBuffBase(startGameBuff, indexList)
{
    public override List<DisplayActionBase>? OnStaySlot(PlayerBase player, MapSlotCoordinate coordinate, BattleModel model) =>
        model.mapData.getSlot(coordinate)?.SlotEffect is MapSlotEffect_Wonder ? [Pay(player.playerIndex)] : [];
}

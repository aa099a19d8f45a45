/*
 * Pays value as mana when the buff is added, but only if the player's originCardList has the
 * wanted card.
 */
namespace ZarnGame;

public class BringCardGainManaBuff(SingleBattleStartingBuffDBEntity startGameBuff, int indexList) : CardBonusBuffBase(startGameBuff, indexList)
{
    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) => HasBrought(model.players[playerIndex])
        ? [new ModifyManaDA(playerIndex, value, EModifyManaSourceType.Buff, useSound: false, shouldLog: false, showUI: true)]
        : [];
}
